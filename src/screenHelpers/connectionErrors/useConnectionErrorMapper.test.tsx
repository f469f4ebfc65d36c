import { renderHook } from '@testing-library/react-native';

import { AppFlowContext } from '@/core/appFlow/useAppFlow';
import type { AppFlow } from '@/core/appFlow/useAppFlow';
import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { ERROR_AUTH_TYPE } from '@/core/utils/loginErrors';
import * as navigation from '@/navigation/navigate';
import { cookies } from '@/platform/cookies';
import { tagManager } from '@/platform/tagManager';
import { operatorStores } from '@/testing/operatorStores';
import { phone } from '@/testing/phone';

import { Operator } from '../../../operator/operator';
import { useConnectionErrorMapper } from './useConnectionErrorMapper';

const { leaveBrowser } = phone;
const navigate = jest.spyOn(navigation, 'navigate').mockImplementation();
const goBack = jest.spyOn(navigation, 'goBack').mockImplementation();
const send = jest.spyOn(tagManager, 'send');
const retryConnection = jest.fn();
const settle = () => new Promise((resolve) => setTimeout(resolve));

let stores: RootStore;

beforeEach(async () => {
  jest.clearAllMocks();
  stores = await operatorStores(new Operator());
});

function describeError(subcode: string) {
  const wrapper = ({ children }: { children: React.ReactNode }) => (
    <StoresContext value={stores}>
      <AppFlowContext value={{ retryConnection } as unknown as AppFlow}>{children}</AppFlowContext>
    </StoresContext>
  );
  return renderHook(useConnectionErrorMapper, { wrapper }).result.current(subcode);
}

test.each([
  ['MOBILE_ERROR_NETWORK_OFF', "Vous n'êtes pas connecté à Internet", 'Réessayer', "Revenir à l'accueil"],
  ['LOCKED_LOGIN', 'La connexion est bloquée quelques minutes', undefined, 'Changer mon mot de passe'],
  ['LOCKED_IDENTITY', 'La connexion est bloquée quelques minutes', undefined, 'Changer mon mot de passe'],
  [
    ERROR_AUTH_TYPE.ERROR_USER_PROSPECT,
    "Aucun contrat n'est encore rattaché à votre compte",
    'Suivre ma commande',
    "Revenir à l'accueil",
  ],
  [
    ERROR_AUTH_TYPE.DECODED_TOKEN_NO_VALIDE,
    'Identifiez-vous à nouveau',
    'Me connecter',
    "Revenir à l'accueil",
  ],
  ['anything', 'Vos informations sont indisponibles', 'Réessayer', "Revenir à l'accueil"],
  ['', 'Vos informations sont indisponibles', 'Réessayer', "Revenir à l'accueil"],
])('%s: what happened, and what to do', (subcode, title, cta, secondCta) => {
  const info = describeError(subcode);
  expect(info).toMatchObject({ isErrorScreen: true, title, secondCtaContent: secondCta });
  expect(info.ctaContent).toBe(cta);
  expect(info.subtitle).toBeTruthy();
  expect(!!info.lockDate).toBe(subcode.startsWith('LOCKED'));
});

test('whose token could still be renewed need not sign in again', () => {
  stores.authStore.setRefreshToken('rt');
  const info = describeError(ERROR_AUTH_TYPE.DECODED_TOKEN_NO_VALIDE);
  expect(info).toMatchObject({ title: 'Vos informations sont indisponibles', ctaContent: 'Réessayer' });
});

test('wrong credentials are a notice where the customer is', async () => {
  const info = describeError('INVALID_CUSTOMER_CREDENTIALS');
  expect(info).toMatchObject({ isErrorScreen: false, title: 'Identifiant ou mot de passe incorrect' });
  info.sendTags?.();
  await settle();
  expect(send).toHaveBeenCalledWith(expect.objectContaining({ nomclic: 'Erreur_mdp_login' }));
});

test.each([
  [150, 'x'.repeat(150)],
  [151, `${'x'.repeat(147)}...`],
])('an unknown failure tells statistics why, of %i characters', async (length, message) => {
  stores.authStore.setOauth2DataError('x'.repeat(length));
  describeError('odd').sendTags?.();
  await settle();
  expect(send).toHaveBeenCalledWith(
    expect.objectContaining({
      page: 'Erreur_EC_indisponible',
      pageVariante: `[error-code=odd][error-message=${message}]`,
    }),
  );
});

test('whoever goes home, or changes a password, is first forgotten by the browser', async () => {
  describeError('odd').secondCtaFunction?.();
  await settle();
  expect(navigate).not.toHaveBeenCalled();
  leaveBrowser();
  await settle();
  expect(navigate).toHaveBeenLastCalledWith('Interstitial', { hasToOpenInappBrowser: false });

  describeError('LOCKED_LOGIN').secondCtaFunction?.();
  await settle();
  leaveBrowser();
  await settle();
  expect(navigate).toHaveBeenLastCalledWith(
    'PwdForgotten',
    expect.objectContaining({ isAccountCreation: false, title: 'Mot de passe oublié' }),
  );
});

test('back online, the retry leaves the screen first', () => {
  describeError('MOBILE_ERROR_NETWORK_OFF').ctaFunction?.();
  expect(goBack).toHaveBeenCalled();
  expect(retryConnection).toHaveBeenCalled();
});

test('only a former customer loses the cookies of web pages', () => {
  const clear = jest.spyOn(cookies, 'clear');
  describeError('odd');
  describeError(ERROR_AUTH_TYPE.ERROR_USER_PROSPECT);
  expect(clear).not.toHaveBeenCalled();
  describeError(ERROR_AUTH_TYPE.ERROR_USER_RESIGNED);
  expect(clear).toHaveBeenCalledTimes(1);
});
