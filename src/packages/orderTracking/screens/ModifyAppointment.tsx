/*
 * Books a cancelled installation visit again or moves an existing one, as a page of its own or
 * inside the sheet of the appointment page. The offer's canRescheduleAppointment decides both how
 * the slots are read and which request is sent, so the two agree. The form keeps the chosen slot
 * id and the typed fields locally, while the booking in the store carries the progress of the
 * sending. After a submission the slots are read again if it did not go through; otherwise the
 * appointment page is opened.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { sendingButton } from '@/components/sendings/sendingButton';
import { SendingNotice } from '@/components/sendings/SendingNotice';
import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { readAnswer } from '@/core/gateway/ask';
import { wentThrough } from '@/core/gateway/wentThrough';
import { isPhoneNumber, nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { AlertState } from '@/design/editions/orderTracking';
import { useIsThere, useResolverNavigate } from '@/packages/kit';

import { Choices } from '../components/Choices';
import type { OrderOffer } from '../components/contexts';
import { Field } from '../components/Field';
import { OfferFrame } from '../components/frames';
import { Action, Block, Notice } from '../components/pieces';
import { SlotPicker } from '../components/SlotPicker';
import { getAvailableAppointments } from '../documents/appointments';
import type { Telling } from '../documents/gateway';
import { AppointmentMethod } from '../enums';
import { nationalizeAndNormalizePhoneNumber } from '../formats';
import { useFollowing } from '../hooks/useFollowing';
import { useRead } from '../hooks/useRead';
import { useToasts } from '../hooks/useToasts';
import type { OfferStore } from '../models/OfferStore';
import { useStore } from '../stores';
import type { Slot } from '../types';
import { textsAt } from '../wording.fr';

const text = textsAt('screens.appointment');

/**
 * Its keys define the fields of the form and the names under which they are sent, so renaming one
 * changes the request.
 */
const blankForm = {
  telContactClient: '',
  plageDisponibiliteClient: 'JOURNEE',
  digicode: '',
  interphone: '',
  commentaire: '',
};
const availabilities = ['JOURNEE', 'MATIN', 'APRES_MIDI'];

/**
 * Reads the slots in two steps: the client's details are prepared first, then passed on with the
 * request. A failed preparation stops a booking but not a move.
 */
function useSlots(offer: OfferStore) {
  const method = offer.canRescheduleAppointment ? AppointmentMethod.BOOK : AppointmentMethod.MODIFY;
  return useRead('getAvailableAppointments', method, async () => {
    const isPrepared = await offer.fetchClientInfoInput();
    // A visit that is moved keeps what was said of the client.
    if (!isPrepared && method === AppointmentMethod.BOOK) throw new Error('The booking is not prepared');
    // Taken from the offer after the wait above, so that the values are those left by the
    // preparation and not those from before it.
    const { appointmentReference, appointmentClientInfoInput: body } = offer;
    return readAnswer(await getAvailableAppointments({ ...appointmentReference, method, body }), (data) => {
      // The answer comes under one of two names; the one with client data is preferred. If both
      // are missing the list is empty, which is not treated as a failure.
      const found = data.consulterCreneauxAvecDonneesClient ?? data.consulterCreneauxSansDonneesClient;
      return found?.items ?? [];
    });
  });
}

/** Books a visit that was cancelled, and moves any other. */
function send({ order, offer }: OrderOffer, personId: string, slot: Slot, choice: object, telling: Telling) {
  const { appointmentReference: reference, bookAppointmentRequestBody: prepared } = offer;
  // A move sends just the slot and the form; the prepared request body and the hybrid fields below
  // concern bookings alone.
  if (!offer.canRescheduleAppointment)
    return offer.modifyTheAppointment({ ...reference, body: choice }, slot, telling);
  const isHybrid = offer.isAppointmentCanceled || order.isSuiviHybride;
  // When this is false, spreading it into the body adds nothing. The client is rebuilt from the
  // prepared one because the spread below replaces it whole, and its other details would be lost.
  const hybrid = isHybrid && {
    client: { ...prepared.client, idPersonneUnique: personId },
    typeVente: 'HYBRIDE',
  };
  // Later spreads win: what the customer entered overrides the prepared body, and the hybrid
  // client and sale type override both.
  const body = { ...prepared, ...choice, ...hybrid };
  return offer.takeAppointment({ ...reference, body }, slot, telling);
}

export const ModifyAppointmentModal = observer(function ModifyAppointmentModal({ order, offer }: OrderOffer) {
  const { booking } = offer;
  const ordersStore = useStore('ordersStore');
  const navigate = useResolverNavigate();
  const { showSuccess } = useToasts();
  const follow = useFollowing(order);
  const isThere = useIsThere();
  const slots = useSlots(offer);
  // The id is kept instead of the slot, so that the choice is checked against the latest list at
  // each render.
  const [slotId, setSlotId] = useState<string>();
  const [isChecked, setChecked] = useState(false);
  // Holds the fields that were touched and no others. The phone number therefore follows the offer
  // until the customer edits it; from then on the typed text wins, even when it has been cleared.
  const [typed, setTyped] = useState<Partial<typeof blankForm>>({});
  const form = {
    ...blankForm,
    telContactClient: nationalizeAndSpace(offer.installPhoneNumber),
    ...typed,
  };
  useEffect(() => booking.dismiss(), [booking]);

  // If a new reading no longer contains the chosen slot, this becomes undefined and the form asks
  // for another one.
  const slot = slots.entry.value?.find(({ idCreneau }) => idCreneau === slotId);
  const hasPhone = isPhoneNumber(form.telContactClient);
  // Builds on the last state and not on the rendered one, so that two quick changes do not
  // overwrite each other.
  const change = (name: keyof typeof form) => (value: string) =>
    setTyped((last) => ({ ...last, [name]: value }));
  const field = (name: keyof typeof form) => ({
    label: text(name),
    value: form[name],
    disabled: booking.isBusy,
    onChange: change(name),
  });

  // Marks the form as checked before testing it: the messages for a missing slot or a wrong number
  // appear from the first attempt, then follow each correction.
  async function submit(): Promise<void> {
    setChecked(true);
    if (!slot || !hasPhone) return;
    const telContactClient = nationalizeAndNormalizePhoneNumber(form.telContactClient);
    // The normalized number comes last, to replace the spaced one that the form holds for display.
    const choice = { ...slot, ...form, telContactClient };
    const result = await send({ order, offer }, ordersStore.personId, slot, choice, follow('appointment'));
    // An ignored sending neither reads the slots again nor leaves the page.
    if (result.outcome === 'ignored') return;
    // Somebody else may have taken the slot.
    if (!(await wentThrough(booking, result, () => offer.isBookedAt(slot)))) return void slots.retry();
    // The wait may outlast the page; without this test the message and the navigation would reach
    // a customer who has already left.
    if (!isThere()) return;
    showSuccess(text('done'));
    // Names no action, the parameter that holds the sheet open on the appointment page.
    navigate({ name: 'InstallAppointment', params: { orderId: order.id, offerId: offer.id } });
  }

  return (
    <>
      <Block title={text('slots')}>
        <LoadSwitch
          entry={slots.entry}
          onRetry={slots.retry}
          errorTitle={text('slots-error')}
          skeleton={<SkeletonBoxes heights={[20, 54, 54]} />}
          empty={<Notice alert={AlertState.INFO} title={text('no-slot')} />}
        >
          {(known) => (
            <SlotPicker slots={known} chosen={slot} readonly={booking.isBusy} onChoose={setSlotId} />
          )}
        </LoadSwitch>
      </Block>
      <Block title={text('access')}>
        <Field
          {...field('telContactClient')}
          keyboardType="phone-pad"
          error={isChecked && !hasPhone && text('phone-error')}
        />
        <Choices
          label={text('availability.question')}
          options={availabilities.map((value) => ({ value, label: text(`availability.${value}`) }))}
          chosen={form.plageDisponibiliteClient}
          readonly={booking.isBusy}
          onChoose={change('plageDisponibiliteClient')}
        />
        <Field {...field('digicode')} />
        <Field {...field('interphone')} />
        <Field {...field('commentaire')} />
      </Block>
      {isChecked && !slot && <Notice alert={AlertState.WARNING} title={text('slot-missing')} />}
      <SendingNotice
        sending={booking}
        refused={{ title: text('error.title'), description: text('error.text') }}
      />
      <Action {...sendingButton(booking, text('confirm'))} onClick={submit} />
    </>
  );
});

/**
 * The same form as in the sheet, here with the order and offer handed over by the frame.
 */
export const ModifyAppointment = () => (
  <OfferFrame
    page="Modification_rdv"
    shows={['consulterEligibiliteFixe', 'consulterRendezVous']}
    content={ModifyAppointmentModal}
  />
);
