import { when } from 'mobx';

import type { Sending, SendingResult } from './Sending';

/** Whether a sending went through. Without a response, what is read afterwards tells. */
export async function wentThrough(
  sending: Pick<Sending, 'isChecking'>,
  { outcome }: Pick<SendingResult<unknown>, 'outcome'>,
  isBooked: () => boolean,
): Promise<boolean> {
  if (outcome !== 'unanswered') return outcome === 'accepted';
  await when(() => !sending.isChecking);
  return isBooked();
}
