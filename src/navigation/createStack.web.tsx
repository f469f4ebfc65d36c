import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/native';
import type {
  ParamListBase,
  StackActionHelpers,
  StackNavigationState,
  StackRouterOptions,
} from '@react-navigation/native';
import type {
  createNativeStackNavigator,
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';

import { HeaderTitleNav } from '@/components/headers/HeaderTitleNav';
import { getColorStyle } from '@/design/theme';

/** The header that the phone's system would draw, from the same options. */
function StackHeader({ options, canGoBack }: { options: NativeStackNavigationOptions; canGoBack: boolean }) {
  const { headerLeft, headerRight, headerTitle, headerStyle, title = '' } = options;
  const controls = { canGoBack };
  return (
    <View role="banner" style={[styles.header, headerStyle]}>
      <View style={styles.side}>{headerLeft?.(controls)}</View>
      <View style={styles.title}>
        {typeof headerTitle === 'function' ? (
          headerTitle({ children: title })
        ) : (
          <HeaderTitleNav title={headerTitle ?? title} />
        )}
      </View>
      <View style={[styles.side, styles.right]}>{headerRight?.(controls)}</View>
    </View>
  );
}

/**
 * The stack of a browser. Screens below the last one stay as they are, unseen. The system draws the stack of a
 * phone; the library's own stand-in for it would take as long to load as everything else on the first screen.
 */
function StackNavigator(props: NativeStackNavigatorProps) {
  const { state, descriptors, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(StackRouter, props);

  return render(
    <View style={styles.whole}>
      {state.routes.map(({ key }, index) => {
        const descriptor = descriptors[key];
        if (!descriptor) return null;
        const { headerShown = true, contentStyle } = descriptor.options;
        return (
          <View key={key} style={[styles.screen, index !== state.index && styles.covered]}>
            {headerShown && <StackHeader options={descriptor.options} canGoBack={index > 0} />}
            <View style={[styles.whole, contentStyle]}>{descriptor.render()}</View>
          </View>
        );
      })}
    </View>,
  );
}

export const createStack = createNavigatorFactory(StackNavigator) as typeof createNativeStackNavigator;

const styles = StyleSheet.create({
  whole: { flex: 1 },
  // A screen that is still empty looks like the others.
  screen: { ...StyleSheet.absoluteFill, backgroundColor: getColorStyle('NEUTRAL_FADE') },
  covered: { display: 'none' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    backgroundColor: getColorStyle('BACKGROUND'),
  },
  title: { flexShrink: 1 },
  side: { flex: 1, minWidth: 56, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
});
