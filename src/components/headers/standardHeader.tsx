import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { goBack } from '@/navigation/navigate';

import { HeaderBack } from './HeaderBack';
import { HeaderTitleNav } from './HeaderTitleNav';
import { globalHeaderStyle } from '../layout/sharedStyles';

/**
 * The header that most stacks give their screens: `screenOptions={standardHeader()}`. A stack may lead back in
 * a way of its own.
 */
export const standardHeader = (
  leadBack: () => void = goBack,
  testId?: string,
): NativeStackNavigationOptions => ({
  headerLeft: ({ canGoBack = false }) => (
    <HeaderBack canGoBack={canGoBack} goBack={leadBack} testId={testId} />
  ),
  headerTitle: ({ children }) => <HeaderTitleNav title={children} />,
  headerTitleAlign: 'center',
  headerStyle: globalHeaderStyle,
  headerShadowVisible: false,
});
