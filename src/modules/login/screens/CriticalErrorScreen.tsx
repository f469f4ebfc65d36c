import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Logo } from '@/components/Logo';
import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { onRecovery } from '@/core/session/recoveries';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { Button, gigaGiftBackground, ScrollView, Spacer, SpacerSize, Text, Title, View } from '@/design/app';
import { goBack } from '@/navigation/navigate';

import { useErrorAndTimerHandling } from '../helpers/useErrorAndTimerHandling';
import { t } from '../wording.fr';

/** The operator's gateway is down: there is nothing to do but to come back later. */
export const CriticalErrorScreen = observer(function CriticalErrorScreen() {
  const { top, bottom } = useSafeAreaInsets();
  const { screenInfo } = useErrorAndTimerHandling();

  const tellPage = useEffectEvent(() => screenInfo.sendTags?.());
  useEffect(() => tellPage(), []);

  // Whoever comes back later, and whose sign-in is kept, need not sign in anew.
  const retry = useEffectEvent(useAppFlow().retryConnection);
  useEffect(() => onRecovery(() => void retry()), []);

  return (
    <View
      flexable
      backgroundSrc={gigaGiftBackground}
      style={[styles.page, { paddingTop: margin + top, paddingBottom: margin + bottom }]}
    >
      <ScrollView centerContent>
        <View align="ALIGNED_CENTER">
          <Logo size={100} />
          <Spacer size={SpacerSize.FIVE} />
          <Title level="THREE" inverted typo="has-text-centered">
            {t('modules.connection.error.graphqlDown.title')}
          </Title>
          <Spacer size={SpacerSize.THREE} />
          <Text level="TWO" inverted typo="has-text-centered">
            {t('modules.connection.error.graphqlDown.subtitle')}
          </Text>
        </View>
      </ScrollView>
      <Spacer size={SpacerSize.FOUR} />
      <Button variant="SECONDARY" onClick={goBack}>
        {t('modules.gigaDon.errorPage.genericError.cta')}
      </Button>
    </View>
  );
});

const margin = SpacerSize.FIVE;

const styles = StyleSheet.create({ page: { paddingHorizontal: margin } });
