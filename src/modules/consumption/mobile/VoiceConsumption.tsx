import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import type { VoiceCounter } from '@/core/types/consumption';
import { formatSeconds } from '@/core/utils/durations';
import { isMobile } from '@/core/utils/lineTypes';
import { capitalize } from '@/core/utils/texts';
import { Alert, Divider, IconName, StatusState } from '@/design/app';

import { ConsumptionProgress } from '../components/ConsumptionProgress';
import { MissingFigures } from '../components/MissingFigures';
import { limitText, shareOf, totalOf } from '../models/allowance';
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

  const reconstructed =
    isMobile(lineSelectoreStore.currentContract) && myLinesStore.calculateReconstructedDataLabel;
  return (
    <ConsumptionProgress
      title={reconstructed || figures.title}
      subtitle={figures.subtitle}
      percent={figures.mainPercent}
      progressValue={formatSeconds(figures.sumQuantityConsumed)}
      progressLimit={`/ ${limitText(figures.sumQuantityTotal, formatSeconds)}`}
      content={<CarriedOver counter={figures.voiceCounter} />}
    />
  );
});

function otherCalls(counter: VoiceCounter, place: number) {
  const { libelleCompteur, quantiteConsommee: used } = counter;
  const total = totalOf(counter);
  if (!libelleCompteur || used == null || total == null) return [];
  return (
    <ConsumptionProgress
      key={place}
      title={capitalize(libelleCompteur)}
      percent={shareOf(used, total)}
      progressValue={formatSeconds(used)}
      progressLimit={`/  ${limitText(total, formatSeconds)}`}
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
