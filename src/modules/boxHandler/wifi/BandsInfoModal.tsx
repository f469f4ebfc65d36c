/*
 * Shows a sheet with one explanation for each band that the parent passes, in the parent's order.
 * Whether it is open is the parent's state too, changed through `onClose`.
 */
import { StyleSheet } from 'react-native';

import { Button, List, ListItem, Modal, ModalBody, ModalFooter, SpacerSize, Text } from '@/design/app';
import { useLocalizedValue } from '@/screenHelpers/config/useLocalizedValue';

import { bandNumbers } from '../wifiBands';
import type { WifiBand } from '../wifiBands';
import { t } from './wording.fr';

/**
 * Here the parts are joined by dots, and the entry of `bandNumbers` is a level of its own between
 * this prefix and `content`.
 */
const texts = 'onboardingFix.customPassword.frequenciesModal';

interface BandsInfoModalProps {
  isOpen: boolean;
  onClose: () => void;
  /**
   * Each band is also the key of its list item, so none may appear twice.
   */
  bands: WifiBand[];
}

/** What each of the box's bands is good for. */
export function BandsInfoModal({ isOpen, onClose, bands }: BandsInfoModalProps) {
  const { localizedValue } = useLocalizedValue();
  return (
    <Modal bottom active={isOpen} title={t(`${texts}.title`)} onClose={onClose}>
      <ModalBody style={styles.body}>
        <Text>{t(`${texts}.content`)}</Text>
        <List>
          {bands.map((band) => (
            <ListItem key={band}>{localizedValue(`${texts}.${bandNumbers[band]}.content`)}</ListItem>
          ))}
        </List>
      </ModalBody>
      <ModalFooter>
        <Button variant="PRIMARY" onClick={() => onClose()}>
          {t(`${texts}.cta`)}
        </Button>
      </ModalFooter>
    </Modal>
  );
}

const styles = StyleSheet.create({ body: { gap: SpacerSize.FOUR } });
