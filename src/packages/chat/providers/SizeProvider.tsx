import { createContext, use, useState } from 'react';
import type { PropsWithChildren } from 'react';
import { useWindowDimensions, View } from 'react-native';

const WidthContext = createContext(0);

/** Measures the area of the conversation's items. */
export function SizeProvider({ children }: PropsWithChildren) {
  const [width, setWidth] = useState(0);
  return (
    // A covered screen has no width in a browser.
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}>
      <WidthContext value={width}>{children}</WidthContext>
    </View>
  );
}

/** The measured area; outside of it, and until it is measured, the window. */
export function useSize(): { layout: { width: number } } {
  const window = useWindowDimensions();
  return { layout: { width: use(WidthContext) || window.width } };
}
