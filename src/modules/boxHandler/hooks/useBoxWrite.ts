import { use, useEffect } from 'react';

import { Refusal } from '@/core/gateway/ask';
import type { SendingResult } from '@/core/gateway/Sending';
import { useStores } from '@/core/stores';
import { IconName, StatusState, ToasterContext } from '@/design/app';
import { screenReader } from '@/platform/screenReader';
import { useIsThere } from '@/screenHelpers/screen/useIsThere';

import type { BoxResult } from '../api/attempt';
import { t } from './wording.fr';

/** What a form changes. It names the texts for who has left before the end. */
type Subject = 'wifi' | 'guests' | 'pause' | 'restart' | 'password';

/** A part was done, and the rest refused. */
class PartialChange extends Refusal {}

/** What the box's own responses leave open of the end of a sending. */
async function judged(write: () => Promise<BoxResult>): Promise<boolean> {
  const { success, isPartial, isUnanswered } = await write();
  if (isUnanswered) throw new Error('The box did not respond');
  if (isPartial) throw new PartialChange('The box made a part of the changes');
  return success;
}

/**
 * What a form or a switch writes: sent once, and busy until the box responds. `send` tells the end, as long as the
 * customer looks at it; otherwise they are told where they are. `part` keeps several of a subject apart, such as the
 * devices. For an observer.
 */
export function useBoxWrite(subject: Subject, part = '') {
  const sending = useStores().boxLoginStore.writes.at(subject + part);
  const isThere = useIsThere();
  useEffect(() => sending.dismiss(), [sending]);

  async function send(write: () => Promise<BoxResult>): Promise<SendingResult<boolean>['outcome']> {
    const { outcome } = await sending.send(() => judged(write), {
      // The operations read again themselves what they change.
      changes: [],
      read: () => Promise.resolve(),
      isThere,
      news: ({ error, outcome: end }) => ({
        title:
          error instanceof PartialChange
            ? t('modules.boxHandler.writeNews.wifi.partial')
            : t(`modules.boxHandler.writeNews.${subject}.${end}`),
      }),
    });
    return outcome;
  }

  const { isBusy, hasFailed, isUnanswered } = sending;
  const isPartial = sending.error instanceof PartialChange;
  return {
    send,
    isBusy,
    hasFailed,
    isPartial,
    isUnanswered,
    isThere,
    dismiss: () => sending.dismiss(),
    /** For an acceptance that only a new state of the screen shows. */
    sayAccepted: () => screenReader.say(t(`modules.boxHandler.writeNews.${subject}.accepted`)),
  };
}

/** Says how a write ended, where no form stays to say it. */
export function useWriteToasts() {
  const { show } = use(ToasterContext);
  const duration = 3000;
  return {
    confirm: (title: string) =>
      show({ duration, title, iconName: IconName.CHECK_CIRCLE, alert: StatusState.SUCCESS }),
    reportRefusal: () =>
      show({
        duration,
        title: t('modules.boxHandler.writeError'),
        iconName: IconName.EXCLAMATION_CIRCLE,
        alert: StatusState.ERROR,
      }),
  };
}
