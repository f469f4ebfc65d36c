import { useEffect, useState } from 'react';

import { ActionClic } from '@/core/tags/enums';
import { COMMANDE_GESTION_IDENTITE, genericError, useIdentityOrder } from '@/modules/uniqueID';
import { navigate } from '@/navigation/navigate';
import { ForgottenPwdScreens } from '@/navigation/routeNames';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useUserData } from '@/screenHelpers/identity/useUserData';
import { useIsThere } from '@/screenHelpers/screen/useIsThere';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

/** A code is spent, so the way back leads past its screen. */
export const backToIdentification = () => navigate(ForgottenPwdScreens.IDENTIFICATION);

/** Sends a form's page tag. Returns its page, and what tags an error that the customer is shown. */
export function useFormTags(name: string) {
  const { tag } = useRouteParams<'Identification'>() ?? {};
  const page = { ...tag, page: name };
  const tagClick = useClickTag(page);
  usePageTag(page, 'mount');
  const tagError = (nomclic: string) =>
    tagClick({ actionclic: ActionClic.IMPRESSION, categorieclic: tag?.parcours ?? '', nomclic });
  return { page, tagError };
}

/** Sets the credentials of whoever typed the code, under that code's token. */
export function useVerifiedOrder() {
  const { accessToken, otp = '', typeAction = '' } = useRouteParams<'NewPwd'>() ?? {};
  const { page, tagError } = useFormTags('Choix_nouveau_mdp');
  const send = useIdentityOrder();
  const isThere = useIsThere();
  const [attempt, setAttempt] = useState(0);
  const user = useUserData(accessToken, attempt);
  const findPerson = () => setAttempt((before) => before + 1);

  /** Ends as `useIdentityOrder` does. */
  async function submit(credentials: { login: string; password: string; numero: string }) {
    if (!user) findPerson();
    const failure = user
      ? await send({
          query: COMMANDE_GESTION_IDENTITE,
          context: { accessToken },
          variables: { context: typeAction, idIdentite: user.idIdentite, otp, ...credentials },
        })
      : genericError();
    if (failure) tagError('Cas_erreur_saisie_nouveau_mdp');
    return failure;
  }

  return { page, idPersonne: user?.idPersonne, findPerson, submit, isThere };
}

const wait = 60;

/** The seconds until another code may be asked for. They go by the clock: timers stop while a message is read. */
export function useTimer() {
  const [start, setStart] = useState(() => Date.now());
  const [timer, setTimer] = useState(wait);

  useEffect(() => {
    const interval = setInterval(() => {
      const remaining = Math.max(0, wait - Math.round((Date.now() - start) / 1000));
      setTimer(remaining);
      if (remaining === 0) clearInterval(interval);
    }, 1000);
    return () => clearInterval(interval);
  }, [start]);

  function restart() {
    setStart(Date.now());
    setTimer(wait);
  }

  return { timer, restart };
}
