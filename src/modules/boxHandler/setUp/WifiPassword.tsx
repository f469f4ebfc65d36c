/*
 * Lets the customer change the name and key of the box's Wi-Fi and sends the change to the box.
 * The values shown are the store's with the typed ones laid over them, and the bands to write
 * depend on whether the box's Wi-Fi is unified. From these come the suffix rule and the problem
 * that blocks the button. Saving goes through useBoxWrite, whose outcome either opens the success
 * screen or feeds the messages around the inputs.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useStores } from '@/core/stores';
import { Alert, Checkbox, Link, StatusState, Text, Title } from '@/design/app';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { navigate } from '@/navigation/navigate';
import { useLocalizedValue } from '@/screenHelpers/config/useLocalizedValue';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { getWireless } from '../api/wireless';
import { boxHandlerScreenList } from '../boxHandlerScreenList';
import { Picture } from '../components/pieces';
import { ReadSwitch } from '../components/ReadSwitch';
import { useApiCall } from '../hooks/useApiCall';
import { useBoxWrite } from '../hooks/useBoxWrite';
import { useGetData } from '../hooks/useGetData';
import { setUpPage } from '../tagPages';
import { BandsInfoModal } from '../wifi/BandsInfoModal';
import { CustomizeWifiInput, problemOf } from '../wifi/CustomizeWifiInput';
import { saveWifi } from '../wifi/saveWifi';
import type { Access } from '../wifi/saveWifi';
import { WifiBand } from '../wifiBands';
import { OnboardingTemplate } from './OnboardingTemplate';
import { t } from './wording.fr';

const picture = require('@/assets/heroOnboarding/customPassword.webp') as ImageSource;
const texts = 'onboardingFix.customPassword';

interface BandChoiceProps {
  bands: WifiBand[];
  chosen: WifiBand[];
  onChoose: (chosen: WifiBand[]) => void;
}

function BandChoice({ bands, chosen, onChoose }: BandChoiceProps) {
  const [isExplaining, setExplaining] = useState(false);
  // Flips one band and keeps the order of bands, whatever the order of the clicks. With bands A
  // and B and only A chosen, toggling B keeps A (true differs from false) and adds B (false
  // differs from true); toggling A instead leaves an empty list.
  const toggle = (toggled: WifiBand) =>
    onChoose(bands.filter((band) => chosen.includes(band) !== (band === toggled)));
  return (
    <>
      <Title level="FIVE">{t(`${texts}.subtitle`)}</Title>
      {bands.map((band) => (
        <Checkbox key={band} label={band} checked={chosen.includes(band)} onChange={() => toggle(band)} />
      ))}
      <Link onClick={() => setExplaining(true)}>{t(`${texts}.link`)}</Link>
      <BandsInfoModal isOpen={isExplaining} onClose={() => setExplaining(false)} bands={bands} />
    </>
  );
}

/** The last step: the Wi-Fi's name and key. It starts from the box's own. */
export const WifiPassword = observer(function WifiPassword() {
  const stores = useStores();
  const { bands, newConfigUnified, wifiUnified } = stores.wirelessStore;
  const { localizedValue } = useLocalizedValue();
  const call = useApiCall(getWireless);
  // Holds just the fields the customer has touched, so an untouched field goes on following the
  // store, and saveWifi can tell the two apart.
  const [typed, setTyped] = useState<Partial<Access>>({});
  // Used only while the Wi-Fi is not unified; otherwise the bands are derived below and this
  // choice is ignored.
  const [chosen, setChosen] = useState([WifiBand.BAND_2_4]);
  const [isAccepted, setAccepted] = useState(false);
  const { send, isBusy, hasFailed, isPartial, isUnanswered } = useBoxWrite('wifi');
  useGetData();
  usePageTag(setUpPage('Mdp_wifi'), 'mount');

  // Later spreads win: typed values over the first band's, and those over the empty strings. With
  // no bands read yet, spreading undefined adds nothing and the inputs still get strings.
  const access = { ssid: '', password: '', ...bands[0], ...typed };
  const allBands = bands.map(({ band }) => band);
  // With bands A and B, newConfigUnified gives both, and otherwise A alone. An empty list stays
  // empty either way.
  const unified = newConfigUnified ? allBands : allBands.slice(0, 1);
  const changed = wifiUnified ? unified : chosen;

  // Needed only when several separate bands are written at once: two chosen bands give true, a
  // single one or a unified Wi-Fi gives false. The same value goes to problemOf and saveWifi, so
  // the check matches what is sent.
  const withSuffix = !wifiUnified && changed.length > 1;
  const problem = problemOf(access, changed, withSuffix);

  async function save() {
    const from = bands[0]?.band ?? WifiBand.BAND_2_4;
    const end = await send(() => saveWifi(stores, { from, typed, bands: changed, withSuffix }));
    // Any other outcome keeps the customer here, with the typed values intact and the flags of
    // useBoxWrite shown by the inputs.
    if (end === 'accepted') navigate(boxHandlerScreenList.WIFI_PASSWORD_CHANGE_SUCCESS);
  }

  // Until the box's Wi-Fi has been read there is no buttonFn, so the template shows only the
  // button to postpone. After that, saving also needs the accepted warning, no problem and at
  // least one band.
  return (
    <OnboardingTemplate
      buttonFnText={t('onboardingFix.adminInterface.noPwd.buttonFn')}
      buttonFn={call.wasRead ? () => void save() : undefined}
      isButtonFnDisabled={!isAccepted || !!problem || changed.length === 0}
      isButtonFnLoading={isBusy}
      buttonConfigureLater
    >
      <Picture src={picture} />
      <Title level="TWO">{t(`${texts}.title`)}</Title>
      <Text>{t(`${texts}.description`)}</Text>
      <ReadSwitch call={call} skeleton={<Text skeleton>{t(`${texts}.description`)}</Text>}>
        <CustomizeWifiInput
          access={access}
          onType={(change) => setTyped({ ...typed, ...change })}
          isBusy={isBusy}
          problem={problem}
          hasFailed={hasFailed}
          isUnanswered={isUnanswered}
          isPartial={isPartial}
        />
        {!wifiUnified && <BandChoice bands={allBands} chosen={chosen} onChoose={setChosen} />}
        <Alert
          status={StatusState.INFO}
          title={t(`${texts}.alert.title`)}
          description={t(`${texts}.alert.content`)}
        />
        <Checkbox
          name="acceptConditions"
          label={localizedValue(`${texts}.check.content`)}
          checked={isAccepted}
          onChange={() => setAccepted(!isAccepted)}
        />
      </ReadSwitch>
    </OnboardingTemplate>
  );
});
