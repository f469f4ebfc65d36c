/*
 * Decides whether a network test can start, from the network's state, the location permission and
 * the privacy consent. `useLocation` asks for the permission and `useSetUp` prepares the
 * measurement once permission and consent are both there. `precheck` turns the three facts into an
 * error for `PrecheckError` and a page for the tag, and the button opens up when that error is
 * `NONE`.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { GeolocModalSettings } from '@/components/geolocation/GeolocModalSettings';
import { nuvixPrivacyConsentmentKey } from '@/core/services/sdk/consentIds';
import { setupNuvix } from '@/core/services/sdk/setupNuvix';
import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { Box, BoxContent, Button, Icon, IconName, Modal, ModalBody, Text, Title, View } from '@/design/app';
import { useGeolocPermission } from '@/screenHelpers/prompts/useGeolocPermission';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { MobileNetworkErrorType, networkPage, precheck } from '../rules';
import { useNetworkState } from '../useNetworkState';
import { t } from '../wording.fr';
import { NetworkIcon } from './NetworkIcon';
import { PrecheckError } from './PrecheckError';
import { layout } from './styles';

const texts = 'modules.mobileNetwork.home';

/** In milliseconds. */
const promptDelay = 500;
/**
 * In milliseconds too. It runs from the latest change of network, not from the first.
 */
const setUpTime = 3000;

/** The permission, which the system is asked for once the screen stands. `onRefused` follows that request alone. */
function useLocation(onRefused: () => void) {
  const location = useGeolocPermission();
  // A grant from the request counts at once, even where `isPermissionGranted` is still false.
  const isGranted = location.isPermissionGranted || location.requestPermissionsResult === 'granted';
  // Reads the permission as it is when the timer fires, not as it was when the effect ran. A
  // blocked permission is not asked for, so `onRefused` isn't called then either.
  const prompt = useEffectEvent(() => {
    if (!location.isBlocked)
      void location.requestPermissions((result) => result !== 'granted' && onRefused());
  });

  // Nothing is asked before `isUpdateStatus` is true. Leaving the screen within the half second
  // cancels the request.
  useEffect(() => {
    if (!location.isUpdateStatus) return undefined;
    const timer = setTimeout(() => prompt(), promptDelay);
    return () => clearTimeout(timer);
  }, [location.isUpdateStatus]);

  // The override must come after the spread, or the hook's own value would win.
  return { ...location, isPermissionGranted: isGranted };
}

/** Sets the measurement up, anew on each network, and gives that network time to settle. True meanwhile. */
function useSetUp(isAllowed: boolean, connection: string): boolean {
  const { kaleon } = useStores();
  // The connection whose settling time has passed, not a plain yes or no.
  const [readyOn, setReadyOn] = useState<string>();

  // Each change of connection clears the running timer: a phone that changes network after 2
  // seconds is ready 5 seconds after the start.
  useEffect(() => {
    if (!isAllowed) return undefined;
    void setupNuvix(true, kaleon.graphInstanceLogger);
    const timer = setTimeout(() => setReadyOn(connection), setUpTime);
    return () => clearTimeout(timer);
  }, [connection, isAllowed, kaleon]);

  // Comparing the two makes this true in the very render that brings a new connection, with no
  // state to reset. Without permission or consent it is false, so the button is disabled but
  // doesn't seem to load.
  return isAllowed && readyOn !== connection;
}

function HomeModal({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  // The pieces are joined without spaces between them, so the wording itself has to carry those.
  const plain = (name: string) => t(`${texts}.modal.description_${name}`);
  const bold = (name: string) => <Text typo="has-text-weight-semibold">{plain(name)}</Text>;
  return (
    <Modal active={isOpen} title={t(`${texts}.modal.title`)} onClose={onClose}>
      <ModalBody style={layout.apart}>
        <Text>
          {plain('one_one')}
          {bold('one_two')}
          {plain('one_three')}
        </Text>
        <Text>
          {bold('two_one')}
          {plain('two_two')}
          {bold('two_three')}
          {plain('two_four')}
        </Text>
      </ModalBody>
    </Modal>
  );
}

/** Starts a test, or says what keeps it from starting. */
export const Home = observer(function Home({ goToNextScreen }: { goToNextScreen: () => void }) {
  const hasConsent = useStores().tagCoPrivacyStore.getConsentmentForID(nuvixPrivacyConsentmentKey);
  // One state for both modals, so they can't be open together.
  const [modal, setModal] = useState<'information' | 'location'>();
  const close = () => setModal(undefined);
  const location = useLocation(() => setModal('location'));
  const state = useNetworkState();
  const { isPermissionGranted, isUpdateStatus } = location;
  // A string compares by value, so the effects that depend on it run again when the type or the
  // generation really changes, not on each new state object.
  const connection = `${state?.type} ${state?.cellularGeneration}`;
  const loading = useSetUp(isPermissionGranted && hasConsent, connection);
  // Undefined until both the network and the permission's status are known. No error shows
  // meanwhile, yet the button stays disabled, since undefined is not `NONE`.
  const check = state && isUpdateStatus ? precheck(state.type, isPermissionGranted, hasConsent) : undefined;
  usePageTag(check && networkPage(check.page, 'Erreur'), 'focus', [
    connection,
    isPermissionGranted,
    hasConsent,
  ]);

  return (
    <Box shadowless>
      <BoxContent style={layout.apart}>
        <View style={layout.row}>
          <Title level="FIVE" style={layout.rest}>
            {t(`${texts}.subTitle`)}
          </Title>
          <Icon
            name={IconName.INFOS_CIRCLE}
            color="MAIN"
            accessibilityLabel={t(`${texts}.modal.title`)}
            onClick={() => setModal('information')}
          />
        </View>
        <NetworkIcon />
        {check && <PrecheckError key={check.error} error={check.error} location={location} />}
        <Button
          variant="PRIMARY"
          disabled={check?.error !== MobileNetworkErrorType.NONE}
          loading={loading}
          onClick={goToNextScreen}
        >
          {t(`${texts}.runTest`)}
        </Button>
      </BoxContent>
      <HomeModal isOpen={modal === 'information'} onClose={close} />
      <Modal
        active={modal === 'location'}
        title={t('modules.myAccount.favoriteShop.geolocModal.errorTitle')}
        onClose={close}
      >
        <ModalBody>
          <GeolocModalSettings showTitle={false} onClose={close} />
        </ModalBody>
      </Modal>
    </Box>
  );
});
