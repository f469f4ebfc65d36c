import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { ProgressFill, progressTrack } from '../../components/Progress';
import { Text } from '../../components/Text';
import { asText } from '../../helpers/asText';
import { percentage, sayShare } from '../../helpers/percentage';
import { getAlertStyle, type AlertState } from './alerts';

interface ProgressItemProps extends ViewProps {
  /** From 0 to 100. */
  percent?: number;
  alert?: AlertState;
}

interface ProgressProps extends ProgressItemProps {
  /** The bar is made of its children, each a `ProgressItem`, and has no legend. */
  stacked?: boolean;
  /** Stands below the middle of the bar; without it, the two others stand below its ends if both are given. */
  uniqueLegend?: ReactNode;
  firstExtremLegend?: ReactNode;
  secondExtremLegend?: ReactNode;
}

export function Progress({ children, percent, alert, stacked, ...props }: ProgressProps) {
  const { uniqueLegend, firstExtremLegend, secondExtremLegend, ...rest } = props;
  const share = useLastShare(percent);
  if (stacked) {
    return (
      <View style={[progressTrack, styles.track]} {...rest}>
        {asText(children)}
      </View>
    );
  }
  return (
    <View style={styles.full}>
      <View {...sayShare(share)} style={[progressTrack, styles.track]} {...rest}>
        <ProgressFill share={share} color={getAlertStyle(alert) || '#fe544b'}>
          {asText(children)}
        </ProgressFill>
      </View>
      {uniqueLegend ? (
        <Text level="THREE" typo={['has-text-centered', 'has-text-weight-medium']} style={styles.legend}>
          {uniqueLegend}
        </Text>
      ) : (
        !!(firstExtremLegend && secondExtremLegend) && (
          <View style={[styles.legend, styles.ends]}>
            <Text level="THREE">{firstExtremLegend}</Text>
            <Text level="THREE">{secondExtremLegend}</Text>
          </View>
        )
      )}
    </View>
  );
}

Progress.displayName = 'Progress';

/** What is no number leaves the bar where it is. */
function useLastShare(percent?: number) {
  const [last, setLast] = useState(0);
  const share = Number.isFinite(percent) ? percentage(percent) : last;
  if (share !== last) setLast(share);
  return share;
}

/** A segment of a stacked bar. Those without a `percent` share what the others leave. */
export function ProgressItem({ percent, alert, style, children: _children, ...rest }: ProgressItemProps) {
  const share = percentage(percent);
  const measured = percent !== undefined;
  const color = getAlertStyle(alert);
  return (
    <View
      {...(measured && sayShare(share))}
      style={[
        measured ? { width: `${share}%` } : styles.remainder,
        !!color && { backgroundColor: color },
        style,
      ]}
      {...rest}
    />
  );
}

ProgressItem.displayName = 'ProgressItem';

const styles = StyleSheet.create({
  full: { width: '100%' },
  track: { backgroundColor: '#f8f8f8' },
  remainder: { flex: 1 },
  legend: { paddingTop: 5 },
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
});
