import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { useStores } from '@/core/stores';
import { Box, BoxContent, Icon, IconColor, IconName, SpacerSize, Text } from '@/design/app';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { navigate } from '@/navigation/navigate';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { BoxScreen } from '../components/BoxScreen';
import { CenteredTitle, Picture } from '../components/pieces';
import { isBoxReachable } from '../reach';
import { setUpPage } from '../tagPages';
import { Footer } from './Footer';
import { t } from './wording.fr';

const picture = require('@/assets/heroOnboarding/onBoardingConfigureKubo.webp') as ImageSource;

interface KuboParameterCardProps {
  title: string;
  text: string;
  onOpen: () => void;
  isDone?: boolean;
  isDisable?: boolean;
}

function KuboParameterCard({ title, text, onOpen, isDone, isDisable }: KuboParameterCardProps) {
  return (
    <Box
      backgroundColor={isDisable ? 'NEUTRAL_FADE' : 'BACKGROUND'}
      onClick={isDone || isDisable ? undefined : () => onOpen()}
    >
      <BoxContent style={styles.row}>
        {isDone && (
          <Icon
            name={IconName.CHECK_CIRCLE}
            color={IconColor.SUCCESS}
            accessibilityLabel={t('onboardingFix.stepDone')}
          />
        )}
        <View style={styles.texts}>
          <Text level="TWO" typo="has-text-weight-semibold" testId="kuboParametreCardTitle">
            {title}
          </Text>
          <Text level="THREE" testId="kuboParametreCardText">
            {text}
          </Text>
        </View>
      </BoxContent>
    </Box>
  );
}

/** The set-up as a checklist: each step opens once the one before it is done. */
export const KuboParameter = observer(function KuboParameter() {
  const stores = useStores();
  const isReachable = isBoxReachable(stores);
  const { isAuthenticatedAsAdmin } = stores.boxLoginStore;
  usePageTag(setUpPage('Parametrer_ma_kubo'), 'mount');

  return (
    <BoxScreen background="white">
      <Picture src={picture} />
      <CenteredTitle level="THREE" testId="onBoardingParamStart">
        {t('onBoardingParamStart')}
      </CenteredTitle>
      <KuboParameterCard
        title={t('onBoardingParamConnectPhonTitle')}
        text={t('onBoardingParamConnectPhonText')}
        isDone={isReachable}
        onOpen={() => navigate(boxHandlerScreenList.KUBO_CONNECTION)}
      />
      <KuboParameterCard
        title={t('onBoardingParamEditPwdTitle')}
        text={t('onBoardingParamEditPwdText')}
        isDisable={!isReachable}
        isDone={isAuthenticatedAsAdmin}
        onOpen={() => navigate(boxHandlerScreenList.ADMIN_HOME)}
      />
      <KuboParameterCard
        title={t('onBoardingEditPwdWifiTitle')}
        text={t('onBoardingEditPwdWifiText')}
        isDisable={!isAuthenticatedAsAdmin}
        onOpen={() => navigate(boxHandlerScreenList.WIFI_TUTO)}
      />
      <Footer />
    </BoxScreen>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.THREE },
  texts: { flex: 1 },
});
