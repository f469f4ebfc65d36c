/*
 * Shows a pill-shaped link to the companion application with a caption below it. A press hands
 * openLink the application's own scheme together with a store address, picked by platform when
 * pressed.
 */
import { StyleSheet } from 'react-native';

import { getUrl } from '@/core/config/urls';
import { openLink } from '@/core/deepLinks/openLink';
import { isIOS } from '@/core/utils/device';
import { Icon, IconName, SpacerSize, Text, TextLevels, Title, TitleLevels, View } from '@/design/app';

import { t } from './wording.fr';

const texts = 'modules.consumption.impactCarbone.modal';

/** Without the application, its page in the phone's store opens. */
const open = () => openLink('vqolt://', getUrl({ key: isIOS ? 'carbonPrintIos' : 'carbonPrintAndroid' }).url);

/** The way to the operator's application about carbon footprints. */
export function CompanionApp() {
  // The pill is a plain View, so it needs a role and a label to be announced as a link. Its
  // visible text is just the name, whereas the label says what a press does.
  return (
    <View align="ALIGNED_CENTER" style={styles.block}>
      <View
        role="link"
        aria-label={t(`${texts}.openCompanionApp`)}
        onClick={() => void open()}
        backgroundColor="SUCCESS"
        style={styles.logo}
      >
        <Icon name={IconName.EARTH} size="medium" color="WHITE" />
        <Title level={TitleLevels.ONE} inverted style={styles.name}>
          {t(`${texts}.companionApp`)}
        </Title>
      </View>
      <Text level={TextLevels.TWO} typo={['has-text-centered', 'has-text-weight-semibold']}>
        {t(`${texts}.descriptionEcoDataTitle`)}
      </Text>
    </View>
  );
}

/**
 * The radius is half the height, 60 / 2 = 30, which makes the ends fully round; change the two
 * together.
 */
const styles = StyleSheet.create({
  block: { gap: SpacerSize.TWO },
  logo: {
    width: 200,
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SpacerSize.TWO,
    borderRadius: 30,
  },
  name: { alignSelf: 'center' },
});
