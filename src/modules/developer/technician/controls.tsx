import { StyleSheet } from 'react-native';

import { SegmentControl, SegmentControlItem, SpacerSize, Text, View } from '@/design/app';
import { Selector, SelectorItem } from '@/design/editions/offerChange';
import { AppointmentState } from '@/modules/uberization';

const states = Object.values(AppointmentState);

interface StateSelectorProps {
  state: AppointmentState;
  onChoose: (state: AppointmentState) => void;
}

export function StateSelector({ state, onChoose }: StateSelectorProps) {
  const caption = 'Appointment Status Step';
  return (
    <>
      <Text level="TWO">{caption}</Text>
      <View style={styles.toTheEdges}>
        <Selector aria-label={caption} align="ALIGNED_CENTER" activeIndex={states.indexOf(state)}>
          {states.map((one) => (
            <SelectorItem key={one} onClick={() => onChoose(one)}>
              {one}
            </SelectorItem>
          ))}
        </Selector>
      </View>
    </>
  );
}

interface EitherProps {
  caption: string;
  labels: [first: string, second: string];
  isFirst: boolean;
  /** Told whether it was the first item, also when that one is active already. */
  onPress: (isFirst: boolean) => void;
}

export function Either({ caption, labels: [first, second], isFirst, onPress }: EitherProps) {
  return (
    <>
      <Text level="TWO">{caption}</Text>
      {/* Disabled, the bar keeps no choice of its own: it shows `isFirst`, and its items still hear presses. */}
      <SegmentControl disabled marginless aria-label={caption}>
        <SegmentControlItem active={isFirst} onClick={() => onPress(true)}>
          {first}
        </SegmentControlItem>
        <SegmentControlItem active={!isFirst} onClick={() => onPress(false)}>
          {second}
        </SegmentControlItem>
      </SegmentControl>
    </>
  );
}

// The selector brings the panel's margin itself.
const styles = StyleSheet.create({ toTheEdges: { width: 'auto', marginHorizontal: -SpacerSize.FOUR } });
