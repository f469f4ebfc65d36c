/*
 * Draws a header with a link to all services, and under it two tiles, for mails and voicemail. The
 * link and the mail tile open pages in the application's web view, while the voicemail tile goes
 * through `useExternalWeb`. Only the mail tile sends a click tag from here, and it waits for that
 * before opening its page. The store is used only to trace a failed tag; nothing drawn depends on
 * it.
 */
import { StyleSheet, View } from 'react-native';

import { useStores } from '@/core/stores';
import { ActionClic, TagCoType } from '@/core/tags/enums';
import { isIOS } from '@/core/utils/device';
import {
  Box,
  BoxContent,
  Icon,
  IconName,
  IconSize,
  Link,
  SpacerSize,
  Text,
  Title,
  TypographyBold,
} from '@/design/app';
import { useTags } from '@/screenHelpers/tags/useTags';
import { useExternalWeb } from '@/screenHelpers/webPages/useExternalWeb';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { getMyLinesPageParams } from '../helpers/tags';
import { t } from '../wording.fr';
import { cardStyles } from './cardStyles';

const pageParams = getMyLinesPageParams('Detail_ligne');
const mailClick = {
  actionclic: ActionClic.REDIRECTION,
  categorieclic: 'Mes_lignes_offre',
  nomclic: 'Boite_email',
};

/**
 * Each tile takes an equal share of the row through `flex: 1`. It can use `styles`, defined at the
 * end, because they are read only at render, once the module has loaded.
 */
const Service = ({ label, icon, onClick }: { label: string; icon: IconName; onClick: () => void }) => (
  <View style={styles.wide}>
    <Box fullheight chevron="corner" onClick={onClick}>
      <BoxContent style={cardStyles.spread}>
        <Text level="TWO" typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
          {label}
        </Text>
        <View style={cardStyles.atFoot}>
          <Icon name={icon} size={IconSize.MEDIUM} />
        </View>
      </BoxContent>
    </Box>
  </View>
);

/** What comes with a home box: its mails, its voicemail, and the way to all the rest. */
export function KuboServices() {
  const { kaleon } = useStores();
  const { sendTags } = useTags();
  const openPage = useWebView();
  const openInBrowser = useExternalWeb();
  const allServices = t('modules.myLines.offer.kubo-services-all-link');

  const openAll = () =>
    void openPage({ params: { uriKey: 'optionInternet', title: allServices }, pageParams });

  async function openMails() {
    // The catch sits on the tag alone: a failure is traced, then the mail page opens all the same.
    // Without it, a rejected tag would end the function before the page.
    await sendTags(TagCoType.CLIC, mailClick, pageParams).catch((error: unknown) =>
      kaleon.traceError(error, 'Mail: MyLines'),
    );
    await openPage({ params: { uriKey: 'kuboMail', title: t('common.boxMail') }, pageParams });
  }

  // The key depends on the platform, so that iOS and Android each get their own page.
  const openVoicemail = () =>
    void openInBrowser({ params: { uriKey: isIOS ? 'vocalAppIos' : 'vocalAppAndroid' } });

  return (
    <View style={cardStyles.spread}>
      <View style={[styles.row, styles.header]}>
        <View style={styles.wide}>
          <Title level="FOUR">{t('modules.myLines.offer.kubo-services-title')}</Title>
        </View>
        <View>
          <Link onClick={openAll}>{allServices}</Link>
        </View>
      </View>
      <View style={styles.row}>
        <Service label={t('common.boxMail')} icon={IconName.ENVELOPE} onClick={() => void openMails()} />
        <Service label={t('common.vocalMessage')} icon={IconName.VOICEMAIL} onClick={openVoicemail} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SpacerSize.FOUR },
  header: { alignItems: 'center' },
  wide: { flex: 1 },
});
