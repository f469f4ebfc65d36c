import { observer } from 'mobx-react-lite';

import {
  Button,
  ButtonVariant,
  Modal,
  ModalBody,
  ModalFooter,
  RadioTiles,
  Spacer,
  SpacerSize,
  Text,
  TextLevels,
} from '@/design/app';

import { t } from '../wording.fr';
import { getLineTypes, headingOf } from './attachModalServices';
import type { AttachOffer } from './attachModalServices';
import { RadioAttachTemplate } from './RadioAttachTemplate';
import { useAttachModal } from './useAttachModal';

interface AttachModalProps extends AttachOffer {
  isOpenModal: boolean;
  /** The customer wants it closed. */
  onClose: () => void;
  /** How tags name the screen behind. */
  parentScreenTags: string;
}

/** Asks what to add to the account, and leads there. */
export const AttachModal = observer(function AttachModal(props: AttachModalProps) {
  const { isOpenModal, onClose, parentScreenTags, ...offer } = props;
  const { handleClose, handleNavigation, selectedRadio, setSelectedRadio } = useAttachModal(
    onClose,
    parentScreenTags,
  );
  const { title, description } = headingOf(offer);
  return (
    <Modal active={isOpenModal} title={title} onClose={handleClose}>
      <ModalBody>
        {!!description && (
          <>
            <Text level={TextLevels.TWO}>{description}</Text>
            <Spacer size={SpacerSize.FOUR} />
          </>
        )}
        <RadioTiles align="ALIGNED_CENTER" aria-label={title}>
          {getLineTypes(offer)
            .filter(({ show }) => show)
            .map(({ key, show: _, ...way }) => (
              <RadioAttachTemplate
                key={key}
                {...way}
                selectedRadio={selectedRadio}
                setSelectedRadio={setSelectedRadio}
              />
            ))}
        </RadioTiles>
      </ModalBody>
      <ModalFooter>
        <Button
          variant={ButtonVariant.CONVERSION}
          testId="attachLineContinueButton"
          disabled={!selectedRadio}
          onClick={handleNavigation}
        >
          {t('modules.myLinesNew.solvantaCockpit.attachLine.modal.button')}
        </Button>
      </ModalFooter>
    </Modal>
  );
});
