import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { DravellePageVarianteEnum } from '@/modules/consumption/alerts/enums';
import { t } from '@/modules/consumption/alerts/wording.fr';
import { FixImpactCarbonModal } from '@/modules/consumption/carbon/FixImpactCarbonModal';
import { ImpactCarbonModal } from '@/modules/consumption/carbon/ImpactCarbonModal';
import { DravelleModal } from '@/modules/consumption/mobile/DravelleModal';
import { GigaDonBoostModal } from '@/modules/gigaDon/components/GigaDonBoostModal';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { Fold } from '../components/pieces';
import { entriesOf } from './ModalDocumentationTemplate';
import type { SectionProps } from './ModalDocumentationTemplate';

const boxFootprint = {
  averageConsumerImpactCarbone: { carEquivalentConsumption: '2000 km', co2: '1500', go: '500 L' },
  consumptionDate: '1999-03-20T12:00:00Z',
  fixImpactEquivalentConsumption: 2500,
};
const mobileFootprint = { dateDebutConso: '20/03/1999', equivalentGrammeCO2: '2000' };

export function ImpactCarbonModalDocumentation(props: SectionProps) {
  const entry = entriesOf(props);
  const openPage = useWebView();
  return (
    <Fold title="Impact Carbon">
      {entry('Fix Impact Carbon Modal', 'fixImpactCarbonModal', (isOpen, close) => (
        <FixImpactCarbonModal {...boxFootprint} isOpen={isOpen} onClose={close} goToWebView={openPage} />
      ))}
      {entry('Impact Carbon Modal', 'impactCarbonModal', (isOpen, close) => (
        <ImpactCarbonModal impactCarbon={mobileFootprint} activatedModal={isOpen} onClosed={close} />
      ))}
    </Fold>
  );
}

export const DravelleModalDocumentation = observer(function DravelleModalDocumentation(props: SectionProps) {
  const entry = entriesOf(props);
  const currentContractId = useStores().lineSelectoreStore.currentContractId ?? '';
  const texts = 'modules.consumption.dravelle';
  const dravelleData = {
    title: t(`${texts}.dravelleBandeauLabelHfFranceEuropeDom`),
    description: t(`${texts}.dravelleBandeauLabelHfBloquee`, { seuil: '200' }),
    isCtaToLoad: true,
    pageVariantParam: DravellePageVarianteEnum.OFFER_VARDEL_IN_PROGRESS,
    titleCta: 'Obtenir plus d’informations',
    useWebviewParams: { uriKey: 'dravelleHandleConsu', uriParams: { currentContractId } },
  } as const;
  return (
    <Fold title="Dravelle">
      {entry('Dravelle Carbon Modal', 'dravelleModal', (isOpen, close) => (
        <DravelleModal dravelleData={dravelleData} activatedModal={isOpen} onClosed={close} />
      ))}
    </Fold>
  );
});

export function GigaDonModalDocumentation(props: SectionProps) {
  const entry = entriesOf(props);
  return (
    <Fold title="Giga Don">
      {entry('Giga Don Boost Modal', 'gigaDonBoostModal', (isOpen, close) => (
        <GigaDonBoostModal isOpenDevModal={isOpen} onCloseDevModal={close} />
      ))}
    </Fold>
  );
}
