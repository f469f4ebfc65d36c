import { observer } from 'mobx-react-lite';

import type { Sending } from '@/core/gateway/Sending';
import { Alert, StatusState } from '@/design/app';
import type { AlertProps } from '@/design/components/Alert';

import { t } from '../wording.fr';

interface Words {
  title?: string;
  description?: string;
}

/** What a feature says in place of the general title, the general description, or both. */
interface OwnWords {
  refused?: Words;
  unanswered?: Words;
}

/** What to say of a sending that didn't go through, in a notice or a toast. */
export function failureWords(outcome: keyof OwnWords, own: OwnWords = {}): Words {
  const general = (name: string) => t(`common.orderFailure.${outcome}.${name}`);
  return { title: general('title'), description: general('description'), ...own[outcome] };
}

interface SendingNoticeProps extends OwnWords, Pick<AlertProps, 'iconName' | 'testId'> {
  sending: Pick<Sending, 'hasFailed' | 'isUnanswered'>;
}

/**
 * Says how a sending ended, unless it went through. It stands beside the button that sends it (`sendingButton`):
 * `<SendingNotice sending={sending} />`, or with `refused={{ title: t('refused') }}` where the feature knows more.
 */
export const SendingNotice = observer(function SendingNotice({
  sending,
  refused,
  unanswered,
  ...look
}: SendingNoticeProps) {
  if (!sending.hasFailed) return null;
  return (
    <Alert
      {...look}
      isSpoken
      status={sending.isUnanswered ? StatusState.WARNING : StatusState.ERROR}
      {...failureWords(sending.isUnanswered ? 'unanswered' : 'refused', { refused, unanswered })}
    />
  );
});
