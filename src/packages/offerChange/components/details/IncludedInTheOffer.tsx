import { StyleSheet, View } from 'react-native';

import { Icon, IconName, Link, Text } from '@/design/editions/offerChange';
import { externalUrls, openExternalUrls } from '@/packages/shared-helpers';

import { useScreenTag, useScreenTrace } from '../../hooks/useScreenTag';
import type { OfferProposedStore } from '../../stores/OfferProposedStore';
import { t } from '../../wording.fr';
import { Panel, Stack, Strong } from '../layout';

const DetailsInfos = ({ included }: { included: string[] }) => (
  <Panel shadowless background="SECONDARY20">
    <Strong>{t('components.OfferDetails.DetailsInfos.included')}</Strong>
    {included.map((label) => (
      <View key={label} style={styles.row}>
        <Icon name={IconName.CHECK} size="small" color="TERTIARY" />
        <Text style={styles.words}>{label}</Text>
      </View>
    ))}
  </Panel>
);

const international = 'components.OfferDetails.InternationalCard';

const InternationalCard = () => (
  <Panel>
    <View style={styles.row}>
      <Icon name={IconName.EARTH} size="large" color="TERTIARY" />
      <Stack style={styles.words}>
        <Strong level="ONE">{t(`${international}.international-cost`)}</Strong>
        <Text>{t(`${international}.available-countries`)}</Text>
        <Link onClick={() => void openExternalUrls(externalUrls.InternationalPricing)}>
          {t(`${international}.see-cost`)}
        </Link>
      </Stack>
    </View>
  </Panel>
);

export function IncludedInTheOffer({ offer }: { offer: OfferProposedStore }) {
  useScreenTrace('IncludedInTheOffer');
  useScreenTag({ page: 'Details_forfait', pageCategorie: 'Information', about: 'nothing' });
  return (
    <>
      <DetailsInfos
        included={[offer.dataDescription, offer.callSmsMms, offer.internationalCall].filter(Boolean)}
      />
      <InternationalCard />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  words: { flex: 1 },
});
