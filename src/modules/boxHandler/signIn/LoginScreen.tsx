/*
 * Signs the customer in with the administration password and reports why an attempt failed. submit
 * sends the password through login and keeps an unsuccessful result in failure, which drives the
 * warning, the input's status and the delay on the button. A forgotten password leads to the gate.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { TimerButton } from '@/components/TimerButton';
import { useStores } from '@/core/stores';
import { TagCoType } from '@/core/tags/enums';
import { IconName, Input, Link } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { useTracking1506, useTracking1664 } from '@/screenHelpers/tags/tagPlan';
import { useTags } from '@/screenHelpers/tags/useTags';

import { login } from '../api/localSignIn';
import type { LoginResult } from '../api/localSignIn';
import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { useBoxParams } from '../navigation/useBoxParams';
import { boxConnectionMethod } from '../types';
import { PasswordFrame, Warning } from './PasswordFrame';
import { t } from './wording.fr';

const errorPage = {
  page: 'Erreur_mauvais_mot_de_passe_admin_',
  pageCategorie: 'Erreur',
  parcours: 'Connexion',
  univers: 'Offre',
};

/**
 * A refusal means the box answered and said no. A failure with neither flag is treated as no
 * response, so it neither marks the input nor sends the error tag.
 */
const isRefusal = (result?: LoginResult) => !!(result?.isWrongPassword || result?.tooManyRetry);

function Failure({ isWrongPassword, tooManyRetry }: LoginResult) {
  // Tested first, so when both flags are set the customer reads about the number of tries and not
  // about the password.
  if (tooManyRetry) return <Warning title={t('modules.boxHandler.tooManyTries')} />;
  if (isWrongPassword) return <Warning title={t('modules.boxHandler.wrongPassword')} />;
  return (
    <Warning
      title={t('modules.boxHandler.noResponse')}
      description={t('modules.boxHandler.noResponseDescription')}
    />
  );
}

/** The box's administration password. Outside the set-up a success needs no navigation: the routes change. */
export function LoginScreen() {
  const stores = useStores();
  const navigation = useNavigation();
  const { isOnboarding, parentScreen } = useBoxParams();
  const { sendTags } = useTags();
  const tagSuccess = useTracking1664();
  const [password, setPassword] = useState('');
  const [isBusy, setBusy] = useState(false);
  const [failure, setFailure] = useState<LoginResult>();
  useTracking1506(parentScreen);

  async function submit() {
    setBusy(true);
    // Before the response, which opens the home, whose tag names the method.
    stores.boxLoginStore.update({ boxConnectionMethod: boxConnectionMethod.ADMIN_PASSWORD });
    // The method recorded above stays in the store even if this attempt fails.
    const result = await login(stores, password);
    setBusy(false);
    // A success clears the earlier warning; a failure replaces it, together with its timeWait.
    setFailure(result.success ? undefined : result);
    // failure is still the value from the render that created this submit, untouched by the line
    // above. Two refusals in a row therefore send one tag; once failure has been cleared or was a
    // missing response, the next refusal is tagged again.
    if (isRefusal(result) && !isRefusal(failure)) void sendTags(TagCoType.PAGE, errorPage);
    if (!result.success) return;
    tagSuccess();
    // The focus is checked because the customer may have moved to another screen while the request
    // was running.
    if (isOnboarding && navigation.isFocused()) navigate(boxHandlerScreenList.ADMIN_SUCCESS_CONNECT);
  }

  // The button needs a non-empty password. Its wait comes from the last failure, 0 when there is
  // none, and onEnd removes the warning along with it.
  return (
    <PasswordFrame
      icon={IconName.BOX}
      title={t('modules.boxHandler.loginDescription')}
      titleId="loginDescription"
    >
      {failure && <Failure {...failure} />}
      <Input
        type="password"
        testId="pwdInput"
        autoCapitalize="none"
        autoCorrect={false}
        autoCompleteType="password"
        placeholder={t('modules.connection.pwdPlaceholder')}
        status={isRefusal(failure) ? 'danger' : 'default'}
        onChange={({ inputValue }) => setPassword(inputValue)}
      />
      <Link testId="pwdLink" onClick={() => navigate(boxHandlerScreenList.GATE)}>
        {t('modules.connection.pwdLink')}
      </Link>
      <TimerButton
        wording={t('common.validate')}
        disabled={!password}
        loading={isBusy}
        waitValue={failure?.timeWait ?? 0}
        buttonClicked={() => void submit()}
        onEnd={() => setFailure(undefined)}
      />
    </PasswordFrame>
  );
}
