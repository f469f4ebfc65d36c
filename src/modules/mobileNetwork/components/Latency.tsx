/*
 * Shows the measured latency as a tag coloured by its verdict and, where possible, the strength of
 * the signal in words. `Latency` decides whether the signal can be shown; `Signal` then has it
 * rated and `getSignalQualityInfo` picks the colour and the text.
 */
import { observer } from 'mobx-react-lite';

import { isAndroid } from '@/core/utils/device';
import { Tag, Text, TypographyColor, View } from '@/design/app';
import { useFlag } from '@/screenHelpers/config/useFlag';

import type { SignalQuality, Verdict } from '../rules';
import { useSignalQuality } from '../useSignal';
import { t } from '../wording.fr';
import { layout } from './styles';

const texts = 'modules.mobileNetwork.latency';
const latencyVariants = { GOOD: 'INFO', MEDIUM: 'WARNING', BAD: 'ERROR' } as const;

const { TEXT_SUCCESS, TEXT_WARNING, TEXT_ERROR } = TypographyColor;

/** The names of the texts are those that the operator replaces remotely, slips included. */
const signalLooks = {
  EXCELLENT: [TEXT_SUCCESS, 'exellent'],
  GOOD: [TEXT_SUCCESS, 'good'],
  AVERAGE: [TEXT_WARNING, 'medium'],
  BAD: [TEXT_ERROR, 'bad'],
  VERY_BAD: [TEXT_ERROR, 'veryBad'],
} as const;

/**
 * An undefined quality gets the `error` text in the error colour. `as const` keeps that pair a
 * tuple, like those of `signalLooks`.
 */
function getSignalQualityInfo(quality: SignalQuality | undefined) {
  const [color, name] = quality ? signalLooks[quality] : ([TEXT_ERROR, 'error'] as const);
  return { color, text: t(`${texts}.signalQuality.${name}`) };
}

/**
 * A component of its own, so that `useSignalQuality` runs just while a reading is shown; a hook
 * can't be called under a condition within `Latency`.
 */
function Signal({ dbm }: { dbm: number }) {
  const { color, text } = getSignalQualityInfo(useSignalQuality(dbm));
  return <Text typo={['has-text-centered', 'has-text-weight-semibold', color]}>{text}</Text>;
}

interface LatencyProps {
  latency: number;
  latencyResult: Verdict;
  /** In dBm; undefined until it is read. */
  signal?: number;
}

export const Latency = observer(function Latency({ latency, latencyResult, signal }: LatencyProps) {
  const { isNetworkSignalStrengthEnabled } = useFlag('ENABLE_NETWORK_SIGNAL_STRENGTH');
  // The test is against undefined, so a reading of 0 would still count as one.
  const showsSignal = isNetworkSignalStrengthEnabled && isAndroid && signal !== undefined;
  return (
    <View style={layout.close}>
      <Text typo="has-text-centered">{t(`${texts}.title`)}</Text>
      {showsSignal && <Signal dbm={signal} />}
      <View style={layout.centred}>
        <Tag
          small
          variant={latencyVariants[latencyResult]}
          label={t(`${texts}.latency`, { latency: String(latency) })}
        />
      </View>
    </View>
  );
});
