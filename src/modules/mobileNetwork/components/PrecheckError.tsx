/*
 * Turns the error of the check before a test into a warning with its remedy. Wi-Fi, a switched-off
 * mobile network and location each open a modal with a control in it, while a lack of consent
 * leads straight to the privacy settings. Any other error has a description but no link, and
 * `NONE` draws nothing.
 */
import { useState } from 'react';
import type { ReactNode } from 'react';

import { useStores } from '@/core/stores';
import { Alert, Button, Icon, IconName, Link, Modal, ModalBody, Switch, Text, View } from '@/design/app';
import { loadConsentService } from '@/modules/tagCommanderPrivacy';
import { settings } from '@/platform/settings';
import type { useGeolocPermission } from '@/screenHelpers/prompts/useGeolocPermission';

import { MobileNetworkErrorType } from '../rules';
import { t } from '../wording.fr';
import { layout } from './styles';

const texts = 'modules.mobileNetwork.home.errors';

/**
 * `Home` passes its own variant, in which `isPermissionGranted` also covers a grant just given.
 */
type Location = ReturnType<typeof useGeolocPermission>;

/** `name` is that of the error's texts. */
const AlertError = ({ name, onClick }: { name: string; onClick?: () => void }) => (
  <Alert
    status="WARNING"
    iconName={IconName.ALERT}
    title={t(`${texts}.title`)}
    description={
      <View style={layout.close}>
        <Text level="TWO">{t(`${texts}.${name}.description`)}</Text>
        {onClick && <Link onClick={onClick}>{t(`${texts}.${name}.link`)}</Link>}
      </View>
    }
  />
);

/** An error whose link opens a modal with the remedy. */
function ErrorWithModal({
  name,
  iconName,
  children,
}: {
  /**
   * The wording needs a `link` and a `modale` branch under this name, besides the `description`.
   */
  name: string;
  iconName: string;
  children: ReactNode;
}) {
  // `Home` uses the error as the key of `PrecheckError`, so a change of error mounts this anew and
  // closes an open modal.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <AlertError name={name} onClick={() => setOpen(true)} />
      <Modal active={isOpen} title={t(`${texts}.${name}.modale.title`)} onClose={() => setOpen(false)}>
        <ModalBody style={layout.apart}>
          <View style={layout.row}>
            <Icon name={iconName} size="medium" />
            <Text level="TWO" style={layout.rest}>
              {t(`${texts}.${name}.modale.description`)}
            </Text>
          </View>
          {children}
        </ModalBody>
      </Modal>
    </>
  );
}

/**
 * A blocked permission can be changed in the system's settings alone, hence the button. Otherwise
 * the switch asks for it: `checked` follows the permission and not the press, so a refusal leaves
 * it off. That request has no callback, so it doesn't open the location modal of `Home`.
 */
function LocationRemedy({ location }: { location: Location }) {
  if (location.isBlocked) {
    return <Button onClick={location.goToSetting}>{t(`${texts}.geoloc.modale.button`)}</Button>;
  }
  const label = t(`${texts}.geoloc.modale.switch`);
  return (
    <View style={layout.row}>
      <Text style={layout.rest}>{label}</Text>
      <Switch
        aria-label={label}
        checked={location.isPermissionGranted}
        onChange={() => void location.requestPermissions()}
      />
    </View>
  );
}

/**
 * The consent service is loaded on the press. A failure to load it or to open its screen rejects,
 * and `traced` reports either.
 */
async function openPrivacyCentre() {
  const { TagCoPrivacyModule } = await loadConsentService();
  await TagCoPrivacyModule.openPrivacyOnVendorScreen(false, t('modules.myAccount.settings.privateLife'));
}

/** Why no test can start, and the way to change that. */
export function PrecheckError({ error, location }: { error: MobileNetworkErrorType; location: Location }) {
  const { kaleon } = useStores();
  // Makes a press handler from an asynchronous action. Nobody awaits a handler, so a rejection is
  // caught and traced here instead of going unhandled.
  const traced = (open: () => Promise<void>) => () =>
    void open().catch((failure: unknown) => kaleon.traceError(failure, 'MobileNetwork: remedy'));

  switch (error) {
    case MobileNetworkErrorType.WIFI:
      return (
        <ErrorWithModal name="wifi" iconName={IconName.WIFI}>
          <Button onClick={traced(() => settings.openWifiPage())}>{t(`${texts}.wifi.modale.button`)}</Button>
        </ErrorWithModal>
      );
    case MobileNetworkErrorType.MOBILE_NETWORK_OFF:
      return (
        <ErrorWithModal name="mobileNetwork" iconName={IconName.NETWORK}>
          <Button onClick={traced(() => settings.openNetworkPage())}>
            {t(`${texts}.mobileNetwork.modale.button`)}
          </Button>
        </ErrorWithModal>
      );
    case MobileNetworkErrorType.GEOLOC:
      return (
        <ErrorWithModal name="geoloc" iconName={IconName.MARKER}>
          <LocationRemedy location={location} />
        </ErrorWithModal>
      );
    case MobileNetworkErrorType.NETWORK_SUBSCRIPTION:
      return <AlertError name="networkSubscription" onClick={traced(openPrivacyCentre)} />;
    // Without `onClick` the alert leaves its link out, so `default` needs no link text.
    case MobileNetworkErrorType.OTHER:
      return <AlertError name="default" />;
    case MobileNetworkErrorType.NONE:
      return null;
  }
}
