import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { Screen } from '@/components/screen/Screen';
import { Button } from '@/design/app';
import { RenameAllLinesScreen } from '@/modules/customizeMyLines';

import { leaveOnboarding } from '../leaveOnboarding';
import { t } from '../steps/wording.fr';

export function LinesScreen() {
  const insets = useSafeAreaInsets();
  const footer = (
    <Button variant="CONVERSION" onClick={leaveOnboarding}>
      {t('modules.onBoarding.screens.lines.buttonNext')}
    </Button>
  );
  return (
    <Screen
      title={t('modules.onBoarding.screens.lines.organizelines.title')}
      scroll={false}
      padded={false}
      footer={footer}
    >
      {/* The list has a frame of its own, and this one's button already keeps clear of the system's bar. */}
      <SafeAreaInsetsContext value={{ ...insets, bottom: 0 }}>
        <RenameAllLinesScreen isOnboarding />
      </SafeAreaInsetsContext>
    </Screen>
  );
}
