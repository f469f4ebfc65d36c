/*
 * Shows a labelled group of radio tiles and keeps no state of its own: the parent passes the
 * chosen value and hears of a new one through onChoose.
 */
import { StyleSheet, View } from 'react-native';

import { Radio, SpacerSize } from '@/design/editions/orderTracking';

import { Strong } from './pieces';

interface ChoicesProps {
  label: string;
  options: { value: string; label: string }[];
  /**
   * Null, undefined or a value that matches no option leaves every tile unchecked.
   */
  chosen: string | null | undefined;
  readonly?: boolean;
  onChoose: (value: string) => void;
}

/** One of several, under its question. */
export const Choices = ({ label, options, chosen, readonly, onChoose }: ChoicesProps) => (
  <View role="radiogroup" aria-label={label} style={styles.group}>
    <Strong>{label}</Strong>
    {options.map((option) => (
      <Radio
        key={option.value}
        {...option}
        horizontalTile
        fine
        checked={option.value === chosen}
        readonly={readonly}
        onChange={() => onChoose(option.value)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ group: { gap: SpacerSize.SMALL } });
