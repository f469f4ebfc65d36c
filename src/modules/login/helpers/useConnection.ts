import { useEffect, useState } from 'react';

import { useAppFlow } from '@/core/appFlow/useAppFlow';
import { useStores } from '@/core/stores';
import { TagCoType } from '@/core/tags/enums';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { useFocusEffect } from '@/screenHelpers/screen/useFocusEffect';
import { useTags } from '@/screenHelpers/tags/useTags';

import { t } from '../wording.fr';
import { goToPwdForgotten } from './goToPwdForgotten';
import { useBrowserSignIn } from './useBrowserSignIn';
import { useSitePage } from './useSitePage';

/** What links from outside ask of the interstitial; they hold these texts, so they never change. */
export enum NavigationPath {
  FORGOTTEN_PWD = 'forgottenPwd',
  FIND_ID = 'findId',
  CREATE_ACCOUNT = 'createAccount',
}

export interface InterstitialParams {
  /** A member of `NavigationPath`; any other text counts for nothing. */
  navigationPath?: string;
  /** The sign-in starts on arrival. A link, which can bring only texts, never starts it. */
  hasToOpenInappBrowser?: boolean;
}

const pageTag = {
  page: 'Acces_formulaire_connexion',
  pageCategorie: 'Formulaire',
  parcours: 'Connexion',
  univers: 'Accueil',
};

/** Everything that can be done on the interstitial to sign in. For observing screens. */
export function useConnection(params: InterstitialParams | undefined) {
  const { authStore, distantConfigStore } = useStores();
  const { isAuthent } = useAppFlow();
  const { sendTags } = useTags();
  const openPage = useSitePage();
  const [openModal, setOpenModal] = useState(false);

  const goTofindId = () => openPage({ title: t('modules.connection.findID'), uriKey: 'findId' });

  const { isLoading, isLogoutClosed, signIn } = useBrowserSignIn((exit) => {
    if (exit === 'findId') goTofindId();
    else goToPwdForgotten(exit === 'firstLogin');
  });

  const followRoute = useEffectEvent(({ navigationPath, hasToOpenInappBrowser }: InterstitialParams) => {
    if (navigationPath === NavigationPath.FORGOTTEN_PWD) goToPwdForgotten(false);
    else if (navigationPath === NavigationPath.FIND_ID) goTofindId();
    else if (navigationPath === NavigationPath.CREATE_ACCOUNT) goToPwdForgotten(true);
    else if (hasToOpenInappBrowser === true) void signIn();
  });
  useEffect(() => followRoute(params ?? {}), [params]);

  const { uniqueId } = distantConfigStore;
  useEffect(() => {
    if (!uniqueId) return;
    void distantConfigStore.fetchToggles();
    void sendTags(TagCoType.PAGE, pageTag);
  }, [uniqueId, distantConfigStore, sendTags]);

  const { refreshToken } = authStore;
  useFocusEffect(
    (isFocused) => {
      if (isFocused && isAuthent && refreshToken) setOpenModal(true);
    },
    [isAuthent, refreshToken],
  );

  return {
    onClickOpenInAppBrowserAuth: () => void signIn(),
    goToPwdForgotten,
    isInAppBrowserAuthLoading: isLoading,
    isLogoutClosed,
    openModal,
    setOpenModal,
  };
}
