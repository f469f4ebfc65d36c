import { Fragment, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { BiometryStore } from '@/auth/BiometryStore';
import { Service } from '@/core/enums';
import { useStores } from '@/core/stores';
import { Divider, Modal, ModalBody, SpacerSize, Text } from '@/design/app';

import { mask } from '../texts';
import { Block, Tile } from './pieces';

const services = [Service.AUTHENTNAME, Service.LOGIN, Service.RMEID, Service.USERNAME];

/** The store queues the reads, since each may ask for a finger. */
const readRows = (biometryStore: BiometryStore) =>
  Promise.all(
    services.map(async (service) => {
      const entry = await biometryStore.getValueFromBiometry(service);
      const value = entry ? `extraData:${entry.extraData} secret:${mask(entry.secret)}` : 'false';
      return { service, value };
    }),
  );

function BiometryModal({ isActive, onClose }: { isActive: boolean; onClose: () => void }) {
  const { biometryStore } = useStores();
  const [rows, setRows] = useState(() => services.map((service) => ({ service, value: '' })));
  useEffect(() => {
    void readRows(biometryStore).then(setRows);
  }, [biometryStore]);

  return (
    <Modal active={isActive} title="Biometry" onClose={onClose}>
      <ModalBody style={styles.body}>
        <Divider />
        {rows.map(({ service, value }) => (
          <Fragment key={service}>
            <Text level="TWO" typo="has-text-weight-semibold">{`${service}-> ${value}`}</Text>
            <Divider />
          </Fragment>
        ))}
      </ModalBody>
    </Modal>
  );
}

/** Shows which entries the keychain holds, and none of their secrets. */
export function MenuBiometry() {
  const [isOpen, setOpen] = useState(false);
  return (
    <Block title="Biometry Info">
      <Tile title="Open biometry Modal" onClick={() => setOpen(true)} />
      <BiometryModal isActive={isOpen} onClose={() => setOpen(false)} />
    </Block>
  );
}

const styles = StyleSheet.create({ body: { gap: SpacerSize.TWO } });
