/*
 * Lets the customer replace a basket's delivery address, by picking a suggestion or by typing the
 * fields. Picked and typed values land in one set of changes, laid over the address the basket
 * knows, and the result is checked, then sent through the basket. The sheet component holds these
 * changes rather than the form, and clears them once a save has gone through.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import type { Dispatch, SetStateAction } from 'react';

import { sendingButton } from '@/components/sendings/sendingButton';
import { SendingNotice } from '@/components/sendings/SendingNotice';
import { readAnswer } from '@/core/gateway/ask';
import { wentThrough } from '@/core/gateway/wentThrough';
import { IconName } from '@/design/editions/orderTracking';
import { useIsThere } from '@/packages/kit';
import { screenReader } from '@/platform/screenReader';

import { getAddressSuggestions } from '../documents/afterSale';
import { isAwaited } from '../documents/gateway';
import { useFollowing } from '../hooks/useFollowing';
import { useRead } from '../hooks/useRead';
import type { OrderDetails } from '../models/OrderDetails';
import type { AddressFields, ReturnsBasketStore } from '../models/ReturnsBasketStore';
import { textsAt } from '../wording.fr';
import { Field } from './Field';
import { Action, Entry, Heading, Hint, Sheet } from './pieces';

const text = textsAt('components.address');

/**
 * In milliseconds, counted from the last keystroke.
 */
const typingPause = 300;

/** What stands in the place of an address that was changed a moment ago. For an observer. */
export const awaitedAddress = ({ addressChange }: ReturnsBasketStore) =>
  isAwaited(addressChange) ? text('awaited') : undefined;

interface AddressSheetProps {
  basket: ReturnsBasketStore;
  order: OrderDetails;
  isOpen: boolean;
  setOpen: (isOpen: boolean) => void;
}

const AddressSearch = observer(function AddressSearch({
  isBusy,
  onPick,
}: {
  /** The address is being saved. */
  isBusy: boolean;
  onPick: (address: AddressFields) => void;
}) {
  const [typed, setTyped] = useState('');
  const [address, setAddress] = useState('');
  // Each keystroke cancels the previous timer, so only text left alone for 300 ms is searched.
  // Five characters are the minimum: "12 r" clears the search, "12 ru" starts one.
  useEffect(() => {
    const timer = setTimeout(() => setAddress(typed.length > 4 ? typed : ''), typingPause);
    return () => clearTimeout(timer);
  }, [typed]);
  // A null list becomes an empty one, so that the no-suggestion hint can tell it from a value that
  // isn't there yet.
  const { entry } = useRead('getAddressSuggestions', address, async () =>
    readAnswer(await getAddressSuggestions({ address }), (data) => data.rechercherAdresses?.adresses ?? []),
  );

  // Both states are emptied at once: left to the timer, the old search address would outlive the
  // pick by 300 ms.
  function pick(picked: AddressFields): void {
    setTyped('');
    setAddress('');
    onPick(picked);
  }

  return (
    <>
      <Field label={text('search')} value={typed} disabled={isBusy} onChange={setTyped} />
      {entry.hasFailed && <Hint>{text('search-error')}</Hint>}
      {entry.value?.length === 0 && <Hint>{text('no-suggestion')}</Hint>}
      {entry.value?.map(({ numeroVoie, voie, codePostal, commune }) => {
        // Absent parts are dropped before joining, so a street without a number doesn't start with
        // a space.
        const label = [numeroVoie, voie, codePostal, commune].filter(Boolean).join(' ');
        // An absent part becomes an empty string, which replaces the known value: an old street
        // number doesn't survive the pick of a street that has none.
        const fields = {
          streetNumber: numeroVoie ?? '',
          street: voie ?? '',
          postalCode: codePostal ?? '',
          city: commune ?? '',
        };
        return (
          <Entry
            key={label}
            iconName={IconName.MARKER}
            label={label}
            isBusy={isBusy}
            onClick={() => pick(fields)}
          />
        );
      })}
    </>
  );
});

interface AddressFormProps extends Pick<AddressSheetProps, 'basket' | 'order'> {
  /** What the customer has changed of the address. */
  changes: AddressFields;
  setChanges: Dispatch<SetStateAction<AddressFields>>;
  onDone: () => void;
}

const AddressForm = observer(function AddressForm({
  basket,
  order,
  changes,
  setChanges,
  onDone,
}: AddressFormProps) {
  const { addressChange, addressFields: known } = basket;
  const follow = useFollowing(order);
  const isThere = useIsThere();
  const [isChecked, setChecked] = useState(false);
  useEffect(() => addressChange.dismiss(), [addressChange]);
  // Changes win over the known address, and a field the customer has emptied stays empty, because
  // its change is an empty string.
  const address = { ...known, ...changes };
  // Merges into the latest changes rather than those of this render, so that edits in quick
  // succession don't overwrite each other.
  const change = (fields: AddressFields) => setChanges((last) => ({ ...last, ...fields }));
  // The floor in one street says nothing of a house in another.
  const pick = (picked: AddressFields) =>
    change(picked.street === known.street ? picked : { additionalAddress: '', ...changes, ...picked });
  // Worked out at each render from the merged address. The postal code needs exactly five digits:
  // "7500" and "75 001" both fail.
  const errors: Partial<Record<keyof AddressFields, boolean>> = {
    street: !address.street.trim(),
    postalCode: !/^\d{5}$/.test(address.postalCode),
    city: !address.city.trim(),
  };

  async function submit(): Promise<void> {
    // From the first attempt on, the errors show and follow the typing. An invalid address stops
    // at the next line, before anything is sent.
    setChecked(true);
    if (Object.values(errors).includes(true)) return;
    await basket.modifyAddress(address, follow('address'));
    // Whoever has left finds the form closed when they come back.
    const { end } = addressChange;
    // Without an end, or if wentThrough says no, the form stays open with its changes. The
    // callback lets it compare the basket's address with the one just sent.
    if (!end || !(await wentThrough(addressChange, end, () => basket.isDeliveredTo(address)))) return;
    // Only the spoken message depends on the customer still being here.
    if (isThere()) screenReader.say(text('saved'));
    onDone();
  }

  const field = (name: keyof AddressFields) => ({
    label: text(name),
    value: address[name],
    disabled: addressChange.isBusy,
    error: isChecked && errors[name] && text(`errors.${name}`),
    onChange: (value: string) => change({ [name]: value }),
  });

  return (
    <>
      <Heading>{text('title')}</Heading>
      <AddressSearch isBusy={addressChange.isBusy} onPick={pick} />
      <Field {...field('streetNumber')} />
      <Field {...field('street')} />
      <Field {...field('additionalAddress')} />
      <Field {...field('postalCode')} keyboardType="numeric" maxLength={5} />
      <Field {...field('city')} />
      <SendingNotice sending={addressChange} refused={{ title: text('error') }} />
      <Action {...sendingButton(addressChange, text('submit'))} onClick={submit} />
    </>
  );
});

/** The button that changes a basket's delivery address, with its form, which keeps what was typed when it closes. */
export function AddressSheet({ basket, order, isOpen, setOpen }: AddressSheetProps) {
  const [changes, setChanges] = useState<AddressFields>({});

  // Clearing the changes makes the next opening start from the basket's address alone.
  function finish(): void {
    setOpen(false);
    setChanges({});
  }

  // The sheet's own close control does nothing while the address is being sent; finish closes it
  // without that condition.
  return (
    <>
      <Action outlined onClick={() => setOpen(true)}>
        {text('open')}
      </Action>
      <Sheet
        active={isOpen}
        title={text('title')}
        onClose={() => !basket.addressChange.isBusy && setOpen(false)}
      >
        <AddressForm {...{ basket, order, changes, setChanges }} onDone={finish} />
      </Sheet>
    </>
  );
}
