/*
 * Shows a greeting over a coloured band, then the notifications, the current line and a message in
 * place of the home content. The name and the notifications are read from the stores during
 * rendering, so the observer draws them again when they change. The band stays put at the top,
 * because only what follows it is inside the scroll view.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { CustomSection } from '@/components/CustomSection';
import { SafeAreaViewCustom } from '@/components/SafeAreaViewCustom';
import { useStores } from '@/core/stores';
import { ScrollView, Spacer, SpacerSize, TesseraColor, Title, TitleLevels, View } from '@/design/app';
import { UpperIcon } from '@/modules/homeScreen';
import { NotificationsSlider } from '@/modules/notifications';

import { CurrentLine } from '../components/CurrentLine';
import { SoonMessage } from '../components/SoonMessage';
import { t } from '../wording.fr';

/** Stands where the home screen will be. */
export const HomeTab = observer(function HomeTab() {
  const { homeStore, notificationsStore } = useStores();
  // The name may be missing, and then a greeting of its own is used rather than one with a gap in
  // it.
  const name = homeStore.getName();
  return (
    <View flexable backgroundColor={TesseraColor.NEUTRAL_FADE}>
      <SafeAreaViewCustom backgroundColor={TesseraColor.MAIN}>
        <CustomSection backgroundColor={TesseraColor.MAIN} paddingless={['TOP']}>
          <UpperIcon />
          <Spacer size={SpacerSize.FOUR} />
          <Title inverted level={TitleLevels.TWO}>
            {name ? t('soon.greeting', { name }) : t('soon.greetingWithoutName')}
          </Title>
        </CustomSection>
      </SafeAreaViewCustom>
      <ScrollView>
        <Spacer size={SpacerSize.FOUR} />
        <NotificationsSlider notifications={notificationsStore.dashBoardNotifications} />
        <CustomSection backgroundColor={TesseraColor.NEUTRAL_FADE} style={styles.content}>
          <CurrentLine />
          <SoonMessage text={t('soon.homeText')} />
        </CustomSection>
      </ScrollView>
    </View>
  );
});

const styles = StyleSheet.create({ content: { gap: SpacerSize.FIVE } });
