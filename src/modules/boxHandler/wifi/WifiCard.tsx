import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useStores } from '@/core/stores';
import { Alert, Button, IconName, StatusState, Text, Title } from '@/design/app';

import { Panel } from '../components/pieces';
import { ReadSwitch } from '../components/ReadSwitch';
import { Strong } from '../components/rows';
import { useRereadAfterWebPage } from '../hooks/useApiCall';
import type { ApiCall } from '../hooks/useApiCall';
import { useGetData } from '../hooks/useGetData';
import { useBoxParams } from '../navigation/useBoxParams';
import { isBoxExpected } from '../reach';
import type { WifiAccess } from './sharing';
import { t } from './wording.fr';

/** In the set-up, no home has read the box's state yet. */
function BoxDataLoader() {
  useGetData();
  return null;
}

interface WifiCardProps {
  title: string;
  call: ApiCall;
  /** The stores hold what the card shows; by default, once the call has succeeded. */
  isKnown?: boolean;
  children: ReactNode;
  /** Stands below the network, whether that is known or not. */
  footer?: ReactNode;
}

/** The frame of the cards of the main network and of the guests'. */
export const WifiCard = observer(function WifiCard({
  title,
  call,
  isKnown,
  children,
  footer,
}: WifiCardProps) {
  const isReachable = isBoxExpected(useStores());
  const { isOnboarding } = useBoxParams();
  useRereadAfterWebPage(call);
  return (
    <>
      {isOnboarding && <BoxDataLoader />}
      <Title level="FOUR" testId="MyWifi">
        {title}
      </Title>
      {isReachable ? (
        <Panel>
          <ReadSwitch
            call={call}
            isKnown={isKnown || call.wasRead}
            skeleton={<Credentials nameLabel={title} skeleton />}
          >
            {children}
          </ReadSwitch>
          {footer}
        </Panel>
      ) : (
        <Alert
          status={StatusState.INFO}
          iconName={IconName.EXCLAMATION_CIRCLE}
          title={t('modules.boxHandler.notConnectedToBox')}
        />
      )}
    </>
  );
});

interface CredentialsProps {
  nameLabel: string;
  access?: WifiAccess;
  skeleton?: boolean;
}

export function Credentials({ nameLabel, access, skeleton }: CredentialsProps) {
  const keyLabel = t('modules.boxHandler.customizeWifiLabel');
  return (
    <>
      <View>
        <Strong skeleton={skeleton} testId="wifiTitleLabel">
          {nameLabel}
        </Strong>
        <Text skeleton={skeleton} testId="ssid">
          {skeleton ? nameLabel : access?.ssid}
        </Text>
      </View>
      <View>
        <Strong skeleton={skeleton} testId="customizeWifiLabel">
          {keyLabel}
        </Strong>
        <Text skeleton={skeleton} testId="password">
          {skeleton ? keyLabel : access?.password}
        </Text>
      </View>
    </>
  );
}

interface WifiButtonsProps {
  shareLabel: string;
  onChange: () => void;
  onShare: () => void;
}

export const WifiButtons = ({ shareLabel, onChange, onShare }: WifiButtonsProps) => (
  <>
    <Button variant="PRIMARY" testId="customizeWifiButton" onClick={onChange}>
      {t('modules.boxHandler.changePassword')}
    </Button>
    <Button variant="SECONDARY" iconName={IconName.LINK} onClick={onShare}>
      {shareLabel}
    </Button>
  </>
);
