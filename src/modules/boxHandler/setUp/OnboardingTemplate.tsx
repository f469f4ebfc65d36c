/*
 * Frames a set-up step as a scrolling BoxScreen with up to two footer buttons, one to act and one
 * to postpone. A step passes its button props to OnboardingTemplate, which hands them on untouched
 * to the footer. Postponing opens ConfigureLaterModal, whose button calls leaveSetUp, unless the
 * step supplies its own action.
 */
import { useState } from 'react';
import type { ReactNode } from 'react';

import { Button, Modal, ModalBody, ModalFooter, Text } from '@/design/app';
import { useLocalizedValue } from '@/screenHelpers/config/useLocalizedValue';

import { BoxScreen } from '../components/BoxScreen';
import { leaveSetUp } from './leaveSetUp';
import { t } from './wording.fr';

interface ButtonsProps {
  /** The main button is there only with both its text and its action. */
  buttonFnText?: string;
  buttonFn?: () => void;
  /** What to know before it is pressed. */
  buttonNote?: string;
  isButtonFnDisabled?: boolean;
  isButtonFnLoading?: boolean;
  testId?: string;
  buttonConfigureLater?: boolean;
  /** Replaces the question whether to leave. */
  buttonConfigureLaterClick?: () => void;
}

/**
 * Closing the modal through onClose keeps the customer on the step; only the footer button leaves.
 * The open state belongs to the caller.
 */
export function ConfigureLaterModal({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const { localizedValue } = useLocalizedValue();

  function leave() {
    // Closed first, so that the modal is not left open over the screen that leaveSetUp brings
    // back.
    onClose();
    leaveSetUp();
  }

  return (
    <Modal bottom active={isOpen} title={t('onboardingFix.configureLaterModal.title')} onClose={onClose}>
      <ModalBody>{localizedValue('onboardingFix.configureLaterModal.content')}</ModalBody>
      <ModalFooter>
        <Button variant="SECONDARY" onClick={leave}>
          {t('onboardingFix.configureLaterModal.cancel')}
        </Button>
      </ModalFooter>
    </Modal>
  );
}

function OnBoardingKuboButton({ buttonFn, buttonFnText, buttonNote, testId, ...props }: ButtonsProps) {
  const [isAsking, setAsking] = useState(false);
  // The default applies only when the prop is undefined. A step that passes its own handler never
  // sets isAsking, so its modal stays closed.
  const { buttonConfigureLater, buttonConfigureLaterClick = () => setAsking(true) } = props;
  return (
    <>
      {!!buttonNote && <Text typo="has-text-centered">{buttonNote}</Text>}
      {!!buttonFnText && buttonFn && (
        <Button
          variant="PRIMARY"
          testId={testId}
          disabled={props.isButtonFnDisabled}
          loading={props.isButtonFnLoading}
          onClick={() => buttonFn()}
        >
          {buttonFnText}
        </Button>
      )}
      {buttonConfigureLater && (
        <>
          <Button variant="SECONDARY" onClick={() => buttonConfigureLaterClick()}>
            {t('onBoardingConfigureLater')}
          </Button>
          <ConfigureLaterModal isOpen={isAsking} onClose={() => setAsking(false)} />
        </>
      )}
    </>
  );
}

interface OnboardingTemplateProps extends ButtonsProps {
  children: ReactNode;
  /** The content stands in the middle of the screen. */
  isCentered?: boolean;
}

/** The frame of a step: its buttons stay in view while its content scrolls. */
export function OnboardingTemplate({ children, isCentered, ...buttons }: OnboardingTemplateProps) {
  // A note alone brings no footer. A step whose buttonFn is still undefined keeps the footer if it
  // can be postponed, showing just that button.
  const hasButtons = buttons.buttonFn || buttons.buttonConfigureLater;
  return (
    <BoxScreen
      testID="OnboardingTemplateKubo"
      background="white"
      scroll={{ centerContent: isCentered }}
      footer={hasButtons && <OnBoardingKuboButton {...buttons} />}
    >
      {children}
    </BoxScreen>
  );
}
