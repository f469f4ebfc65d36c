import { useState } from 'react';

import {
  Alert,
  Button,
  IconName,
  Link,
  Modal,
  ModalBody,
  ModalFooter,
  Spacer,
  SpacerSize,
  StatusState,
  Text,
} from '@/design/app';

import type { HomeModalProps } from './HomeModalProps';
import { t } from './wording.fr';

const one = 'common.solvantaHomeScreen.shareMyScreenWithCdc.step-one';
const two = 'common.solvantaHomeScreen.shareMyScreenWithCdc.step-two';

interface ChoiceProps {
  texts: string;
  onConfirm?: () => void;
  onRefuse: () => void;
}

const Choice = ({ texts, onConfirm, onRefuse }: ChoiceProps) => (
  <ModalFooter>
    <Button variant="PRIMARY" onClick={onConfirm}>
      {t(`${texts}.confirm`)}
    </Button>
    <Button variant="SECONDARY" onClick={onRefuse}>
      {t(`${texts}.refuse`)}
    </Button>
  </ModalFooter>
);

/** The application has no means of sharing its screen: neither accepting nor the conditions lead anywhere. */
const ShareMyScreenStepOne = ({ handleStep }: { handleStep: () => void }) => (
  <>
    <ModalBody>
      <Text>{t(`${one}.description`)}</Text>
      <Spacer size={SpacerSize.FOUR} />
      <Alert
        iconName={IconName.INFOS_CIRCLE}
        status={StatusState.INFO}
        title={t(`${one}.alert.title`)}
        description={t(`${one}.alert.description`)}
      />
      <Spacer size={SpacerSize.FOUR} />
      <Link>{t(`${one}.alert.condition`)}</Link>
    </ModalBody>
    <Choice texts={one} onRefuse={handleStep} />
  </>
);

const ShareMyScreenStepTwo = ({
  handleStep,
  handleClose,
}: {
  handleStep: () => void;
  handleClose: () => void;
}) => (
  <>
    <ModalBody>{t(`${two}.description`)}</ModalBody>
    <Choice texts={two} onConfirm={handleClose} onRefuse={handleStep} />
  </>
);

/** Proposes to share the screen with an adviser, and asks once more whoever refuses. */
export function ShareMyScreenWithCdc({ isOpen, handleClose }: HomeModalProps) {
  const [hasRefused, setRefused] = useState(false);
  return (
    <Modal active={isOpen} title={t(`${hasRefused ? two : one}.title`)} onClose={handleClose}>
      {hasRefused ? (
        <ShareMyScreenStepTwo handleStep={() => setRefused(false)} handleClose={handleClose} />
      ) : (
        <ShareMyScreenStepOne handleStep={() => setRefused(true)} />
      )}
    </Modal>
  );
}
