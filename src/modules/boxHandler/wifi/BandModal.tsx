/*
 * Shows a sheet from the bottom that explains the Wi-Fi bands, with the number of the box's own in
 * its subtitle. The parent owns the open state; both the sheet and its button report back through
 * `onClose`.
 */
import { StyleSheet } from 'react-native';

import { Button, List, ListItem, Modal, ModalBody, ModalFooter, SpacerSize, Text } from '@/design/app';
import { useLocalizedValue } from '@/screenHelpers/config/useLocalizedValue';
import { useTracking1498 } from '@/screenHelpers/tags/tagPlan';

import { bandNumbers, WifiBand } from '../wifiBands';
import { t } from './wording.fr';

/**
 * A prefix without a closing dot: the suffixes are joined straight to it, as in
 * `modules.boxHandler.bandModalTitle`.
 */
const texts = 'modules.boxHandler.bandModal';

interface BandModalProps {
  openModal: boolean;
  onClose: () => void;
  bands: WifiBand[];
}

/** Counts the box's bands, and describes every band there is. */
export function BandModal({ openModal, onClose, bands }: BandModalProps) {
  const { localizedValue } = useLocalizedValue();
  // Called on each render, as a hook must be, so the flag has to tell it whether the sheet is
  // open.
  useTracking1498(openModal);
  return (
    <Modal bottom active={openModal} title={t(`${texts}Title`)} onClose={onClose}>
      <ModalBody style={styles.body}>
        <Text testId="boxHandlerBandModalTitle">
          {t(`${texts}Subtitle`, { number: String(bands.length) })}
        </Text>
        <List>
          {Object.values(WifiBand).map((band) => (
            <ListItem key={band}>
              {localizedValue(`${texts}BandSelected`, { band })}
              <Text testId="boxHandlerBandModalBandSelected">
                {t(`${texts}${bandNumbers[band]}GhzDescription`)}
              </Text>
            </ListItem>
          ))}
        </List>
      </ModalBody>
      <ModalFooter>
        <Button variant="PRIMARY" testId="bandModalOkButton" onClick={() => onClose()}>
          {t(`${texts}OkButton`)}
        </Button>
      </ModalFooter>
    </Modal>
  );
}

const styles = StyleSheet.create({ body: { gap: SpacerSize.FOUR } });
