/*
 * Lets the customer type a new name and key for a Wi-Fi network and has them saved. The screen
 * first reads the guests' or the main Wi-Fi, as the route says, and then mounts the form, which
 * takes its first values from the store. Validating opens a warning; after it the guests' network
 * or a unified Wi-Fi is saved directly, while separate bands bring up a second question, whether
 * to change all of them or just the edited one.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useStores } from '@/core/stores';
import { Alert, Button, Hero, Icon, IconName, IconSize, StatusState } from '@/design/app';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { pageMargin } from '@/design/helpers/spacing';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useTracking1499 } from '@/screenHelpers/tags/tagPlan';

import { getWifiGuestInfo } from '../api/guestWifi';
import { getWireless } from '../api/wireless';
import { BoxScreen } from '../components/BoxScreen';
import { CenteredTitle, Panel } from '../components/pieces';
import { ReadSwitch } from '../components/ReadSwitch';
import { useApiCall } from '../hooks/useApiCall';
import { WifiBand } from '../wifiBands';
import { CustomizeWifiInput, problemOf } from './CustomizeWifiInput';
import { ConfirmationModal, ProposeBandModal } from './questions';
import type { Access } from './saveWifi';
import { accessOf } from './sharing';
import { useWifiSave } from './useWifiSave';
import { t } from './wording.fr';

const picture = require('@/assets/kuboMDP/visuel.webp') as ImageSource;

/** Mounted once the Wi-Fi was read, so that it shows the box's own name and key until others are typed. */
const WifiForm = observer(function WifiForm() {
  const { bands, newConfigUnified, wifiGuestData, wifiUnified: isBoxUnified } = useStores().wirelessStore;
  const params = useRouteParams<'CustomizeWifiScreen'>();
  // The route's answer wins; the store's counts only where the route gives none.
  const { isWifiGuestOpen, selectedWifiInfo, wifiUnified = isBoxUnified } = params ?? {};
  const allBands = bands.map(({ band }) => band);

  // The route's band is looked up in the store again, so the form starts from the name and key
  // held there; an unknown band falls back to the first.
  const edited = bands.find(({ band }) => band === selectedWifiInfo?.band) ?? bands[0];
  const editedBand = edited?.band ?? WifiBand.BAND_2_4;
  // Holds only the fields that were changed, apart from the box's own: the save receives just
  // these.
  const [typed, setTyped] = useState<Partial<Access>>({});
  const form = { ...(isWifiGuestOpen ? accessOf(wifiGuestData) : (edited ?? accessOf({}))), ...typed };
  const [dialog, setDialog] = useState<'warning' | 'proposal'>();
  const { saveBands, saveGuests, ...sending } = useWifiSave();
  const problem = problemOf(form);

  // Checked apart from `problem`, since a name that fits alone can be too long once the suffixes
  // for all bands are counted. It bears only on the proposal to change them all.
  const problemOfAll = problemOf(form, allBands, true);

  function changeCurrentBand() {
    setDialog(undefined);
    // Reaches all bands only if the Wi-Fi is unified and `newConfigUnified` is set. As the answer
    // no to the proposal it means the edited band alone, because that dialog opens only for a
    // Wi-Fi that isn't unified.
    saveBands({ from: editedBand, typed, bands: wifiUnified && newConfigUnified ? allBands : [editedBand] });
  }

  function changeAllBands() {
    setDialog(undefined);
    saveBands({ from: editedBand, typed, bands: allBands, withSuffix: true });
  }

  function confirmCustomizeWifi() {
    // The guests come first, because `wifiUnified` describes the main network and would otherwise
    // decide for them.
    if (isWifiGuestOpen) saveGuests(typed);
    else if (wifiUnified) changeCurrentBand();
    else setDialog('proposal');
  }

  return (
    <>
      <Alert status={StatusState.INFO} title={t('modules.boxHandler.customWifiNotification')} />
      <CustomizeWifiInput
        access={form}
        onType={(change) => setTyped({ ...typed, ...change })}
        isBusy={sending.isBusy}
        problem={problem}
        hasFailed={sending.hasFailed}
        isUnanswered={sending.isUnanswered}
        isPartial={sending.isPartial}
      />
      <Button
        variant="PRIMARY"
        disabled={!!problem}
        loading={sending.isBusy}
        onClick={() => setDialog('warning')}
      >
        {t('common.validate')}
      </Button>
      <ConfirmationModal
        openModal={dialog === 'warning'}
        onValidate={confirmCustomizeWifi}
        onCancel={() => setDialog(undefined)}
      />
      <ProposeBandModal
        openModal={dialog === 'proposal'}
        wifiInfo={bands.find(({ band }) => band !== editedBand)}
        problem={problemOfAll}
        // Whoever wants them all has to shorten the name first.
        onClose={problemOfAll ? () => setDialog(undefined) : undefined}
        onValidate={changeAllBands}
        onCancel={changeCurrentBand}
      />
    </>
  );
});

/** Changes the name and the key of one band, of all of them, or of the guests' network. */
export const CustomizeWifiScreen = observer(function CustomizeWifiScreen() {
  const { isWifiGuestOpen } = useRouteParams<'CustomizeWifiScreen'>() ?? {};
  const call = useApiCall(isWifiGuestOpen ? getWifiGuestInfo : getWireless);
  useTracking1499(useStores().wirelessStore.wifiUnified);

  const card = (
    <View style={styles.card}>
      <Panel>
        <Icon name={IconName.WIFI_COGS} size={IconSize.LARGE} align="ALIGNED_CENTER" />
        <CenteredTitle level="TWO">{t('modules.boxHandler.customWifiTitle')}</CenteredTitle>
        <ReadSwitch call={call} skeleton={<SkeletonBoxes heights={[76, 54, 54, 52]} />}>
          <WifiForm />
        </ReadSwitch>
      </Panel>
    </View>
  );
  // The screen has no padding, so that the picture can reach its edges; the card brings the page
  // margin itself.
  return (
    <BoxScreen padded={false}>
      <Hero backgroundSrc={picture} backgroundHeight={160} overlap={[card]} />
    </BoxScreen>
  );
});

const styles = StyleSheet.create({ card: { padding: pageMargin } });
