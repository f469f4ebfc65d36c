/*
 * Turns the chosen plan and the options held by `cartStore` into basket lines, and draws them with
 * their total, the fee of the change and the dates of commitment. The callbacks of the lines act
 * on the store or navigate, and since the components are observers, a changed option redraws both
 * lines and total. Opening an option is left to the parent through `onSeeOption`.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

import { Alert, Divider, Text } from '@/design/editions/offerChange';
import { format, formatDate } from '@/packages/shared-helpers';

import { useJourney } from '../../hooks/useJourney';
import { useStore } from '../../stores';
import type { OfferOptionStore } from '../../stores/OfferOptionStore';
import type { OfferProposedStore } from '../../stores/OfferProposedStore';
import { t } from '../../wording.fr';
import { Panel, Strong } from '../layout';
import { BasketAccordion } from './BasketAccordion';
import type { BasketLine } from './BasketAccordion';
import { BasketTotal } from './BasketDetails';

const texts = 'components.BasketDetails.BasketCostInfo';

const BasketCostInfo = observer(function BasketCostInfo({ offer }: { offer: OfferProposedStore }) {
  // A fee of 48 is formatted as a single amount, while 0 or no fee takes the wording for free. The
  // heading of the dates appears if either date is known, but the last sentence is always there:
  // an end date when `commitmentStatus` is set, or else that there is no commitment.
  const { impactCostMigration: fee, impactStartEngagementDate: startDate, endEngagementDate } = offer;
  const description = (
    <>
      <Text>{fee ? format(fee) : t('components.costs.free')}</Text>
      {!!(startDate || endEngagementDate) && <Strong level="ONE">{t(`${texts}.key-dates`)}</Strong>}
      {!!startDate && <Text>{t(`${texts}.start-date`, { date: startDate })}</Text>}
      <Text>
        {offer.commitmentStatus
          ? t(`${texts}.end-date`, { date: formatDate(offer.commitmentEndDate) })
          : t(`${texts}.no-engagement`)}
      </Text>
    </>
  );
  return <Alert display alert="INFO" title={t(`${texts}.cost`)} description={description} />;
});

/**
 * `offer` is the plan being ordered, not the one the line holds today.
 */
interface CartScreenDetailsProps {
  offer: OfferProposedStore;
  onSeeOption: (option: OfferOptionStore) => void;
  /** The confirm button of a wide screen. */
  children?: ReactNode;
}

/** What the customer is about to order, with its fee and its dates at every width. */
export const CartScreenDetails = observer(function CartScreenDetails({
  offer,
  onSeeOption,
  children,
}: CartScreenDetailsProps) {
  const cartStore = useStore('cartStore');
  const { goTo } = useJourney();

  // Has no `id`, as the plan is the only line of its fold.
  const plan: BasketLine = {
    title: offer.name,
    price: offer.newPrice,
    description: offer.dataDescription,
    onClick: () => goTo('CartOfferDetailScreen', { offerId: offer.id, offerSlug: offer.slug }),
    // The cart is emptied before going back to the plans, so options picked for this plan don't
    // follow the customer to another.
    onRemove() {
      cartStore.reset();
      goTo('ChangeMyOfferScreen');
    },
  };
  const options = cartStore.options.map((option): BasketLine => {
    // This `price` is shown as the reduction and isn't what the option costs, which is
    // `finalPrice`.
    const { price, commitment } = option.priceAndCommitment;
    // `amount` repeats the final price so that the reduction isn't taken off a second time: a
    // final price of 3 with a reduction of 2 must show 3, not 1. The reduction is set only along
    // with a commitment; otherwise an option at 0 reads as included rather than offered.
    return {
      id: option.id,
      title: option.label,
      description: option.description,
      subDescription: commitment,
      priceComplement: option.complementPrice,
      price: option.finalPrice,
      amount: option.finalPrice,
      reduction: commitment ? price : undefined,
      onClick: () => onSeeOption(option),
      // The options listed are those in the cart, so toggling one takes it out.
      onRemove: () => cartStore.toggleOption(option),
    };
  });

  // The total comes from the store, which is given the plan's new price because the plan isn't
  // among `cartStore.options`.
  return (
    <>
      <Panel>
        <BasketTotal price={cartStore.getTotalCartPrice(offer.newPrice)} />
        <Divider />
        <BasketAccordion offer={plan} options={options} />
      </Panel>
      <BasketCostInfo offer={offer} />
      {children}
    </>
  );
});
