import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { useStores } from '@/core/stores';
import { Box, BoxContent, Icon, IconName, IconSize, SpacerSize, Tag, Text, Title } from '@/design/app';

import { useBoxEntries } from '../cockpit/useBoxEntries';
import { CARD_TYPE, useBoxHandlerHeaderInfo } from './useBoxHandlerHeaderInfo';
import type { CardInfos } from './useBoxHandlerHeaderInfo';
import { t } from './wording.fr';

const texts = 'modules.boxHandler.newScreen';

interface BoxHandlerCardProps {
  title: string;
  iconName: string;
  connected: boolean;
  getCardInfos: (connected: boolean) => CardInfos;
  onClick?: () => void;
}

function BoxHandlerCard({ title, iconName, connected, getCardInfos, onClick }: BoxHandlerCardProps) {
  const infos = getCardInfos(connected);
  return (
    <View style={styles.half}>
      <Box fullheight chevron="corner" onClick={onClick}>
        <BoxContent style={styles.card}>
          <Icon name={iconName} color={infos.iconColor} size={IconSize.SMALL} />
          {!infos.hideTag && (
            <Tag small iconName={infos.iconName} label={infos.tagTitle} variant={infos.tagVariant} />
          )}
          <Text level="ONE" typo="has-text-weight-semibold">
            {title}
          </Text>
        </BoxContent>
      </Box>
    </View>
  );
}

interface ConnectedDevicesListProps {
  /** Nothing as long as the box hasn't told. */
  connectedDevicesLength: number | undefined;
  isLoading: boolean;
  /** It has half of a row, and breaks its text. */
  spacer: boolean;
  onClick: () => void;
}

function ConnectedDevicesList({
  connectedDevicesLength: count,
  isLoading,
  spacer,
  onClick,
}: ConnectedDevicesListProps) {
  const lines = spacer ? ['titleSplit1', 'titleSplit2'] : ['title'];
  return (
    <View style={spacer && styles.half}>
      <Box fullheight={spacer} chevron={spacer ? 'corner' : true} onClick={() => onClick()}>
        <BoxContent style={spacer ? styles.card : styles.count}>
          <Title level="TWO" skeleton={isLoading && count === undefined}>
            {String(count ?? '–')}
          </Title>
          <Text level="ONE" typo="has-text-weight-semibold">
            {lines.map((line) => t(`${texts}.connectedDevices.${line}`)).join('\n')}
          </Text>
        </BoxContent>
      </Box>
    </View>
  );
}

/** The box, its TV box if it has one, and how many devices are connected. */
export const BoxCards = observer(function BoxCards({ hasFailed }: { hasFailed: boolean }) {
  const { areHostsKnown, isSTBActive } = useStores().dataStore;
  const info = useBoxHandlerHeaderInfo();
  const { sendTagAndGoToWebview } = useBoxEntries();

  const devices = (
    <ConnectedDevicesList
      connectedDevicesLength={areHostsKnown ? info.connectedDevicesLength : undefined}
      isLoading={!hasFailed}
      spacer={!info.hasDecodeurTv}
      onClick={() =>
        void sendTagAndGoToWebview('veskDevicesWebview', t('modules.boxHandler.equipments.title'))
      }
    />
  );
  return (
    <>
      <View style={styles.row}>
        <BoxHandlerCard
          title={t(`${texts}.card.box`)}
          iconName={IconName.WIFI}
          connected={info.isConnectedToBox}
          getCardInfos={info.getBoxCardInfos}
        />
        {info.hasDecodeurTv ? (
          <BoxHandlerCard
            title={t(`${texts}.card.decodeur`)}
            iconName={IconName.TV}
            connected={isSTBActive}
            getCardInfos={info.getTvCardInfos}
            onClick={() => info.handleGoToWebview(CARD_TYPE.DECODEUR, isSTBActive)}
          />
        ) : (
          devices
        )}
      </View>
      {info.hasDecodeurTv && devices}
    </>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SpacerSize.FOUR },
  half: { flex: 1 },
  card: { flexGrow: 1, alignItems: 'flex-start', justifyContent: 'space-between', gap: SpacerSize.THREE },
  count: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.THREE },
});
