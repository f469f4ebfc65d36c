/*
 * Draws the rating question with its answers and a button to be asked no more. The home store's
 * isOpenModalCount opens it, and the answers, the button and the modal's own closing all go back
 * through closeOpenRatingModal, which also sets the date of the next question.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { RatingModalFrequency } from '@/core/enums';
import { useStores } from '@/core/stores';
import { ActionClic, TagCoType } from '@/core/tags/enums';
import { Button, Modal, ModalBody, ModalFooter, Spacer, SpacerSize, Text } from '@/design/app';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useTags } from '@/screenHelpers/tags/useTags';

import { questionPage } from './pages';
import { RatingBoxA, RatingBoxB } from './ratingBoxes';
import { useRatingApp } from './useRatingApp';
import { t } from './wording.fr';

const texts = 'common.homeScreen.rateModal';

/** Asks how the customer likes the application. The home store says when. */
export const RatingModal = observer(function RatingModal() {
  const { homeStore } = useStores();
  // Picks the order of the answers: best first in RatingBoxA, worst first in RatingBoxB.
  const { isAbTestRatingModalEnabled } = useFlag('ENABLE_ABTEST_RATING_MODAL');
  const { onCloseHandle, sendTagClic } = useRatingApp();
  const { sendTags } = useTags();
  const isOpen = homeStore.isOpenModalCount;

  useEffect(() => {
    // The component is mounted while the modal is closed too, so without this test the question
    // would be reported before anybody sees it.
    if (isOpen) void sendTags(TagCoType.PAGE, questionPage);
  }, [isOpen, sendTags]);

  function stopAsking() {
    // Ratings uses this value as a configuration key for the number of months to wait, and takes 1
    // if nothing is configured.
    homeStore.closeOpenRatingModal(RatingModalFrequency.STOP_ASKING);
    sendTagClic(ActionClic.REDIRECTION, 'Notation_app_ne_plus_me_demander');
  }

  return (
    <Modal active={isOpen} title={t(`${texts}.title`)} onClose={onCloseHandle}>
      <ModalBody>
        <Text level="TWO">{t(`${texts}.description`)}</Text>
        <Spacer size={SpacerSize.FOUR} />
        {isAbTestRatingModalEnabled ? <RatingBoxB /> : <RatingBoxA />}
      </ModalBody>
      <ModalFooter>
        <Button variant="SECONDARY" onClick={stopAsking}>
          {t(`${texts}.doNotAsk`)}
        </Button>
      </ModalFooter>
    </Modal>
  );
});
