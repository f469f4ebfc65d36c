import { use, useEffect, useState } from 'react';

import { ToasterContext } from '@/design/editions/offerChange';
import { useIsThere } from '@/packages/kit';
import { toasterConfig } from '@/packages/shared-helpers';

import { ImpactModal } from '../components/impact/ImpactModal';
import { useStore } from '../stores';
import type { OfferProposedStore } from '../stores/OfferProposedStore';
import { t } from '../wording.fr';
import { useFlags } from './useFlags';
import { useJourney } from './useJourney';

interface Endings {
  /** The choice is over, however it ended. */
  onClose?: () => void;
  /** Follows `onClose` when the customer asks for another plan. */
  onChooseAnother?: () => void;
}

/**
 * Chooses a plan, wherever it is shown: the cart opens, after the sheet if the change has anything to tell. Stepping
 * back before that gives the choice up.
 */
export function useChooseOffer({ onClose, onChooseAnother }: Endings = {}) {
  const offerStore = useStore('offerStore');
  const toaster = use(ToasterContext);
  const { goTo, personId } = useJourney();
  const { isSolvantaMigrationEnabled } = useFlags();
  const [checked, setChecked] = useState<OfferProposedStore>();
  const isThere = useIsThere();
  useEffect(() => offerStore.dropCheck, [offerStore]);

  function close() {
    setChecked(undefined);
    onClose?.();
  }

  function openCart(offer: OfferProposedStore) {
    close();
    goTo('CartScreen', { offerId: offer.id });
  }

  async function choose(offer: OfferProposedStore) {
    if (offerStore.isChoosing && offerStore.selectedOffer === offer) return;
    const isChecked = await offerStore.checkOffer(offer, personId);
    // The customer has stepped back, or turned to another plan meanwhile.
    if (isChecked === undefined || !isThere() || offerStore.selectedOffer !== offer) return;
    if (!isChecked) {
      toaster.show(toasterConfig.ERROR);
      return close();
    }
    const hasImpacts =
      offerStore.areOtherLinesUnknown ||
      offer.impactOptionsMigration(isSolvantaMigrationEnabled).length > 0 ||
      offerStore.impactPuMigrationSecondaryOffer.length > 0;
    if (hasImpacts) setChecked(offer);
    else openCart(offer);
  }

  const sheet = checked && (
    <ImpactModal
      impactModal={{
        title: t('screens.OfferDetailScreen.title'),
        description: t('screens.OfferDetailScreen.description'),
        costMigration: checked.impactCostMigration,
        endFeesMigrationDate: checked.impactEndFeesMigrationDate,
        discounts: checked.impactOptionsMigration(isSolvantaMigrationEnabled),
        btnChoosePackageTitle: t('screens.OfferDetailScreen.select-offer'),
      }}
      closeModal={close}
      onRetryOtherLines={() => offerStore.fetchOperatorContext(personId, [checked.id])}
      onClickBtnChoosePackage={() => openCart(checked)}
      onClickBtnChooseAnotherPackage={() => {
        close();
        onChooseAnother?.();
      }}
    />
  );
  return { choose, sheet };
}
