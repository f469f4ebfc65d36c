/*
 * Sends an id and a name to the operator and turns the answer into an error state for the screen.
 * validateData runs ask, which navigates to the code screen when the response describes a code
 * that was sent. A thrown failure becomes FAILED, so the caller gets no rejection from the
 * request; onError runs for every outcome but NONE.
 */
import { useState } from 'react';

import { useStores } from '@/core/stores';
import { navigate } from '@/navigation/navigate';
import { ForgottenPwdScreens } from '@/navigation/routeNames';
import { useIsThere } from '@/screenHelpers/screen/useIsThere';

import { identify } from './requests';
import type { Identity } from './requests';

export enum IdentificationError {
  NONE = 'NONE',
  /** The operator's own code for it. */
  ORDER_PROCESSING = 'COMMANDES_EN_COURS',
  /**
   * The operator answered with a falsy statut and without the code for an order in progress.
   */
  DEFAULT = 'DEFAULT',
  /** No usable response came: the same inputs may be sent again. */
  FAILED = 'FAILED',
}

const traceName = 'identification (accountForm)';

const isOrderProcessing = (code: unknown) => code === IdentificationError.ORDER_PROCESSING;

/**
 * The order code is looked for first, so it wins over statut. Only the first group of messages is
 * read. For example, a false statut without messages gives DEFAULT, and a true one gives NONE.
 */
function getApiError({ statut, messages }: Identity): IdentificationError {
  if (messages?.[0]?.some(({ code }) => isOrderProcessing(code))) return IdentificationError.ORDER_PROCESSING;
  return statut ? IdentificationError.NONE : IdentificationError.DEFAULT;
}

/** What the screen for the code has to know of it; nothing when none was sent. */
function codeOf(identity: Identity) {
  const regenererOtpAction = identity._actions?.regenererOtp?.action;
  const coordinates = identity.coordonneesValidation?.[0];
  // All three are needed: a positive statut, the action for sending again, and a first set of
  // coordinates.
  if (!identity.statut || !regenererOtpAction || !coordinates) return undefined;
  return {
    regenererOtpAction,
    email: coordinates.email ?? undefined,
    noTel: coordinates.noTel ?? undefined,
    typeAction: identity.typeAction ?? '',
    typeSupportEnvoiOTP: identity.typeSupportEnvoiOTP ?? undefined,
  };
}

/** Asks the operator whether it knows somebody, and leads on to the code that it sends them. */
export function useIdentification(onError: () => void) {
  const { httpClient, kaleon } = useStores();
  const isThere = useIsThere();
  const [error, setError] = useState(IdentificationError.NONE);
  const [isLoading, setLoading] = useState(false);

  async function ask(id: string, authentName: string): Promise<IdentificationError> {
    const identity = await identify(httpClient, id, authentName);
    const outcome = getApiError(identity);
    const code = codeOf(identity);
    if (code && isThere()) navigate(ForgottenPwdScreens.OTP_VERIF, { id, authentName, ...code });
    // A positive answer without a code would leave the customer on the screen with no error, so it
    // is thrown and ends as FAILED in validateData.
    if (!code && outcome === IdentificationError.NONE)
      throw new Error('The response says of no code that was sent');
    if (!identity.statut)
      kaleon.traceError({ name: 'false', message: JSON.stringify(identity.messages) }, traceName);
    return outcome;
  }

  async function validateData(id: string, name: string) {
    setLoading(true);
    // Catching here lets the lines below run after a failure too, so the loading state ends.
    const outcome = await ask(id, name).catch((cause: unknown) => {
      kaleon.traceError(cause, traceName);
      return IdentificationError.FAILED;
    });
    setError(outcome);
    setLoading(false);
    if (outcome !== IdentificationError.NONE) onError();
  }

  return { error, isLoading, validateData, clearError: () => setError(IdentificationError.NONE) };
}
