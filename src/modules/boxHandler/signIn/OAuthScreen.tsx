/*
 * Pairs the app with the box through its button, within a countdown of two minutes. useButtonWait
 * runs the request for tokens with the temporary code from the store; a successful answer is held
 * in the component's state until the customer presses on. If the time runs out first, a warning
 * and a retry appear, and pairAgain fetches a new code. Only goOn writes the tokens to
 * boxLoginStore.
 */
import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useStores } from '@/core/stores';
import { Button, Icon, IconColor, IconName, IconSize, Text } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { useTracking1505, useTracking1663 } from '@/screenHelpers/tags/tagPlan';

import { getTokenOAuth, initOAuth } from '../api/buttonGrant';
import type { Tokens } from '../api/requestTokens';
import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { BoxScreen } from '../components/BoxScreen';
import { CenteredText, CenteredTitle, IconRow, Panel, Picture } from '../components/pieces';
import { useBoxParams } from '../navigation/useBoxParams';
import { boxConnectionMethod } from '../types';
import { Warning } from './PasswordFrame';
import { TimeLeft, useButtonWait } from './useButtonWait';
import { t } from './wording.fr';

/**
 * In seconds, as TimeLeft counts them: 120 is the two minutes the text on screen announces, so the
 * two must change together.
 */
const pairingTime = 120;

const ConnectToAdminHeader = observer(function ConnectToAdminHeader() {
  return (
    <>
      <Picture src={useStores().dataStore.boxFrontImageUrl} height={126} />
      <CenteredTitle level="THREE" testId="boxHandlerConnectToAdmin">
        {t('modules.boxHandler.connectToAdmin')}
      </CenteredTitle>
      <CenteredText level="TWO" testId="boxHandlerConnectToAdminDescription">
        {t('modules.boxHandler.connectToAdminDescription')}
      </CenteredText>
    </>
  );
});

/**
 * A component of its own so that the tracking hook runs only once the tokens are there; in
 * OAuthScreen it could not be called conditionally.
 */
function ConnectedToBoxContent() {
  useTracking1505(true);
  return (
    <>
      <Icon
        name={IconName.CHECK_CIRCLE}
        size={IconSize.LARGE}
        color={IconColor.SUCCESS}
        align="ALIGNED_CENTER"
      />
      <Text typo={['has-text-centered', 'has-text-weight-semibold']} testId="boxHandlerIsConnectedToBox">
        {t('modules.boxHandler.isConnectedToBox')}
      </Text>
    </>
  );
}

/** Pairing by the box's button. The tokens are stored only when the customer goes on. */
export function OAuthScreen() {
  const stores = useStores();
  const { boxLoginStore } = stores;
  const { isOnboarding } = useBoxParams();
  const [tokens, setTokens] = useState<Tokens>();
  // Undefined before any retry and after a successful one. While sent, the button shows it is
  // loading; failed changes the warning from CantFindBox to noResponse and lets the button be
  // pressed again.
  const [retry, setRetry] = useState<'sent' | 'failed'>();
  const { remaining, hasRunOut, restart } = useButtonWait(pairingTime, !!tokens, async () => {
    // The code is read from the store at each call, so a code replaced by pairAgain is used
    // without further wiring.
    const result = await getTokenOAuth(stores, boxLoginStore.temporaryCode);
    // An unsuccessful answer changes nothing here: the countdown and its text stay as they are.
    if (!result.success) return;
    boxLoginStore.update({ boxConnectionMethod: boxConnectionMethod.OAUTH2 });
    setTokens(result);
  });
  useTracking1663(hasRunOut);

  /** The box gives another code for another two minutes. */
  async function pairAgain() {
    setRetry('sent');
    const { success, temporaryCode } = await initOAuth(stores);
    setRetry(success ? undefined : 'failed');
    // Stored before the restart, so that the new countdown does not begin with the old code.
    // Without success the countdown stays run out and the retry remains on screen.
    if (temporaryCode) boxLoginStore.setTemporaryCode(temporaryCode);
    if (success) restart(pairingTime);
  }

  function goOn({ token, expirationDate, refreshToken }: Tokens) {
    // One action for both writes, so observers react after the token and the refresh token are
    // both in place and never see one without the other.
    runInAction(() => {
      boxLoginStore.setToken(token, expirationDate);
      boxLoginStore.setRefreshToken(refreshToken);
    });
    // Only the onboarding has a next step to open from here; otherwise storing the tokens is all
    // this does.
    if (isOnboarding) navigate(boxHandlerScreenList.WIFI_TUTO);
  }

  // Tokens win over the clock: once they have arrived, a countdown at its end brings neither the
  // warning nor the retry.
  const hasLapsed = hasRunOut && !tokens;
  return (
    <BoxScreen>
      <ConnectToAdminHeader />
      <Panel>
        {hasLapsed && (
          <Warning title={t(`modules.boxHandler.${retry === 'failed' ? 'noResponse' : 'CantFindBox'}`)} />
        )}
        {tokens ? (
          <ConnectedToBoxContent />
        ) : (
          <>
            <IconRow icon={IconName.WIFI}>
              <Text>{t('modules.boxHandler.wait2Minutes')}</Text>
            </IconRow>
            <TimeLeft seconds={remaining} />
          </>
        )}
      </Panel>
      {hasLapsed && (
        <Button variant="PRIMARY" loading={retry === 'sent'} onClick={() => void pairAgain()}>
          {t('common.retry')}
        </Button>
      )}
      {tokens && (
        <Button variant="PRIMARY" onClick={() => goOn(tokens)}>
          {t(isOnboarding ? 'common.continue' : 'modules.boxHandler.accessInterface')}
        </Button>
      )}
    </BoxScreen>
  );
}
