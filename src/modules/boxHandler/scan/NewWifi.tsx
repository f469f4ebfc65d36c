import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useStores } from '@/core/stores';
import { Alert, Link, StatusState, Text, Title } from '@/design/app';
import { clipboard } from '@/platform/clipboard';
import { settings } from '@/platform/settings';
import { useIsThere } from '@/screenHelpers/screen/useIsThere';

import { Panel } from '../components/pieces';
import { Fact } from '../components/rows';
import { OnboardingTemplate } from '../setUp/OnboardingTemplate';
import type { NewAccess } from '../store/keptAccess';
import { WifiCode } from '../wifi/WifiCode';
import { arriveAtBox, joinBox } from './joinBox';
import { t } from './wording.fr';

const texts = 'modules.boxHandler.newWifi';

interface NewWifiProps {
  access: NewAccess;
  /** Leaves without joining. */
  onLater?: () => void;
}

/** A changed Wi-Fi has cost the phone its connection: names the new one, and leads onto it. */
export const NewWifi = observer(function NewWifi({ access, onLater }: NewWifiProps) {
  const stores = useStores();
  const [state, setState] = useState<'joining' | 'failed'>();
  const isThere = useIsThere();
  const [isCopied, setCopied] = useState(false);
  const outcome = access.isConfirmed ? 'saved' : 'unconfirmed';
  // An application can offer a key for WPA2 alone.
  const isJoinedByHand = access.protocol === 'WPA3';

  async function join() {
    setState('joining');
    const isJoined = await joinBox(stores, { ssid: access.ssid, pwd: access.password }, isThere);
    setState(isJoined ? undefined : 'failed');
    if (!isJoined) return;
    stores.wirelessStore.setNewAccess(undefined);
    arriveAtBox(stores);
  }

  const openSettings = () =>
    void settings.openWifiPage().catch((error: unknown) => stores.kaleon.traceError(error, 'NewWifi'));

  const copy = () =>
    void clipboard.write(access.password).then(
      () => setCopied(true),
      (error: unknown) => stores.kaleon.traceError(error, 'NewWifi'),
    );

  return (
    <OnboardingTemplate
      buttonFnText={t(isJoinedByHand ? 'modules.boxHandler.seePhoneParameter' : `${texts}.join`)}
      buttonNote={isJoinedByHand ? '' : t(`${texts}.hereAlone`)}
      buttonFn={isJoinedByHand ? openSettings : () => void join()}
      isButtonFnLoading={state === 'joining'}
      buttonConfigureLater={!!onLater}
      buttonConfigureLaterClick={onLater}
    >
      <Title level="TWO">{t(`${texts}.${outcome}.title`)}</Title>
      <Text>{t(`${texts}.${outcome}.description`)}</Text>
      <Alert
        display={state === 'failed'}
        status={StatusState.ERROR}
        title={t(`${texts}.failed.title`)}
        description={t(`${texts}.failed.description`)}
      />
      <Panel>
        <Fact label={t(`${texts}.name`)} value={access.ssid} />
        <Fact label={t(`${texts}.password`)} value={access.password} />
        <Link onClick={copy}>{t(isCopied ? 'modules.boxHandler.passwordCopied' : `${texts}.copy`)}</Link>
        <WifiCode access={access} />
        <Text typo="has-text-centered">{t(`${texts}.otherDevices`)}</Text>
      </Panel>
    </OnboardingTemplate>
  );
});
