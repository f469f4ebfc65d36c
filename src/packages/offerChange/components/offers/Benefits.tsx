/*
 * Turns the benefits of a plan into a list of items, leaving out those whose price is NaN. Each
 * remaining benefit takes one of two layouts: a centred line for the proposed-plan card, or a row
 * with the amount at its end. Both layouts share the helpers that word the amount and the expiry.
 */
import { Text } from '@/design/editions/offerChange';
import { format, formatDate } from '@/packages/shared-helpers';

import type { Benefit } from '../../rules/secondaryOffers';
import { t } from '../../wording.fr';
import { Centered, MonthlyPrice, Row, Strong } from '../layout';

const texts = 'components.MobileOfferProposedCards.MobileOfferProposedItem';

const amountOf = ({ price }: Benefit) => (price === 0 ? t(`${texts}.included`) : format(price));
/**
 * Without an expiry date the result is falsy, and both layouts test it before they place it.
 */
const expiryOf = ({ expiryDate }: Benefit) =>
  expiryDate && t(`${texts}.ExpiryDate.expiry-date`, { expiryDate: formatDate(expiryDate) });

interface BenefitsProps {
  benefits: Benefit[];
  fromProposedOfferScreen?: boolean;
  fromConfirmationScreen?: boolean;
}

function BenefitItem({ benefit, ...layout }: Omit<BenefitsProps, 'benefits'> & { benefit: Benefit }) {
  const expiry = expiryOf(benefit);
  if (layout.fromProposedOfferScreen) {
    return (
      <Centered level="THREE">
        {expiry ? `${benefit.label}\n${expiry}` : benefit.label}
        <Strong level="THREE">{`\u00a0: ${amountOf(benefit)}`}</Strong>
      </Centered>
    );
  }
  // A price of 0 is falsy, so it goes to the second branch and reads as included, while 5 becomes
  // a monthly price.
  const amount = benefit.price ? (
    <MonthlyPrice amount={benefit.price} level={5} />
  ) : (
    <Strong>{amountOf(benefit)}</Strong>
  );
  // On the confirmation screen the expiry follows the label after a space; elsewhere it starts a
  // new line.
  return (
    <Row end={amount}>
      <Strong level="THREE">
        {benefit.label}
        {!!expiry && <Text level="THREE">{(layout.fromConfirmationScreen ? ' ' : '\n') + expiry}</Text>}
      </Strong>
    </Row>
  );
}

/** What comes with a plan: services that it includes, and discounts. */
export const Benefits = ({ benefits, ...layout }: BenefitsProps) =>
  benefits
    .filter(({ price }) => !Number.isNaN(price))
    .map((benefit, index) => <BenefitItem key={`${benefit.label}-${index}`} benefit={benefit} {...layout} />);
