import { Children, isValidElement } from 'react';
import { useWindowDimensions } from 'react-native';

import { Slider as Shared, type SliderProps as SharedProps } from '../../components/Slider';
import {
  SliderItem as SharedItem,
  type SliderItemProps as SharedItemProps,
} from '../../components/SliderItem';

interface SliderProps extends SharedProps {
  /** Web pages may lay the bars over the slides; on a phone they always stand below. */
  isBarsOut?: boolean;
}

export function Slider({ isBarsOut: _isBarsOut, contentSize, ...rest }: SliderProps) {
  const { width } = useWindowDimensions();
  const first = Children.toArray(rest.children).find((child) => isValidElement<SliderItemProps>(child));
  const twelfths = Number(first?.props.size) || 0;
  return <Shared contentSize={contentSize || (width * twelfths) / 12} {...rest} />;
}

Slider.displayName = 'Slider';

interface SliderItemProps extends SharedItemProps {
  /** Its width in twelfths of the screen, where the slider names none. All slides are as wide as the first. */
  size?: number;
}

export function SliderItem({ size: _size, ...rest }: SliderItemProps) {
  return <SharedItem {...rest} />;
}

SliderItem.displayName = 'SliderItem';
