import { Children, isValidElement, useState, type ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { currentSlide } from '../helpers/currentSlide';
import { fill } from '../helpers/fill';
import { pageMargin } from '../helpers/spacing';
import { getColorStyle } from '../theme';

/** Widths of slides. */
export enum ContentSize {
  SMALL = 100,
  MEDIUM = 150,
  LARGE = 200,
  HUGE = 300,
}

export interface SliderProps extends ViewProps {
  /** One slide each. */
  children?: ReactNode;
  /** The width of a slide, in place of the screen's. */
  contentSize?: number;
  /** Starts at the margin of the page, and lets the next slide be seen at the edge. */
  showNextSlide?: boolean;
  /** Stays inside its parent, such as a card, whose width then counts as the screen's. */
  contained?: boolean;
  /** Marks the current slide below, by dots or by bars. */
  doted?: boolean;
  bars?: boolean;
  progressBar?: boolean;
  testId?: string;
}

/** Keeps slides apart, and leaves room for their shadows. */
const aroundSlide = 4;

/** Slides that are paged through from side to side; they reach from one edge of the screen to the other. */
export function Slider({
  children,
  contentSize,
  showNextSlide,
  doted,
  bars,
  progressBar,
  ...props
}: SliderProps) {
  const { contained, testId, style, ...rest } = props;
  const window = useWindowDimensions();
  const [room, setRoom] = useState<number>();
  const screen = room ?? window.width;
  const [current, setCurrent] = useState(0);
  const slides = Children.toArray(children);
  const inset = showNextSlide && !contained ? pageMargin : 0;
  // On a narrow phone the edge would cut a slide off.
  const width = Math.min(contentSize || (showNextSlide ? 0.85 * screen : screen), screen - 2 * inset);

  // With each slide in the middle. Android would count an interval from the edge, whatever stands before the slides.
  const stops = slides.map((_, index) => inset + (index + 0.5) * width - screen / 2);

  /** A screen that lies under another has no width in a browser. */
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setRoom(nativeEvent.layout.width || room);

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, layoutMeasurement, contentSize: content } = nativeEvent;
    if (layoutMeasurement.width === 0) return;
    setCurrent(
      currentSlide({
        offset: contentOffset.x,
        visible: layoutMeasurement.width,
        content: content.width,
        width,
        count: slides.length,
      }),
    );
  }

  return (
    <View testID={testId} style={[styles.outer, style]} onLayout={contained ? measure : undefined} {...rest}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        // The arrow keys move it, also when no slide can take the focus.
        tabIndex={0}
        snapToOffsets={stops}
        decelerationRate="fast"
        disableIntervalMomentum
        scrollEventThrottle={16}
        onScroll={follow}
        style={[styles.track, { width: screen }, snapping]}
        contentContainerStyle={[styles.slides, { paddingHorizontal: inset }]}
      >
        {slides.map((slide, index) => (
          <View
            key={isValidElement(slide) ? slide.key : index}
            style={[{ width }, showNextSlide && (contained ? styles.before : styles.apart), snapped]}
          >
            {slide}
          </View>
        ))}
      </ScrollView>
      {(doted || (slides.length > 1 && (bars || progressBar))) && (
        <View aria-hidden style={styles.marks}>
          {slides.map((_, index) => (
            <View
              key={index}
              style={[
                styles.mark,
                doted ? styles.dot : styles.bar,
                fill(index === Math.min(current, slides.length - 1) ? 'MAIN' : 'MAIN_FADE'),
              ]}
            />
          ))}
        </View>
      )}
    </View>
  );
}

Slider.displayName = 'Slider';

/** Browsers stop at slides by style alone. */
const snapping = { scrollSnapType: 'x mandatory' } as ViewStyle;
const snapped = { scrollSnapAlign: 'center' } as ViewStyle;

const styles = StyleSheet.create({
  // Wider than its parent, the track reaches beyond both of its sides alike.
  outer: { width: '100%', alignItems: 'center' },
  track: { flexGrow: 0 },
  // Those that leave room stand in its middle.
  slides: { flexGrow: 1, justifyContent: 'center' },
  apart: { padding: aroundSlide },
  before: { paddingRight: 8 },
  marks: { flexDirection: 'row', justifyContent: 'center', gap: 8, width: '100%', marginTop: 12 },
  // Without their line, the marks of the other slides would hardly be seen.
  mark: { borderRadius: 4, borderWidth: 1, borderColor: getColorStyle('TERTIARY60') },
  dot: { width: 8, height: 8 },
  bar: { flex: 1, height: 6 },
});
