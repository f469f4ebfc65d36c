import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { useProvidedGraphClient } from '@/core/gateway/GraphClientProvider';
import { useStores } from '@/core/stores';
import { TagCoType } from '@/core/tags/enums';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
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
  const { consumptionStore, kaleon } = useStores();
  const client = useProvidedGraphClient();
  const openPage = useWebView();
  const { sendTags } = useTags();
  const [hasAsked, setAsked] = useState(false);
  const store = consumptionStore.impactCarbon;
  const grams = impactCarbon.equivalentGrammeCO2;
  const { isBox, is4Gor5GKey, distanceInKmOrInM, referenceData } = store?.impactCarbonMobileDetails ?? {};

  const load = () =>
    store
      ?.fetchImpactCarbonMobileDetails(client)
      .catch((error: unknown) => kaleon.traceError(error, 'fetchImpactCarbonMobileDetails'))
      .finally(() => setAsked(true));
  const loadAnew = useEffectEvent(() => {
    setAsked(false);
    void load();
  });
  const tagPage = useEffectEvent(() => void sendTags(TagCoType.PAGE, explanationTag));

  useEffect(() => {
    if (activatedModal) loadAnew();
  }, [activatedModal, grams]);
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
      <LoadSwitch
        hasFailed={hasAsked && (!referenceData || !!store?.hasFailed)}
        isLoading={!hasAsked}
        isEmpty={!referenceData}
        onRetry={load}
      >
        <Comparison grams={grams} distance={distanceInKmOrInM ?? ''} average={referenceData ?? ''} />
      </LoadSwitch>
    </CarbonModal>
  );
});
