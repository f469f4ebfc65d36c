/*
 * Explains a mobile line's footprint in the shared carbon dialog. Opening it sends the page tag
 * and loads the comparison through the store, whose entry then drives the skeleton, the retry or
 * the comparison itself. The grams shown come from the props, whereas the comparison is the
 * store's for its current record, so the parent should pass that same store's summary.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { TagCoType } from '@/core/tags/enums';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { useTags } from '@/screenHelpers/tags/useTags';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { CarbonModal, Comparison, explanationTag } from './CarbonModal';
import { t } from './wording.fr';

interface ImpactCarbonModalProps {
  impactCarbon: { dateDebutConso: string; equivalentGrammeCO2: string };
  activatedModal: boolean;
  onClosed: () => void;
}

/** Compares a mobile line's footprint with a journey by car, and with that of other customers. */
export const ImpactCarbonModal = observer(function ImpactCarbonModal(props: ImpactCarbonModalProps) {
  const { impactCarbon, activatedModal, onClosed } = props;
  const store = useStores().consumptionStore.impactCarbon;
  const client = useProvidedGraphClient();
  const openPage = useWebView();
  const { sendTags } = useTags();
  const grams = impactCarbon.equivalentGrammeCO2;
  // Both flags are read from the contract, so they are known before the comparison has loaded.
  const { isBox, is4Gor5GKey } = store?.impactCarbonMobileDetails ?? {};

  const load = useEffectEvent(() => store?.fetchImpactCarbonMobileDetails(client));
  const tagPage = useEffectEvent(() => void sendTags(TagCoType.PAGE, explanationTag));

  // Nothing is asked while the dialog is closed. If the grams change while it is open, the new
  // amount is loaded; one that is already known isn't asked about again.
  useEffect(() => {
    if (activatedModal) void load();
  }, [activatedModal, grams]);
  // Kept apart from the load so that new grams don't send the page tag a second time for the same
  // opening.
  useEffect(() => {
    if (activatedModal) tagPage();
  }, [activatedModal]);

  const title = t('modules.consumption.impactCarbone.notificationFixe.title.titleWebview');
  return (
    <CarbonModal
      isOpen={activatedModal}
      date={impactCarbon.dateDebutConso}
      hasCompanionApp={!isBox && !is4Gor5GKey}
      onClose={onClosed}
      onExplain={() =>
        openPage({ params: { uriKey: 'impactCarboneMobile', title }, pageParams: explanationTag })
      }
    >
      {store && (
        <LoadSwitch
          entry={store.mobileComparison}
          onRetry={() => store.fetchImpactCarbonMobileDetails(client)}
          skeleton={<SkeletonBoxes heights={[20, 20, 20, 20]} />}
        >
          {({ distanceInKmOrInM, referenceData }) => (
            <Comparison grams={grams} distance={distanceInKmOrInM} average={referenceData} />
          )}
        </LoadSwitch>
      )}
    </CarbonModal>
  );
});
