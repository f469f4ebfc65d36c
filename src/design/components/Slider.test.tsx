import { render, screen } from '@testing-library/react-native';
import { Dimensions, ScrollView, StyleSheet, Text } from 'react-native';
import type { ScrollViewProps } from 'react-native';

import { Slider } from './Slider';

test.each([{}, { contentSize: 200 }])(
  'each slide comes to rest in the middle of the screen: %p',
  async (size) => {
    render(
      <Slider showNextSlide {...size}>
        {['one', 'two', 'three'].map((name) => (
          <Text key={name}>{name}</Text>
        ))}
      </Slider>,
    );
    const { snapToOffsets = [], contentContainerStyle } = screen.UNSAFE_getByType(ScrollView)
      .props as ScrollViewProps;
    const before = Number(StyleSheet.flatten(contentContainerStyle)?.paddingHorizontal);
    const widths = ['one', 'two', 'three'].map((name) =>
      Number(StyleSheet.flatten(screen.getByText(name).parent?.parent?.props.style)?.width),
    );
    const middles = widths.map((width, index) => before + width * (index + 0.5));
    expect(snapToOffsets.map((offset) => offset + Dimensions.get('window').width / 2)).toEqual(middles);
  },
);
