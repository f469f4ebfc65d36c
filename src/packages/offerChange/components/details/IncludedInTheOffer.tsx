/*
 * Tells what an offer contains, as lists of checked lines, followed by a card that links to the
 * international prices. `IncludedInTheOffer` turns the descriptions of the store's offer into the
 * plain shape that `DetailsInfos` takes, so `DetailsInfos` can also be used with content that
 * doesn't come from a store. It records the screen trace and tag as well.
 */
import { StyleSheet, View } from 'react-native';

import { Icon, IconName, Link, Text } from '@/design/editions/offerChange';
import { externalUrls, openExternalUrls } from '@/packages/shared-helpers';

import { useScreenTag, useScreenTrace } from '../../hooks/useScreenTag';
import type { OfferProposedStore } from '../../stores/OfferProposedStore';
import { t } from '../../wording.fr';
import { Panel, Stack, Strong } from '../layout';

/**
 * The members are numbered from 0, so `DATA` is falsy: compare with the member itself and don't
 * test a type for truth.
 */
export enum OfferElementType {
  DATA,
  ADDITIONAL_SIM,
  UNLIMITED_CALLS_AND_SMS,
  FOREIGN_CALLS,
  NONE,
}

interface OfferContent {
  included?: { type: OfferElementType; label: string }[];
  bonus?: { label: string }[];
}

interface CheckListProps {
  heading: 'included' | 'zen';
  color: 'TERTIARY' | 'SUCCESS';
  items: { label: string }[];
}

/**
 * The label serves as the React key, so two items of one list must not have the same label.
 */
const CheckList = ({ heading, color, items }: CheckListProps) => (
  <>
    <Strong>{t(`components.OfferDetails.DetailsInfos.${heading}`)}</Strong>
    {items.map(({ label }) => (
      <View key={label} style={styles.row}>
        <Icon name={IconName.CHECK} size="small" color={color} />
        <Text style={styles.words}>{label}</Text>
      </View>
    ))}
  </>
);

/**
 * The defaults replace `undefined` but not `null`. An empty `bonus` hides its heading too, whereas
 * the `included` heading stays even over an empty list.
 */
export const DetailsInfos = ({ offer: { included = [], bonus = [] } }: { offer: OfferContent }) => (
  <Panel shadowless background="SECONDARY20">
    <CheckList heading="included" color="TERTIARY" items={included} />
    {bonus.length > 0 && <CheckList heading="zen" color="SUCCESS" items={bonus} />}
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
  // Empty or absent descriptions are dropped, so that no check mark stands beside a blank line:
  // with `['20 GB', '', 'Calls']` two lines remain. `CheckList` reads the label alone, so the type
  // given here doesn't change what is shown.
  const included = [offer.dataDescription, offer.callSmsMms, offer.internationalCall]
    .filter(Boolean)
    .map((label) => ({ type: OfferElementType.DATA, label }));
  return (
    <>
      <DetailsInfos offer={{ included }} />
      <InternationalCard />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  words: { flex: 1 },
});
