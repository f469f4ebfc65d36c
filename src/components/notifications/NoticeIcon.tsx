import type { VisibleNotification } from '@/core/types/notification';
import { Icon, IconColor, IconSize } from '@/design/app';

/** The picture of a notice's kind. Money that is owed is red. */
export const NoticeIcon = ({ icon, keyWording }: Pick<VisibleNotification, 'icon' | 'keyWording'>) => (
  <Icon
    name={icon}
    size={IconSize.SMALL}
    color={keyWording === 'alerte_impayes_detail' ? IconColor.ERROR : undefined}
  />
);
