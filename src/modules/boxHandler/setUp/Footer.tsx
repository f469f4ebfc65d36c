import { useState } from 'react';

import { TagCoType } from '@/core/tags/enums';
import { Button, Modal, ModalBody, ModalFooter } from '@/design/app';
import { useLocalizedValue } from '@/screenHelpers/config/useLocalizedValue';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { useTags } from '@/screenHelpers/tags/useTags';

import { CenteredText } from '../components/pieces';
import { leaveSetUp } from './leaveSetUp';
import { setUpPage } from '../tagPages';
import { t } from './wording.fr';

const page = setUpPage('Pop_in_je_continue_plus_tard');

/** A button, and the question that it opens. Both answers leave. */
export function LeaveModal() {
  const [isOpen, setOpen] = useState(false);
  const { localizedValue } = useLocalizedValue();
  const { sendTags } = useTags();
  const tagClick = useClickTag(page);

  function open() {
    setOpen(true);
    void sendTags(TagCoType.PAGE, page);
  }

  function leave() {
    setOpen(false);
    tagClick({ categorieclic: 'Onboarding_fixe', nomclic: 'Je_continue_plus_tard_validation_pop_in' });
    leaveSetUp();
  }

  return (
    <>
      <Button variant="SECONDARY" testId="onBoardingFooterButton" onClick={open}>
        {t('onBoardingFooterButton')}
      </Button>
      <Modal bottom active={isOpen} title={t('onBoardingModalTitle')} onClose={() => setOpen(false)}>
        <ModalBody testID="onBoardingModalContent">{localizedValue('onBoardingModalContent')}</ModalBody>
        <ModalFooter>
          <Button variant="PRIMARY" testId="leaveOnBoarding" onClick={leave}>
            {t('onBoardingCTAButton')}
          </Button>
          <Button variant="SECONDARY" testId="leaveOnBoarding" onClick={leave}>
            {t('onBoardingConfigureLater')}
          </Button>
        </ModalFooter>
      </Modal>
    </>
  );
}

export const Footer = () => (
  <>
    <CenteredText level="THREE" testId="onBoardingFooterText">
      {t('onBoardingFooterText')}
    </CenteredText>
    <LeaveModal />
  </>
);
