/*
 * Takes the rating of a visit: a choice of stars, then the questions for that rate, a comment and
 * the button that sends it all. What the user enters is local state, while the questions, the
 * sending and the mark that the visit is reviewed come from the store. A successful sending opens
 * the thanks modal. The modal stands outside the condition on `isRated`, so it can stay open while
 * the form gives way to the alert.
 */
import chunk from 'lodash/chunk';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { sendingButton } from '@/components/sendings/sendingButton';
import type { SendingEnd } from '@/core/gateway/judge';
import { useStores } from '@/core/stores';
import { TagCoType } from '@/core/tags/enums';
import { Alert, Button, SpacerSize, Text, Textarea } from '@/design/app';
import { Options, OptionsItem } from '@/design/components/Options';
import { useIsThere } from '@/screenHelpers/screen/useIsThere';
import { useTags } from '@/screenHelpers/tags/useTags';

import { ratedPage } from '../../tags';
import type { Question } from '../../types';
import { useFailureToast } from '../../useFailureToast';
import { t } from '../../wording.fr';
import { getNotationIcon } from './getNotationIcon';
import { ModalSuccess } from './ModalSuccess';
import { Rating } from './Rating';

const texts = 'modules.uberization.notation.form';
const ratedTexts = 'modules.uberization.alreadyRated';

/**
 * `selection` holds the ids as strings, since an option carries `String(id)` as its value and
 * gives it back in `onPress`.
 */
interface QuestionsProps {
  questions: Question[];
  selection: string[];
  onPress: (id: string) => void;
}

/** The first four, two by two. */
const Questions = ({ questions, selection, onPress }: QuestionsProps) =>
  chunk(questions.slice(0, 4), 2).map((pair) => (
    <Options key={pair[0]?.id} style={styles.pair}>
      {pair.map(({ id, text }) => (
        <View key={id} style={styles.half}>
          <OptionsItem
            variant="multiline"
            fullwidth
            iconName={getNotationIcon(id)}
            label={text}
            name={text}
            value={String(id)}
            checked={selection}
            onClick={({ optionValue }) => onPress(optionValue)}
          />
        </View>
      ))}
    </Options>
  ));

export const NotationForm = observer(function NotationForm() {
  const { uberizationStore: store, notificationsStore } = useStores();
  const { sendTags } = useTags();
  const showFailure = useFailureToast();
  const isThere = useIsThere();
  // 0 means that no star is chosen, and hides everything below the stars. Rates 4 and 5 get the
  // `more` text, 1 to 3 the `less` one.
  const [rate, setRate] = useState(0);
  const [selection, setSelection] = useState<string[]>([]);
  const [comment, setComment] = useState('');
  const [isThanked, setThanked] = useState(false);
  // Worked out anew from the rate on each render; undefined as long as the store has no notations.
  const questions = store.notations?.byRate(rate);
  const { review } = store;

  function chooseRate(chosen: number) {
    // Another rate may bring other questions, so the old ticks must not be carried over. Pressing
    // the same star again keeps them.
    if (chosen !== rate) setSelection([]);
    setRate(chosen);
  }

  // Ticks an id or removes its tick, starting from the latest state, so quick presses in a row do
  // not undo each other.
  const handleSingleCheck = (id: string) =>
    setSelection((ticked) =>
      ticked.includes(id) ? ticked.filter((other) => other !== id) : [...ticked, id],
    );

  async function handleSubmit() {
    // Ignores a press while a rating is still being sent, so it is not posted twice.
    if (review.isBusy) return;
    // Each question gets an entry, ticked or not: with ids 7 and 9 and a selection of ['9'], 7 is
    // sent with false and 9 with true.
    const answers = questions?.map(({ id }) => ({ answer: selection.includes(String(id)), id }));
    const news = ({ outcome }: SendingEnd<number>) => ({ title: t(`${texts}.news.${outcome}`) });
    // Without questions nothing is posted, and this counts as not rated. An empty list still goes
    // out, as an empty array is truthy.
    const isRated = !!answers && (await store.postNotation({ answers, comment, rate }, { isThere, news }));
    // The screen may have been left during the sending; then neither toast nor modal follows, and
    // no tag or refetch either.
    if (!isThere()) return;
    // `isUnclear` gets its own message, apart from that of a plain failure.
    if (!isRated) return showFailure(review.isUnclear ? 'ratingUnanswered' : 'rating');
    setThanked(true);
    void sendTags(TagCoType.PAGE, ratedPage(store.appointment?.isSAV, rate));
    void notificationsStore.refetchNotifications();
  }

  // Comes from the store, so it also holds for a visit reviewed before this form was opened.
  const isRated = !!store.data?.isReviewed;
  return (
    <>
      {isRated ? (
        <Alert title={t(`${ratedTexts}.title`)} description={t(`${ratedTexts}.content`)} />
      ) : (
        <Rating rate={rate} onFinishRating={chooseRate} />
      )}
      {!isRated && rate > 0 && (
        <>
          <Text typo="has-text-centered">{t(`${texts}.stars.${rate > 3 ? 'more' : 'less'}ThanThree`)}</Text>
          <Questions questions={questions ?? []} selection={selection} onPress={handleSingleCheck} />
          <Textarea
            placeholder={t(`${texts}.placeholder`)}
            value={comment}
            disabled={review.isBusy}
            onChange={({ textareaValue }) => setComment(textareaValue)}
          />
          <Button
            variant="PRIMARY"
            {...sendingButton(review, t(`${texts}.cta`))}
            loading={review.isBusy || (!questions && store.questions.isLoading)}
            onClick={() => void handleSubmit()}
          />
        </>
      )}
      <ModalSuccess openModal={isThanked} closeModal={() => setThanked(false)} />
    </>
  );
});

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: SpacerSize.FOUR },
  half: { flex: 1 },
});
