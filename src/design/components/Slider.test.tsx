import { render, screen } from '@testing-library/react-native';
import { Dimensions, ScrollView, StyleSheet, Text } from 'react-native';
import type { ScrollViewProps } from 'react-native';

import { Slider } from './Slider';

test.each([{}, { contentSize: 200 }])('each slide can stop in the middle of the screen: %p', (size) => {
  const names = ['one', 'two', 'three'];
  render(
    <Slider showNextSlide {...size}>
      {names.map((name) => (
        <Text key={name}>{name}</Text>
      ))}
    </Slider>,
  );
  const { props } = screen.UNSAFE_getByType(ScrollView) as { props: ScrollViewProps };
  const before = Number(StyleSheet.flatten(props.contentContainerStyle)?.paddingHorizontal);
  const width = size.contentSize ?? 0.85 * Dimensions.get('window').width;
  const stops = props.snapToOffsets?.map((offset) => offset + Dimensions.get('window').width / 2);
  expect(stops).toEqual(names.map((_, index) => before + width * (index + 0.5)));
});
