import { openLogoutPage } from '@/auth/openLogoutPage';
import type { AppFlow } from '@/core/appFlow/useAppFlow';
import type { UriKey } from '@/core/config/tables/uri';
import type { RootStore } from '@/core/stores';
import type { SendTags } from '@/core/tags/createTagSender';
import { ActionClic, TagCoType } from '@/core/tags/enums';
import type { TagFields } from '@/core/tags/pageVariables';
import { ERROR_AUTH_TYPE } from '@/core/utils/loginErrors';
import { goBack, navigate } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';
import { cookies } from '@/platform/cookies';

import type { useWebView } from '../webPages/useWebView';
import type { ConnectionErrorInfo } from './ConnectionErrorInfo';
import { t } from './wording.fr';

/** What an entry does with the rest of the application. */
interface MapperTools {
  stores: RootStore;
  sendTags: SendTags;
  openWebPage: ReturnType<typeof useWebView>;
  retryConnection: AppFlow['retryConnection'];
}

type Entry = (tools: MapperTools, subcode: string) => Partial<ConnectionErrorInfo>;

const category = 'Authentification';

const pageOf = (page: string): TagFields => ({
  page,
  pageCategorie: 'Erreur',
  parcours: category,
  univers: category,
});

/** The texts that most entries have, in the wording under the entry's name. */
const textsOf = (name: string) => ({
  title: t(`modules.connection.error.${name}.title`),
  subtitle: t(`modules.connection.error.${name}.subtitle`),
});

const toInterstitial = () => navigate(RootScreens.INTERSTITIAL_SCREEN, { hasToOpenInappBrowser: false });

const openSite =
  ({ openWebPage }: MapperTools, uriKey: UriKey, pageParams?: TagFields) =>
  () =>
    void openWebPage({ params: { title: 'Connexion', uriKey }, ...(pageParams && { pageParams }) });

const sendPage =
  ({ sendTags }: MapperTools, page: TagFields) =>
  () =>
    void sendTags(TagCoType.PAGE, page);

const sendClick = ({ sendTags }: MapperTools, nomclic: string, page: TagFields) =>
  void sendTags(
    TagCoType.CLIC,
    { actionclic: ActionClic.REDIRECTION, categorieclic: category, nomclic },
    page,
  );

const networkOff: Entry = (tools) => ({
  ...textsOf('networkOff'),
  linkContent: t('modules.connection.error.networkOff.linkContent'),
  ctaContent: t('common.retry'),
  ctaFunction() {
    goBack();
    tools.retryConnection();
  },
  sendTags: sendPage(tools, pageOf('Erreur_compte_pas_de_connexion')),
});

const invalidCredentials: Entry = ({ sendTags }) => ({
  isErrorScreen: false,
  title: t('modules.connection.error.invalidCredentials.title'),
  sendTags: () =>
    void sendTags(TagCoType.IMP, {
      actionclic: ActionClic.IMPRESSION,
      categorieclic: category,
      nomclic: 'Erreur_mdp_login',
    }),
});

const locked: Entry = (tools) => {
  const page = pageOf('Erreur_compte_bloque_temporairement');
  return {
    ...textsOf('lockIdentity'),
    ctaFunction: goBack,
    secondCtaContent: t('modules.connection.resetPwd'),
    secondCtaFunction: () =>
      void openLogoutPage(tools.stores, () => {
        navigate(RootScreens.FORGOTTEN_PWD_NAVIGATOR, {
          displayOnboarding: true,
          isAccountCreation: false,
          tag: {
            categorieclic: 'Mdp_oublie',
            pageVariante: '[variante=Mdp_oublie]',
            parcours: 'Mot_de_passe_oublie',
            univers: 'Onboarding',
          },
          title: t('modules.accountForm.pwdForgottenHeader'),
        });
        sendClick(tools, 'Compte_bloque_je_change_mon_mdp', page);
      }),
    lockDate: true,
    sendTags: sendPage(tools, page),
  };
};

const prospect: Entry = (tools) => {
  const page = pageOf('Erreur_Prospect');
  return {
    ...textsOf('prospect'),
    ctaContent: t('modules.connection.error.prospect.primaryCta'),
    ctaFunction: openSite(tools, 'suiviCommandeRoot', page),
    secondCtaFunction: () =>
      void openLogoutPage(tools.stores, () => {
        sendClick(tools, 'Compte_prospect', page);
        goBack();
      }),
    lockDate: false,
    sendTags: sendPage(tools, page),
  };
};

const resigned: Entry = (tools) => {
  // The operator's site must not take the former customer for a signed-in one.
  void cookies.clear();
  return {
    ...textsOf('clientRescind'),
    ctaContent: t('common.accessToWebSite'),
    ctaFunction: openSite(tools, 'home'),
    lockDate: false,
    sendTags: sendPage(tools, pageOf('Erreur_compte_resilie')),
  };
};

const gatewayDown: Entry = (tools) => ({
  lockDate: false,
  navigationScreenName: RootScreens.CRITICAL_ERROR,
  sendTags: sendPage(tools, pageOf('Erreur_graphql_ko')),
});

const longestMessage = 150;

const anyOther: Entry = (tools, subcode) => {
  const { oauth2DataError: error } = tools.stores.authStore;
  const message = error.length > longestMessage ? `${error.slice(0, longestMessage - 3)}...` : error;
  const pageVariante = `[error-code=${subcode}][error-message=${message}]`;
  return {
    ...textsOf('default'),
    ctaContent: t('common.retry'),
    // Whose sign-in is kept need not sign in anew.
    ctaFunction: () => void (tools.retryConnection() || toInterstitial()),
    mayPass: true,
    sendTags: sendPage(tools, { ...pageOf('Erreur_EC_indisponible'), pageVariante }),
  };
};

/** Without a token that could be renewed, trying again changes nothing: the customer has to sign in. */
const noTokens: Entry = (tools, subcode) => ({
  ...anyOther(tools, subcode),
  ...(!tools.stores.authStore.refreshToken && {
    ...textsOf('ended'),
    ctaContent: t('modules.connection.buttonConnection'),
    ctaFunction: () => navigate(RootScreens.INTERSTITIAL_SCREEN, { hasToOpenInappBrowser: true }),
  }),
});

/** By why a sign-in failed. The codes that are no members of an enumeration are the sign-on server's own. */
const entries = new Map<string, Entry>([
  ['MOBILE_ERROR_NETWORK_OFF', networkOff],
  ['INVALID_CLIENT', invalidCredentials],
  ['INVALID_CUSTOMER_CREDENTIALS', invalidCredentials],
  ['UNAUTHORIZED_CLIENT', () => ({ title: "Votre compte n'est pas autorisé à accéder à l'application." })],
  ['LOCKED_LOGIN', locked],
  ['LOCKED_IDENTITY', locked],
  [ERROR_AUTH_TYPE.ERROR_USER_PROSPECT, prospect],
  [ERROR_AUTH_TYPE.ERROR_USER_RESIGNED, resigned],
  [ERROR_AUTH_TYPE.GRAPHQL_DOWN, gatewayDown],
  [ERROR_AUTH_TYPE.DECODED_TOKEN_NO_VALIDE, noTokens],
]);

/** Describes a failed sign-in by its subcode; "" and unknown ones have a description too. */
export const createConnectionErrorMapper =
  (tools: MapperTools) =>
  (subcode: string): ConnectionErrorInfo => ({
    isErrorScreen: true,
    secondCtaContent: t('modules.connection.backToHome'),
    secondCtaFunction: () => void openLogoutPage(tools.stores, toInterstitial),
    ...(entries.get(subcode) ?? anyOther)(tools, subcode),
  });
