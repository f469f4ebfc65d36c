import type { OAuth2Answer } from '@/core/services/oauth2';
import { ERROR_AUTH_TYPE } from '@/core/utils/loginErrors';

import type { AuthStore } from '../AuthStore';
import { SignInRefusal } from '../SignInRefusal';
import { withoutTokens } from '../tokenRequests';

export interface Identity {
  idPerson: string;
  login: string;
  idIdentite: string;
  accessToken: string;
  refreshToken: string;
  idToken: string;
  /** In seconds. */
  expiresIn: number;
}

/** Who the tokens were given to. Refuses an answer that does not say so, or that lacks a token. */
export function readIdentity(authStore: AuthStore, answer: OAuth2Answer | undefined): Identity {
  const { id_token: idToken = '' } = answer ?? {};
  authStore.setIdToken(idToken);
  const claims = authStore.decodedTokenData;
  if (!answer || !claims) {
    authStore.setOauth2DataError(answer && idToken ? withoutTokens(answer) : 'idToken not found');
    throw new SignInRefusal({
      subcode: ERROR_AUTH_TYPE.DECODED_TOKEN_NO_VALIDE,
      description: '',
      message: 'no decodedToken',
      area: 'oAuth2',
      detail: authStore.oauth2DataError,
    });
  }
  if (!answer.refresh_token) {
    throw new SignInRefusal({
      subcode: null,
      description: 'In app browser return error',
      message: withoutTokens(answer),
      area: 'oAuth2',
    });
  }
  return {
    idPerson: claims.id_personne ?? '',
    login: claims.login ?? '',
    idIdentite: claims.id_identite ?? '',
    accessToken: answer.access_token,
    refreshToken: answer.refresh_token,
    idToken,
    expiresIn: answer.expires_in ?? 0,
  };
}
