import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button, IconName, Input, SpacerSize, Text } from '@/design/editions/restitution';
import { useWindowDimensions } from '@/packages/kit';

import { GreyBox, Stack } from '../../components/layout';
import { usePlatform } from '../../platform';
import { inLines } from '../../rules';
import { useStore } from '../../stores';
import { t } from '../../wording.fr';

const texts = 'screens.DeliveryModesScreen.RelaisColis.components.address';

/** Under one another on a phone, side by side on a wider window. */
function Pair({ children: [first, second] }: { children: [ReactNode, ReactNode] }) {
  const { mobile } = useWindowDimensions().is;
  return (
    <View style={[styles.pair, !mobile && styles.wide]}>
      <View style={!mobile && styles.half}>{first}</View>
      <View style={!mobile && styles.half}>{second}</View>
    </View>
  );
}

function Editor({ onClose }: { onClose: () => void }) {
  const store = useStore('relayPoiStore');
  const { geocode } = usePlatform();
  const { mobile } = useWindowDimensions().is;
  const [typed, setTyped] = useState('');

  function confirm() {
    onClose();
    void store.fetchRelay(typed.trim(), geocode);
  }

  const confirmButton = (
    <Button variant="PRIMARY" disabled={!typed.trim()} onClick={confirm}>
      {t(`${texts}.confirm`)}
    </Button>
  );
  const cancelButton = (
    <Button variant="SECONDARY" onClick={onClose}>
      {t(`${texts}.cancel`)}
    </Button>
  );
  return (
    <GreyBox>
      {mobile && <Text level="TWO">{t(`${texts}.title`)}</Text>}
      <Input
        value={typed}
        placeholder={t(`${texts}.placeholder`)}
        onChange={({ inputValue }) => setTyped(inputValue)}
      />
      <Pair>
        {mobile ? confirmButton : cancelButton}
        {mobile ? cancelButton : confirmButton}
      </Pair>
    </GreyBox>
  );
}

/** The address around which relay points are searched. */
export const RelaisColisAddress = observer(function RelaisColisAddress() {
  const { address } = useStore('relayPoiStore');
  const [isEditing, setIsEditing] = useState(false);
  if (isEditing) return <Editor onClose={() => setIsEditing(false)} />;
  return (
    <GreyBox>
      <Pair>
        <Stack gap={SpacerSize.SMALLER}>
          <Text level="TWO">{t(`${texts}.title`)}</Text>
          <Text level="ONE" typo="has-text-weight-semibold">
            {inLines(address) || '…'}
          </Text>
        </Stack>
        <Button variant="SECONDARY" iconName={IconName.PENCIL} onClick={() => setIsEditing(true)}>
          {t('components.Address.update')}
        </Button>
      </Pair>
    </GreyBox>
  );
});

const styles = StyleSheet.create({
  pair: { gap: SpacerSize.SMALL },
  wide: { flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1 },
});
