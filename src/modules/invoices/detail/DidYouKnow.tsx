import { StyleSheet } from 'react-native';

import type { TagFields } from '@/core/tags/pageVariables';
import { Alert, StatusState, Text, TextLevels } from '@/design/app';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { t } from '../wording.fr';

const texts = 'modules.invoices.myInvoice.detail';

/** Offers another day for the direct debit. */
export function DidYouKnow({ isShow, pageParams }: { isShow: boolean; pageParams: TagFields }) {
  const tagClick = useClickTag(pageParams);
  const openPage = useWebView();
  if (!isShow) return null;

  function handleGoToBillingPreferences() {
    const title = t(`${texts}.bottomCards.chooseMyDate.titleWebview`);
    void openPage({ params: { uriKey: 'billingPreferences', title }, pageParams });
    tagClick({ categorieclic: 'Facture_detaillee', nomclic: 'Changement_date_prelevement' });
  }

  return (
    <Alert
      status={StatusState.INFO}
      title={t(`${texts}.dateNotification.title`)}
      description={
        <Text level={TextLevels.TWO} style={styles.link}>
          {t(`${texts}.dateNotification.link`)}
        </Text>
      }
      onClick={handleGoToBillingPreferences}
    />
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
