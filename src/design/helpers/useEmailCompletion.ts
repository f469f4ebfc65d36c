import { useEffect, useState } from 'react';
import { Keyboard, type TextInputSubmitEditingEvent } from 'react-native';

import { useEffectEvent } from '@/core/utils/useEffectEvent';

import { emailCompletion } from './emailCompletion';

interface Typing {
  /** Whether a mail address is being typed. */
  active: boolean;
  text: string;
  /** Changes the text and reports it, as typing does. */
  change: (text: string) => void;
  onSubmit?: (event: TextInputSubmitEditingEvent) => void;
}

/**
 * Completes a mail address when the keyboard goes, when the field is left (`accept`) and when it is submitted.
 * The form must get the address that the field shows: so a completed one is reported first, and the submission
 * goes on when the form has been drawn with it.
 */
export function useEmailCompletion({ active, text, change, onSubmit }: Typing) {
  const [submission, setSubmission] = useState<{ event: TextInputSubmitEditingEvent }>();
  const completion = active ? emailCompletion(text) : '';

  const accept = () => {
    if (completion) change(text + completion);
  };
  const acceptWithoutKeyboard = useEffectEvent(accept);
  const goOn = useEffectEvent((event: TextInputSubmitEditingEvent) => onSubmit?.(event));

  useEffect(() => {
    if (!active) return undefined;
    const listener = Keyboard.addListener('keyboardDidHide', () => acceptWithoutKeyboard());
    return () => listener.remove();
  }, [active]);

  useEffect(() => {
    if (submission) goOn(submission.event);
  }, [submission]);

  function submit(event: TextInputSubmitEditingEvent) {
    if (!completion) return onSubmit?.(event);
    accept();
    setSubmission({ event });
  }

  return { completion, accept, submit };
}
