import { useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useStores } from '@/core/stores';
import { Button, Modal, ModalBody, ModalFooter, SpacerSize, Text } from '@/design/app';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { live } from '@/design/helpers/spoken';
import { clipboard } from '@/platform/clipboard';
import { share } from '@/platform/share';
import { useHealing } from '@/screenHelpers/screen/useHealing';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { ReadSwitch } from '../components/ReadSwitch';
import { Fact } from '../components/rows';
import type { ApiCall } from '../hooks/useApiCall';
import { shareTextOf } from './sharing';
import type { WifiAccess } from './sharing';
import { WifiCode } from './WifiCode';
import { t } from './wording.fr';

export const sharingPage = (page: string, pageVariante: string) => ({
  page,
  pageCategorie: 'Information',
  parcours: 'Partage_wifi',
  univers: 'Offre',
  pageVariante,
});

/** It says itself how a press ended, since a toast would lie under the dialog. */
function ShareButtons({ access }: { access: WifiAccess }) {
  const { kaleon } = useStores();
  const [message, setMessage] = useState('');

  async function handOver(handing: Promise<void>, confirmation = '') {
    try {
      await handing;
      setMessage(confirmation);
    } catch (error) {
      kaleon.traceError(error, 'ShareModal');
      setMessage(t('modules.boxHandler.shareError'));
    }
  }

  return (
    <ModalFooter>
      {!!message && (
        <View {...live}>
          <Text typo="has-text-centered">{message}</Text>
        </View>
      )}
      <Button
        variant="PRIMARY"
        onClick={() =>
          void handOver(clipboard.write(access.password), t('modules.boxHandler.passwordCopied'))
        }
      >
        {t('modules.boxHandler.copyPassword')}
      </Button>
      <Button variant="SECONDARY" onClick={() => void handOver(share.text(shareTextOf(access)))}>
        {t('modules.boxHandler.sharePassword')}
      </Button>
    </ModalFooter>
  );
}

export interface SharingProps {
  openModal: boolean;
  onClose: () => void;
}

interface ShareModalProps extends SharingProps {
  title: string;
  /** The read that brings the network. */
  call: ApiCall;
  access: WifiAccess | undefined;
  /** Stands above the network's name. */
  children?: ReactNode;
}

/** A network's name, key and QR code. */
export function ShareModal({ openModal, onClose, title, call, access, children }: ShareModalProps) {
  usePageTag(openModal ? sharingPage('Wifi_partage_qr_code', '[typeWifi=invite]') : undefined, 'focus');
  useHealing(call.hasFailed && !openModal, call.retry);
  return (
    <Modal bottom active={openModal} title={title} onClose={onClose}>
      <ModalBody style={styles.body}>
        <ReadSwitch
          call={call}
          isKnown={!!access || call.wasRead}
          skeleton={<SkeletonBoxes heights={[14, 14, 200]} />}
        >
          {children}
          <Fact label={t('modules.boxHandler.boxName')} value={access?.ssid} />
          <Fact label={t('modules.boxHandler.boxPassword')} value={access?.password} />
          {access && <WifiCode access={access} />}
        </ReadSwitch>
      </ModalBody>
      {access && <ShareButtons access={access} />}
    </Modal>
  );
}

const styles = StyleSheet.create({ body: { gap: SpacerSize.THREE } });
