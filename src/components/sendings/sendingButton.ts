import type { Sending } from '@/core/gateway/Sending';

import { t } from '../wording.fr';

/**
 * The state of a button that sends something: busy until the response, then saying that this is checked until what it
 * changes has been read. For an observer: `<Button {...sendingButton(sending, t('pay'))} onClick={pay} />`.
 */
export const sendingButton = (
  { isBusy, isChecking }: Pick<Sending, 'isBusy' | 'isChecking'>,
  label: string,
) => ({
  loading: isBusy,
  disabled: isChecking,
  children: isChecking ? t('common.checking') : label,
});
