/*
 * Sets a confirmation sheet beside an offer's screen, both under one modal context. What the
 * context holds fills the sheet, and its onValidate is run from there.
 */
import { useState } from 'react';
import type { ComponentProps } from 'react';

import { ModalContextProvider, useModalContext } from './contexts';
import { OfferFrame } from './frames';
import { Action, Message, Sheet } from './pieces';

function OfferReturnModals() {
  const { isModalOpened, closeModal, status, message, description, onValidate, validateCTA } =
    useModalContext();
  const [isBusy, setBusy] = useState(false);

  // The button shows as loading while onValidate runs. Nothing here closes the sheet afterwards:
  // that is left to onValidate or the customer.
  async function validate(): Promise<void> {
    setBusy(true);
    await onValidate?.();
    setBusy(false);
  }

  // Without onValidate the sheet has no button and only informs.
  return (
    <Sheet active={isModalOpened} title={message} onClose={closeModal}>
      <Message status={status} title={message} text={description}>
        {onValidate && (
          <Action loading={isBusy} onClick={validate}>
            {validateCTA}
          </Action>
        )}
      </Message>
    </Sheet>
  );
}

/** A screen about an offer, with the modal that confirms what is done to its baskets. */
export const ReturnsFrame = (props: ComponentProps<typeof OfferFrame>) => (
  <ModalContextProvider>
    <OfferFrame {...props} />
    <OfferReturnModals />
  </ModalContextProvider>
);
