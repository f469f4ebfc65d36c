/*
 * Holds the sections from which the impact dialog is composed. Those that list losses reduce their
 * data to lines of text with an optional price and leave the drawing to `PricedList`, which
 * renders nothing for an empty list. Some take their data as props; others read the offer store,
 * the flags or the person's rights, and are observers so that they follow the store.
 */
import { observer } from 'mobx-react-lite';

import { getURI } from '@/core/config/environments';
import { formatAmount } from '@/core/utils/money';
import { Button, Image, Text, Title } from '@/design/editions/offerChange';
import { openExternalUrls } from '@/packages/shared-helpers';

import { useFlags } from '../../hooks/useFlags';
import { useProfilRight } from '../../hooks/useProfilRight';
import { prefixOf } from '../../rules/secondaryOffers';
import type { ImpactItem } from '../../rules/secondaryOffers';
import { useStore } from '../../stores';
import { t } from '../../wording.fr';
import { MonthlyPrice, Panel, Row, Stack, Strong } from '../layout';
import { useImpactPuAdvantages } from './RecapitulatifImpact';

const texts = 'components.ImpactModal';

/**
 * The heading goes away with the last line, so callers can pass an empty list without testing it.
 * The index is the key because two lines may have the same text.
 */
function PricedList({ heading, lines }: { heading: string; lines: { text: string; price?: number }[] }) {
  if (lines.length === 0) return null;
  return (
    <Stack>
      <Strong>{heading}</Strong>
      {lines.map(({ text, price }, index) => (
        <Row key={index} end={<MonthlyPrice amount={price} level={7} />}>
          <Text>{text}</Text>
        </Row>
      ))}
    </Stack>
  );
}

export interface MigrationCost {
  description: string;
  costMigration?: number;
  endFeesMigrationDate?: string;
}

export function ImpactCostMigration({ costMigration, description, endFeesMigrationDate }: MigrationCost) {
  // Both the cost and the end date are needed, as the sentence quotes them together. A cost of 0
  // counts as no cost, so no section appears.
  if (!costMigration || !endFeesMigrationDate) return null;
  const text = t(`${texts}.cost-migration`, {
    costMigration: formatAmount(costMigration),
    endFeesMigrationDate,
  });
  return <PricedList heading={description} lines={[{ text }]} />;
}

/**
 * Avoids writing the prefix twice. With the prefix "Option ", the label "Option Music" stays as it
 * is and "Music" becomes "Option Music". The comparison is case-sensitive, so "option Music" would
 * get the prefix as well.
 */
function textOf(item: ImpactItem): string {
  const prefix = prefixOf(item);
  return item.label.startsWith(prefix) ? item.label : prefix + item.label;
}

/** What this line gains and loses. */
export const ImpactDiscounts = ({ discounts }: { discounts: ImpactItem[] }) => (
  <PricedList
    heading={t(`${texts}.will-lost`)}
    lines={discounts.map((item) => ({ text: textOf(item), price: item.price }))}
  />
);

export const ImpactLostDiscounts = observer(function ImpactLostDiscounts() {
  const lines = useStore('offerStore').impactPuMigrationSecondaryOffer.map((lost) => ({
    text: t(`${texts}.lost-discount`, {
      label: lost.lostDiscountLabel,
      principalOffer: lost.principalOfferLabel,
    }),
    price: lost.price,
  }));
  return <PricedList heading={t(`${texts}.impact-migration`)} lines={lines} />;
});

export const ImpactLostDicountsSolvanta = observer(function ImpactLostDicountsSolvanta() {
  const { isDelegated, isHolder } = useProfilRight();
  // A discount of 5 is passed on as the price; 0, a negative amount or a missing one becomes
  // `undefined`. The line itself stays in the list, so its message is still read.
  const lines = useImpactPuAdvantages().map(({ message, remiseTTC }) => ({
    text: message,
    price: remiseTTC && remiseTTC > 0 ? remiseTTC : undefined,
  }));
  // The order of the two tests matters: a delegated person gets the explanation whatever
  // `isHolder` says. Someone who is neither delegated nor holder gets `false`, which React renders
  // as nothing. Both returns come after the hooks, which must run at each render.
  if (isDelegated) return <Strong>{t(`${texts}.not-holder`)}</Strong>;
  return isHolder && <PricedList heading={t(`${texts}.impact-migration`)} lines={lines} />;
});

export const OmbrelAlert = observer(function OmbrelAlert() {
  const { isMessageCode } = useStore('offerStore');
  const { isOmbrelEnabled } = useFlags();
  // The flag and the offer's message code must both be set; either one missing hides the alert.
  if (!isOmbrelEnabled || !isMessageCode) return null;
  return (
    <Panel>
      <Panel shadowless background="TERTIARY">
        <Image
          src={`${getURI('MAGENTO')}/images/logo-ombrel.png`}
          width={130}
          height={30}
          align="ALIGNED_CENTER"
        />
      </Panel>
      <Strong level="ONE">{t(`${texts}.alertOmbrel.title`)}</Strong>
      <Text>{t(`${texts}.alertOmbrel.description`)}</Text>
    </Panel>
  );
});

/**
 * Has no condition of its own: `ImpactModal` decides from the offer store whether this box
 * appears.
 */
export const KeepContactBox = () => (
  <Panel>
    <Title level="THREE">{t(`${texts}.keep-contact.title`)}</Title>
    <Text>{t(`${texts}.keep-contact.description`)}</Text>
    <Button variant="TERTIARY" onClick={() => void openExternalUrls(`${getURI('MAGENTO')}/rappelez-moi`)}>
      {t(`${texts}.keep-contact.button`)}
    </Button>
  </Panel>
);
