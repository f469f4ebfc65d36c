import { graphDocument } from '@/core/gateway/graphDocument';
import type { Answered } from '@/core/types/Answered';

import type { NotificationList } from './NoticeSource';

export const NOTIFICATIONS = graphDocument<
  Answered<{ consulterListeNotification_consulterNotifications: NotificationList }>,
  { id: string }
>(`
  query Notifications($id: String!) {
    consulterListeNotification_consulterNotifications(idPersonne: $id) {
      items {
        id keyWording contractId lineNumber lineType
        label shortLabel title
        metaInfos { key value }
      }
    }
  }
`);
