/*
 * Asks for the phone's position in a modal whose content follows the permission state. While the
 * system can still be asked, it shows a text with two buttons; once the permission is blocked, the
 * settings component takes their place. Closing is left to the parent, through onClose.
 */
import { GeolocModalSettings } from '@/components/geolocation/GeolocModalSettings';
import { Button, Modal, ModalBody, ModalFooter, Text } from '@/design/app';
import { useGeolocPermission } from '@/screenHelpers/prompts/useGeolocPermission';

import { shopText } from './wording.fr';

/** Offers to use the phone's position: by the system's question for as long as it asks, then by its settings. */
export function GeolocModal({ openModal, onClose }: { openModal: boolean; onClose: () => void }) {
  const { isBlocked, isPermissionGranted, requestPermissions } = useGeolocPermission();

  function activate() {
    // Any answer but 'blocked' closes the modal, a plain refusal included. On 'blocked' it stays
    // open, so that the settings have somewhere to appear.
    if (isPermissionGranted) onClose();
    else void requestPermissions((result) => result !== 'blocked' && onClose());
  }

  return (
    <Modal active={openModal} onClose={onClose} title={shopText('geolocModal.title')}>
      <ModalBody>
        {isBlocked ? (
          <GeolocModalSettings onClose={onClose} />
        ) : (
          <Text level="TWO">{shopText('geolocModal.content')}</Text>
        )}
      </ModalBody>
      {!isBlocked && (
        <ModalFooter>
          <Button onClick={activate}>{shopText('geolocModal.activateGeo')}</Button>
          <Button variant="SECONDARY" onClick={onClose}>
            {shopText('geolocModal.close')}
          </Button>
        </ModalFooter>
      )}
    </Modal>
  );
}
