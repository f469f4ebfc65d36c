import { Fragment } from 'react';
import { StyleSheet } from 'react-native';

import type { UriKey } from '@/core/config/tables/uri';
import { Divider, Icon, IconName, Text, View } from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { t } from '../wording.fr';

/** Labels and titles are wording keys. A page has its row's label as its title, unless it has its own. */
type Row = { uriKey: UriKey; label: string; title?: string };

function FaqRows({ rows }: { rows: Row[] }) {
  const openPage = useWebView();
  return (
    <View>
      {rows.map(({ uriKey, label, title = label }, place) => (
        <Fragment key={uriKey}>
          {place > 0 && <Divider marginless />}
          <View
            role="link"
            style={styles.row}
            onClick={() => void openPage({ params: { uriKey, title: t(title) } })}
          >
            <Text typo="has-text-weight-semibold" style={styles.label}>
              {t(label)}
            </Text>
            <Icon name={IconName.ARROW_RIGHT} size="smaller" />
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const home = 'modules.gigaGift.gigaGiftTemplate';
const end = 'modules.gigaDon.gigaGiftEnd.FaqBlock';

export const GigaGiftFaq = () => (
  <FaqRows
    rows={[
      { uriKey: 'gigaGiftFaq', label: `${home}.cta1`, title: `${home}.faq` },
      { uriKey: 'gigaGiftFaqCommitment', label: `${home}.cta2` },
      { uriKey: 'gigaGiftLegalMentions', label: `${home}.cta3` },
    ]}
  />
);

export const GigaDonEndFaq = () => (
  <FaqRows
    rows={[
      { uriKey: 'gigaGiftFaq', label: `${end}.faq` },
      { uriKey: 'gigaGiftFaqCommitment', label: `${end}.faq2` },
      { uriKey: 'gigaGiftLegalMentions', label: `${end}.faq3` },
    ]}
  />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  label: { flex: 1, alignSelf: 'center' },
});
