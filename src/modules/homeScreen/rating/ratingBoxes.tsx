/*
 * Defines the three answers to the rating question and draws them side by side in either of two
 * orders. useAnswers joins the look of each answer to an action from useRatingApp, and RatingBox
 * reports the answer before it runs that action.
 */
import { RatingModalFrequency } from '@/core/enums';
import { Column, Columns, GapSize, IconColor, IconName } from '@/design/app';

import { ratingBoxClick, RatingStatus } from './enums';
import { RatingBox } from './RatingBox';
import type { RatingBoxProps } from './RatingBox';
import { useRatingApp } from './useRatingApp';
import { t } from './wording.fr';

const texts = 'common.homeScreen.rateModal';

/** The best one first. */
function useAnswers(): RatingBoxProps[] {
  // The neutral answer takes onCloseHandle, so it has the same pause and click name as dismissing
  // the modal.
  const { handleCloseOpenRatingModalWithTags: answer, onCloseHandle } = useRatingApp();
  return [
    {
      status: RatingStatus.GOOD,
      iconName: IconName.SMILE,
      iconColor: IconColor.SUCCESS,
      description: t(`${texts}.smile`),
      onClick: () => answer(RatingModalFrequency.LIKE, 'Notation_app_oui', ratingBoxClick.LINKING),
    },
    {
      status: RatingStatus.NEUTRAL,
      iconName: IconName.SMILE_NEUTRAL,
      iconColor: IconColor.INFO,
      description: t(`${texts}.neutral`),
      onClick: onCloseHandle,
    },
    {
      status: RatingStatus.BAD,
      iconName: IconName.FROWN,
      iconColor: IconColor.ERROR,
      description: t(`${texts}.frown`),
      // The one answer that leads to the survey; the good one leads to the store's page.
      onClick: () => answer(RatingModalFrequency.DISLIKE, 'Notation_app_non', ratingBoxClick.ELOQUENT),
    },
  ];
}

const Answers = ({ answers }: { answers: RatingBoxProps[] }) => (
  <Columns gap={GapSize.TWO}>
    {answers.map((answer) => (
      <Column key={answer.status}>
        <RatingBox {...answer} />
      </Column>
    ))}
  </Columns>
);

/** The operator tries both orders. */
export const RatingBoxA = () => <Answers answers={useAnswers()} />;
/**
 * reverse() turns the array round in place. As useAnswers builds a new one at each render, the
 * order does not flip back the next time.
 */
export const RatingBoxB = () => <Answers answers={useAnswers().reverse()} />;
