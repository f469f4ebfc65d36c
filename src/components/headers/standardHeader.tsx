import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';

import { Icon, IconName, IconSize } from '@/design/app';
import { goBack } from '@/navigation/navigate';

import { t } from '../wording.fr';
import { HeaderTitleNav } from './HeaderTitleNav';
import { globalHeaderStyle } from '../layout/sharedStyles';

/** The back arrow in the header of a stack. */
export function HeaderBack({ onBack = goBack, testId }: { onBack?: () => void; testId?: string }) {
  return (
    <View style={styles.back}>
      <Icon
        name={IconName.ARROW_LEFT}
        size={IconSize.MEDIUM}
        onClick={() => onBack()}
        testId={testId}
        accessibilityLabel={t('common.back')}
      />
    </View>
  );
}

/**
 * A stack's own header, for routes that don't stand in a `Screen` with one: `screenOptions={standardHeader()}`. A
 * stack may lead back in a way of its own.
 */
export const standardHeader = (
  leadBack: () => void = goBack,
  testId?: string,
): NativeStackNavigationOptions => ({
  headerLeft: ({ canGoBack }) => (canGoBack ? <HeaderBack onBack={leadBack} testId={testId} /> : null),
  headerTitle: ({ children }) => <HeaderTitleNav title={children} inStackHeader />,
  headerTitleAlign: 'center',
  headerStyle: globalHeaderStyle,
  headerShadowVisible: false,
});

const styles = StyleSheet.create({ back: { flexDirection: 'row', marginLeft: 10 } });
