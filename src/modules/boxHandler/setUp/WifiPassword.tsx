import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { useStores } from '@/core/stores';
import { Alert, Checkbox, Link, StatusState, Text, Title } from '@/design/app';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { useLocalizedValue } from '@/screenHelpers/config/useLocalizedValue';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { getWireless } from '../api/wireless';
import { Picture } from '../components/pieces';
import { useApiCall } from '../hooks/useApiCall';
import { useGetData } from '../hooks/useGetData';
import { setUpPage } from '../tagPages';
import { BandsInfoModal } from '../wifi/BandsInfoModal';
import { CustomizeWifiInput } from '../wifi/CustomizeWifiInput';
import { WifiBand } from '../wifiBands';
import { OnboardingTemplate } from './OnboardingTemplate';
import { t } from './wording.fr';

const picture = require('@/assets/heroOnboarding/customPassword.webp') as ImageSource;
const texts = 'onboardingFix.customPassword';

function BandChoice({ bands }: { bands: WifiBand[] }) {
  const [isExplaining, setExplaining] = useState(false);
  return (
    <>
      <Title level="FIVE">{t(`${texts}.subtitle`)}</Title>
      {bands.map((band) => (
        <Checkbox key={band} label={band} checked={band === WifiBand.BAND_2_4} />
      ))}
      <Link onClick={() => setExplaining(true)}>{t(`${texts}.link`)}</Link>
      <BandsInfoModal isOpen={isExplaining} onClose={() => setExplaining(false)} bands={bands} />
    </>
  );
}

/** Mounted once the Wi-Fi was read, so that it starts from the box's own name and key. */
const WifiForm = observer(function WifiForm() {
  const { bands, wifiUnified } = useStores().wirelessStore;
  const { localizedValue } = useLocalizedValue();
  const [form, setForm] = useState({ ssid: bands[0]?.ssid ?? '', password: bands[0]?.password ?? '' });
  return (
    <>
      <CustomizeWifiInput state={form} setState={setForm} />
      {!wifiUnified && <BandChoice bands={bands.map(({ band }) => band)} />}
      <Alert
        status={StatusState.INFO}
        title={t(`${texts}.alert.title`)}
        description={t(`${texts}.alert.content`)}
      />
      <Checkbox name="acceptConditions" label={localizedValue(`${texts}.check.content`)} />
    </>
  );
});

/** The step about the Wi-Fi's name and key. It has no main button, and saves nothing. */
export function WifiPassword() {
  const { isLoading, hasFailed, retry } = useApiCall(getWireless);
  useGetData();
  usePageTag(setUpPage('Mdp_wifi'), 'mount');
  return (
    <OnboardingTemplate buttonConfigureLater>
      <Picture src={picture} />
      <Title level="TWO">{t(`${texts}.title`)}</Title>
      <Text>{t(`${texts}.description`)}</Text>
      <LoadSwitch
        {...{ isLoading, hasFailed }}
        isEmpty={isLoading || hasFailed}
        errorTitle={t(`${texts}.loadError`)}
        skeleton={<Text skeleton>{t(`${texts}.description`)}</Text>}
        onRetry={retry}
      >
        <WifiForm />
      </LoadSwitch>
    </OnboardingTemplate>
  );
}
