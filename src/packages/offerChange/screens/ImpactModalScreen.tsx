import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { useResolverParams } from '@/packages/kit';

import { ImpactModal } from '../components/impact/ImpactModal';
import { useChooseOffer } from '../hooks/useChooseOffer';
import { useJourney } from '../hooks/useJourney';
import { useScreenTrace } from '../hooks/useScreenTag';
import { useStore } from '../stores';
import type { OfferOptionStore } from '../stores/OfferOptionStore';
import { t } from '../wording.fr';

const texts = 'screens.OfferDetailScreen.impact';

interface ImpactModalScreenProps {
  /** The option to be added, once its check has named those that it replaces. Without one, a plan is being chosen. */
  option?: OfferOptionStore;
  /** That plan, where it is neither the route's nor the selected one. */
  offerId?: string;
  onClose: () => void;
}

const OptionImpacts = observer(function OptionImpacts({
  option,
  onClose,
}: Required<Omit<ImpactModalScreenProps, 'offerId'>>) {
  const { impactOptions, toggleOption } = useStore('cartStore');
  return (
    <ImpactModal
      impactModal={{
        title: t(`${texts}.title`),
        description: t(`${texts}.description`),
        discounts: impactOptions,
        btnChoosePackageTitle: t(`${texts}.ctas.chosen`),
      }}
      closeModal={onClose}
      onClickBtnChoosePackage={() => {
        toggleOption(option);
        onClose();
      }}
    />
  );
});

/** Checks the plan first, and shows nothing meanwhile. */
const OfferImpacts = observer(function OfferImpacts({ offerId, onClose }: ImpactModalScreenProps) {
  const { listOfOffers, selectedOffer } = useStore('offerStore');
  const params = useResolverParams();
  const { goTo } = useJourney();
  const { choose, sheet } = useChooseOffer({ onClose, onChooseAnother: () => goTo('ChangeMyOfferScreen') });
  const wantedId = offerId || params?.offerId || selectedOffer?.id;
  const offer = [selectedOffer, ...listOfOffers].find((candidate) => candidate?.id === wantedId);
  const check = useEffectEvent(() => offer && void choose(offer));
  useEffect(() => check(), [offer?.id]);
  return sheet;
});

/** Tells what an option or a plan would change, and puts it in the cart. It is open while it is rendered. */
export function ImpactModalScreen({ option, offerId, onClose }: ImpactModalScreenProps) {
  useScreenTrace('ImpactModalScreen');
  return option ? (
    <OptionImpacts option={option} onClose={onClose} />
  ) : (
    <OfferImpacts offerId={offerId} onClose={onClose} />
  );
}
