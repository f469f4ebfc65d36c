import { observer } from 'mobx-react-lite';

import { Screen } from '@/components/screen/Screen';
import { Modal } from '@/design/editions/offerChange';
import { useOauth, useResolverBack, useVisit } from '@/packages/kit';

import { CguModal } from '../components/conditions/CguModal';
import { SheetBody } from '../components/layout';
import { useJourney } from '../hooks/useJourney';
import { useScreenTrace } from '../hooks/useScreenTag';
import { useStore } from '../stores';
import type { OfferProposedStore } from '../stores/OfferProposedStore';
import { t } from '../wording.fr';

/** The conditions over the cart of a wide screen. It is open while it is rendered. */
export function CguScreen({ offer, onClose }: { offer: OfferProposedStore; onClose: () => void }) {
  const { sending } = useStore('cartStore');
  const { user } = useOauth();
  useScreenTrace('CguScreen');
  // The customer must see how the order ends.
  const close = () => !sending.isBusy && onClose();
  return (
    <Modal active closeIcon swipable={false} title={t('components.CguModal.title')} onClose={close}>
      <SheetBody>
        <CguModal offer={offer} isCDCorCDV={user.isCDCorCDV} onModify={onClose} onOrdered={onClose} />
      </SheetBody>
    </Modal>
  );
}

/** The conditions as a page of their own. Without a cart, as after a reload, the journey starts again. */
export const CguMobileScreen = observer(function CguMobileScreen() {
  const offer = useStore('offerStore').chosen.value?.offer;
  const [back] = useResolverBack();
  const { goTo } = useJourney();
  useScreenTrace('CguMobileScreen');
  useVisit(() => !offer && goTo('ChangeMyOfferScreen', {}, true));
  return (
    <Screen header="none" background="white">
      {offer && <CguModal offer={offer} onModify={back} />}
    </Screen>
  );
});
