/*
 * Shows the phone number of the selected contract as a heading, spaced in its national form, and
 * renders nothing when the formatted number is empty.
 */
import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { Title } from '@/design/app';

/** The number of the current line. */
export const DisplayLineCancelledCustomer = observer(function DisplayLineCancelledCustomer() {
  const number = nationalizeAndSpace(useStores().lineSelectoreStore.currentContract?.numeroTel ?? '');
  return number ? (
    <Title level="TWO" testId="phoneNumber">
      {number}
    </Title>
  ) : null;
});
