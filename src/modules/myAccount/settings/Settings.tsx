import { StyleSheet, View } from 'react-native';

import { Screen } from '@/components/screen/Screen';
import type { UriKey } from '@/core/config/tables/uri';
import { getLegalNoticeUrlKey } from '@/core/utils/survey';
import { Button, getColorStyle, Icon, IconName, SpacerSize, Text, Title } from '@/design/app';
import { pageMargin } from '@/design/helpers/spacing';
import { useNotificationsIncitations } from '@/modules/notifications';
import { loadConsentService } from '@/modules/tagCommanderPrivacy';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { Group, LinkCard } from '../components/Card';
import { useAttempt } from '../useAttempt';
import { BiometryBox } from './BiometryBox';
import { PreferenceSettings } from './PreferenceSettings';
import type { NotificationState } from './PreferenceSettings';
import { t } from './wording.fr';

const text = (name: string) => t(`modules.myAccount.settings.${name}`);

const page = {
  page: 'Gerer_mes_parametres',
  pageCategorie: 'Information',
  parcours: 'Parametres_hub',
  univers: 'Compte_info_perso',
};
const pageParams = { ...page, parcours: 'Mon_compte', univers: 'Mon_compte' };

function NotificationsIncitationsSettings({ status, goToSettings }: NotificationState) {
  const tagClick = useClickTag();
  const { isRestricted } = useProfileRights();
  // Whoever may only use a line sees no invoice.
  const items = isRestricted ? ['second'] : ['first', 'second'];

  function allow() {
    void goToSettings();
    tagClick({ categorieclic: 'Notifications', nomclic: 'Activer_mes_notifications' });
  }

  if (status === 'granted') return null;
  return (
    <View style={styles.banner}>
      <View style={styles.heading}>
        <Icon name={IconName.BELL} color="WHITE" />
        <Title level="SIX" inverted>
          {text('notificationsIncitations.title')}
        </Title>
      </View>
      <Text inverted>{text('notificationsIncitations.listTitle')}</Text>
      <View role="list">
        {items.map((item) => (
          <View key={item} role="listitem">
            <Text inverted>{`•  ${text(`notificationsIncitations.list.${item}`)}`}</Text>
          </View>
        ))}
      </View>
      <Button variant="GHOST" onClick={allow}>
        {text('notificationsIncitations.button')}
      </Button>
    </View>
  );
}

const BiometrySettings = () => (
  <Group title={text('loginSafetyTitle')}>
    <BiometryBox />
  </Group>
);

async function openPrivacyCentre() {
  const { TagCoPrivacyModule } = await loadConsentService();
  await TagCoPrivacyModule.openPrivacyOnVendorScreen(false, text('privateLife'));
}

function PrivacySettings() {
  const openPage = useWebView();
  const attempt = useAttempt();
  const open = (uriKey: UriKey, title: string) => () =>
    void openPage({ params: { uriKey, title: text(title) }, pageParams });

  return (
    <Group title={text('privacyTitle')}>
      <LinkCard
        icon={IconName.FILE_LIST}
        label={text('legalNoticeTitle')}
        onClick={open(getLegalNoticeUrlKey, 'legalNoticeTitle')}
      />
      <LinkCard
        icon={IconName.SHIELD}
        label={text('privacyPolicyTitle')}
        onClick={open('legalPrivacyPolicy', 'footerPrivacyPolicy')}
      />
      <LinkCard
        icon={IconName.SHIELD_PRIVATE_LIFE}
        label={text('handleCookies')}
        onClick={() => attempt(openPrivacyCentre)}
      />
      <LinkCard
        icon={IconName.GOOD_PRACTICES}
        label={text('handleRights')}
        onClick={open('handleRights', 'handleRights')}
      />
    </Group>
  );
}

export function Settings() {
  const notifications = useNotificationsIncitations();
  usePageTag(page, 'mount');

  return (
    <Screen
      title={t('modules.myAccount.myParameters')}
      backTestID="settings"
      testID="Settings"
      padded={false}
    >
      <NotificationsIncitationsSettings {...notifications} />
      <View style={styles.groups}>
        <PreferenceSettings {...notifications} />
        <BiometrySettings />
        <PrivacySettings />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  banner: { gap: SpacerSize.THREE, padding: pageMargin, backgroundColor: getColorStyle('MAIN') },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.THREE },
  groups: { gap: SpacerSize.FIVE, padding: pageMargin },
});
