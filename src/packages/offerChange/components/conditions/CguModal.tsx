/*
 * Lets the customer accept the conditions and place the order, in one of two layouts. `CguModal`
 * holds the checked state, has the cart store fetch its data for the offer, and hands the same
 * props to `Cgu` or `OrderValidation`, which draw the plan, the acceptance row and the buttons.
 * Their confirm button leads back to `validate`, which awaits the order and then opens the
 * confirmation. Both layouts read the progress of the sending from the cart store, so it isn't
 * passed down as a prop.
 */
import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useState } from 'react';
import type { ReactNode } from 'react';

import { sendingButton } from '@/components/sendings/sendingButton';
import type { SendingEnd } from '@/core/gateway/judge';
import type { News } from '@/core/session/news';
import { Alert, Button, Icon, IconName, SpacerSize, Text, Title } from '@/design/editions/offerChange';
import { useIsThere, useResolverNavigate } from '@/packages/kit';

import { useJourney } from '../../hooks/useJourney';
import { useScreenTag } from '../../hooks/useScreenTag';
import { useStore, useStores } from '../../stores';
import type { OfferProposedStore } from '../../stores/OfferProposedStore';
import { t } from '../../wording.fr';
import { Panel, Stack, Strong } from '../layout';
import { Acceptance } from './Acceptance';
import { OrderedPlan } from './OrderedPlan';

const texts = 'components.CguModal';

interface BlockProps {
  offer: OfferProposedStore;
  acceptance: ReactNode;
  isChecked: boolean;
  onValidate: () => void;
  onModify: () => void;
}

const Cgu = observer(function Cgu({ offer, acceptance, isChecked, onValidate, onModify }: BlockProps) {
  const { sending, isOrderable } = useStore('cartStore');
  const { isIneligible } = useStore('offerStore');
  const { leaveFor } = useJourney();
  // `disabled` comes after the spread of `sendingButton`, so it replaces a `disabled` that the
  // spread might hold. Below, an ineligible offer swaps the edit button for one that leaves for
  // `OfferScreen`, but not while `sending.isChecking` is true: during the check the edit button
  // stays in place.
  return (
    <Stack gap={SpacerSize.LARGE}>
      <Icon name={IconName.LOGO} size="large" align="ALIGNED_CENTER" />
      <Title level="THREE" typo="has-text-centered">
        {t(`${texts}.title`)}
      </Title>
      <OrderedPlan offer={offer} />
      {acceptance}
      <Stack gap={SpacerSize.MEDIUM}>
        <Button
          {...sendingButton(sending, t(`${texts}.buttons.confirm`))}
          disabled={!isChecked || !isOrderable}
          onClick={onValidate}
        />
        {isIneligible && !sending.isChecking ? (
          <Button onClick={() => leaveFor('OfferScreen')}>{t(`${texts}.buttons.show-offer`)}</Button>
        ) : (
          <Button variant="SECONDARY" disabled={sending.isBusy} onClick={onModify}>
            {t(`${texts}.buttons.edit`)}
          </Button>
        )}
      </Stack>
    </Stack>
  );
});

/** An adviser sends the customer the contract summary before the order. One that can't be sent stops nothing. */
const OrderValidation = observer(function OrderValidation({
  offer,
  acceptance,
  isChecked,
  onValidate,
}: BlockProps) {
  // `sendCustomerContract` is taken off the store and called on its own, so it must keep working
  // without its receiver. The confirm button has one condition more than in `Cgu`: it stays
  // disabled as long as `summarySending.end` is falsy, even with the box checked.
  const { sending, isOrderable, summarySending, sendCustomerContract } = useStore('cartStore');
  const { personId } = useJourney();
  // What was sent at an earlier opening may have been another basket's summary.
  useLayoutEffect(() => summarySending.dismiss(), [summarySending]);
  return (
    <>
      <Title level="ONE">{t(`${texts}.cdc.title`)}</Title>
      <OrderedPlan offer={offer} />
      <Panel>
        <Strong level="ONE">{t(`${texts}.cdc.block.summary.title`)}</Strong>
        <Text>{t(`${texts}.cdc.block.summary.description`)}</Text>
        <Button
          variant="SECONDARY"
          iconName={IconName.ENVELOPE}
          loading={summarySending.isBusy}
          disabled={summarySending.isAccepted}
          onClick={() => void sendCustomerContract(offer, personId)}
        >
          {t(`${texts}.cdc.block.summary.cta`)}
        </Button>
        {summarySending.hasFailed && (
          <Alert display alert="ERROR" description={t(`${texts}.cdc.block.summary.error`)} />
        )}
      </Panel>
      <Panel>
        <Strong level="ONE">{t(`${texts}.cdc.block.cgu.title`)}</Strong>
        <Text>{t(`${texts}.cdc.block.cgu.description`)}</Text>
        {acceptance}
      </Panel>
      <Button
        {...sendingButton(sending, t(`${texts}.cdc.cta`))}
        disabled={!isChecked || !isOrderable || !summarySending.end}
        onClick={onValidate}
      />
    </>
  );
});

interface CguModalProps extends Pick<BlockProps, 'offer' | 'onModify'> {
  isCDCorCDV?: boolean;
  /** Called before the confirmation opens. */
  onOrdered?: () => void;
}

/** Prepares the order as soon as it shows, and places it once the conditions are accepted. */
export function CguModal({ offer, isCDCorCDV, onModify, onOrdered }: CguModalProps) {
  const { cartStore, hostToaster, lineChanges } = useStores();
  const isThere = useIsThere();
  const navigate = useResolverNavigate();
  // Starts unchecked at each mount, so an acceptance doesn't carry over to a newly mounted dialog.
  const [isChecked, setChecked] = useState(false);
  useScreenTag({
    page: 'Demande_acceptation_conditions_generales_vente',
    etapeEcommerce: 'Checkout_debut_step1',
    about: 'basket',
  });
  // Runs before paint, and again if `offer` becomes another object. `void` makes the effect return
  // `undefined`: React would take another return value for a cleanup function.
  useLayoutEffect(() => void cartStore.fetchData(offer), [cartStore, offer]);

  // `outcome` is part of the wording key, so an outcome that gets announced needs both a title and
  // a description under `news`.
  const news = ({ outcome }: SendingEnd<unknown>): News => ({
    title: t(`${texts}.news.${outcome}.title`),
    description: t(`${texts}.news.${outcome}.description`, { name: offer.name }),
  });

  async function validate() {
    // An earlier failure must not stand over the confirmation.
    hostToaster.hide();
    // A falsy result ends here: `onOrdered` isn't called, the screen doesn't change, and the box
    // stays checked for another try.
    if (!(await cartStore.createCartAndOrder(offer, { isThere, news, lineChanges }))) return;
    onOrdered?.();
    // The two ids are read from the store after the await, so they are the values it holds once
    // the order has gone through, not those of the render that started it.
    navigate({
      name: 'ConfirmationScreen',
      params: { contractId: cartStore.contractId, orderid: cartStore.cartId },
    });
  }

  // Both candidates are declared at module level, so a new render keeps the same component type
  // and React doesn't remount the block. `OrderValidation` receives `onModify` too but has no edit
  // button.
  const Block = isCDCorCDV ? OrderValidation : Cgu;
  return (
    <Block
      offer={offer}
      acceptance={<Acceptance offer={offer} isChecked={isChecked} onCheck={() => setChecked(!isChecked)} />}
      isChecked={isChecked}
      onValidate={() => void validate()}
      onModify={onModify}
    />
  );
}
