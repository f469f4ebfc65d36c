import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import type { VoiceCounter } from '@/core/types/consumption';
import { formatSeconds } from '@/core/utils/durations';
import { isMobile } from '@/core/utils/lineTypes';
import { safeDivision } from '@/core/utils/numbers';
import { capitalize } from '@/core/utils/texts';
import { Alert, Divider, IconName, StatusState } from '@/design/app';

import { ConsumptionProgress } from '../components/ConsumptionProgress';
import { MissingFigures } from '../components/MissingFigures';
import { carriedOver } from '../models/mainVoice';
import { t } from '../wording.fr';

function CarriedOver({ counter }: { counter: VoiceCounter }) {
  const { total, used } = carriedOver(counter);
  const left = total - used;
  if (!left) return null;
  return (
    <Alert
      status={StatusState.INFO}
      iconName={IconName.EXCLAMATION_CIRCLE}
      title={t('modules.consumption.reportMinutes', {
        quantity: String(left / 3600),
        duration: formatSeconds(left),
      })}
    />
  );
}

/** The plan's own calls, with what is left of the period before. */
export const MainVoiceCounter = observer(function MainVoiceCounter() {
  const { consumptionStore, lineSelectoreStore, myLinesStore } = useStores();
  const figures = consumptionStore.contract.mainVoiceCounter;
  if (!figures) return <MissingFigures />;

  const { isUnlimited } = figures;
  const reconstructed =
    isMobile(lineSelectoreStore.currentContract) && myLinesStore.calculateReconstructedDataLabel;
  const limit = isUnlimited ? t('modules.consumption.unlimited') : formatSeconds(figures.sumQuantityTotal);
  return (
    <ConsumptionProgress
      title={reconstructed || figures.title}
      subtitle={figures.subtitle}
      percent={isUnlimited ? 100 : figures.mainPercent}
      progressValue={formatSeconds(figures.sumQuantityConsumed)}
      progressLimit={`/ ${limit}`}
      content={<CarriedOver counter={figures.voiceCounter} />}
    />
  );
});

function otherCalls(
  { libelleCompteur, quantiteConsommee: used, quantiteTotale: total }: VoiceCounter,
  place: number,
) {
  if (!libelleCompteur || used == null || total == null) return [];
  return (
    <ConsumptionProgress
      key={place}
      title={capitalize(libelleCompteur)}
      percent={safeDivision(used, total) * 100}
      progressValue={formatSeconds(used)}
      progressLimit={`/  ${formatSeconds(total)}`}
    />
  );
}

/** The current line's calls. */
export const VoiceConsumption = observer(function VoiceConsumption() {
  const others = useStores().consumptionStore.contract.otherVoiceCounter?.flatMap(otherCalls) ?? [];
  return (
    <>
      <MainVoiceCounter />
      {others.length > 0 && <Divider marginless />}
      {others}
    </>
  );
});
