import { observer } from 'mobx-react-lite';

import { MoreDetailsModal } from '@/components/notifications/MoreDetailsModal';
import { useStores } from '@/core/stores';
import { Divider } from '@/design/app';
import {
  DeconnectionModal,
  ProductTour,
  ProductTourShop,
  ShareMyScreenWithCdc,
  UnderstandingProfileModal,
} from '@/modules/homeScreen';
import { AttachModal } from '@/modules/myLinesNew';

import { Fold } from '../components/pieces';
import { entriesOf } from './ModalDocumentationTemplate';
import type { SectionProps } from './ModalDocumentationTemplate';

export const NotificationsModalDocumentation = observer(function NotificationsModalDocumentation(
  props: SectionProps,
) {
  const [, second] = useStores().notificationsStore.notifications;
  const entry = entriesOf(props);
  return (
    <Fold title="Notifications - Modal">
      {entry('More details notification modal', 'moreDetailsNotificationModal', (isOpen, close) => (
        <MoreDetailsModal isActiveModal={isOpen} onClose={close} notification={second} />
      ))}
    </Fold>
  );
});

export function HomeModalDocumentation(props: SectionProps) {
  const entry = entriesOf(props);
  return (
    <Fold title="HomeScreen - modal">
      <Divider />
      {entry('Understanding Profile Modal', 'understandProfilModal', (isOpen, close) => (
        <UnderstandingProfileModal isOpen={isOpen} onClose={close} />
      ))}
      {entry('Deconnection Modal', 'deconnectionModal', (isOpen, close) => (
        <DeconnectionModal isOpen={isOpen} handleClose={close} />
      ))}
      {entry('Farnel Modal', 'farnelModal', (isOpen, close) => (
        <ShareMyScreenWithCdc isOpen={isOpen} handleClose={close} />
      ))}
      {entry('Product Tour solvanta Modal', 'productTourSolvantaModal', (isOpen, close) => (
        <ProductTour openModal={isOpen} onClose={close} />
      ))}
      {entry('Product Tour Shop Modal', 'productTourShopModal', (isOpen, close) => (
        <ProductTourShop openModal={isOpen} onClose={close} />
      ))}
      {entry('Attach Line Modal', 'attachLineModal', (isOpen, close) => (
        <AttachModal
          isOpenModal={isOpen}
          onClose={close}
          parentScreenTags="Mes_lignes"
          showBoxLine
          showMobileLine
        />
      ))}
    </Fold>
  );
}
