import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useStores } from '@/core/stores';
import { Button, Icon, IconName, IconSize, Modal, ModalBody, ModalFooter, SpacerSize } from '@/design/app';
import { goBack } from '@/navigation/navigate';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';
import { settings } from '@/platform/settings';
import { useAppState } from '@/screenHelpers/session/useAppState';

import { CenteredText, CenteredTitle } from '../components/pieces';
import { useBoxParams } from '../navigation/useBoxParams';
import { leaveSetUp } from '../setUp/leaveSetUp';
import { t } from './wording.fr';

const texts = 'modules.boxHandler.permissionHandler';

async function askForCamera(): Promise<PermissionStatus> {
  const status = await permissions.status('camera');
  return status === 'denied' ? permissions.request('camera') : status;
}

/** Shows its children once the camera is allowed, and until then asks for it. */
export function PermissionHandler({ children }: { children: ReactNode }) {
  const { kaleon } = useStores();
  const { isOnboarding } = useBoxParams();
  const navigation = useNavigation();
  const [status, setStatus] = useState<PermissionStatus>();
  const trace = (error: unknown) => kaleon.traceError(error, 'PermissionHandler');

  useEffect(() => void askForCamera().then(setStatus), []);
  useAppState((isForeground) => {
    if (isForeground) permissions.status('camera').then((now) => now === 'granted' && setStatus(now), trace);
  });

  const isBlocked = status === 'blocked';
  const allow = () => (isBlocked ? settings.openApplicationPage() : askForCamera().then(setStatus));

  function giveUp() {
    setStatus(undefined);
    if (isOnboarding) leaveSetUp();
    else if (navigation.getState()?.index) navigation.dispatch(StackActions.popToTop());
    else goBack();
  }

  if (status === 'granted') return children;
  return (
    <View style={styles.dark}>
      <Modal bottom hideCloseButton swipable={false} active={!!status} onClose={giveUp}>
        <ModalBody style={styles.body}>
          <Icon name={IconName.INFOS_CIRCLE} size={IconSize.LARGE} align="ALIGNED_CENTER" />
          <CenteredTitle level="THREE" testId="permissionHandlerTitle">
            {t(`${texts}.title`)}
          </CenteredTitle>
          <CenteredText level="TWO" testId="permissionHandlerDescription">
            {t(`${texts}.description`)}
          </CenteredText>
        </ModalBody>
        <ModalFooter>
          <Button
            variant="PRIMARY"
            testId="permissionHandlerAccesSettings"
            onClick={() => void allow().catch(trace)}
          >
            {t(isBlocked ? `${texts}.accesSettings` : 'common.retry')}
          </Button>
          <Button variant="SECONDARY" testId="permissionHandlerBack" onClick={giveUp}>
            {t(isOnboarding ? 'onBoardingFooterButton' : 'common.back')}
          </Button>
        </ModalFooter>
      </Modal>
    </View>
  );
}

const styles = StyleSheet.create({
  dark: { flex: 1, backgroundColor: '#000' },
  body: { gap: SpacerSize.THREE },
});
