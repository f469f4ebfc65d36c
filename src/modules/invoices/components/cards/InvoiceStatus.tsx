/*
 * Draws the tags of a monthly invoice: its status when there is a label for it, then the fixed tag
 * for its kind.
 */
import { Tag, TagList, View } from '@/design/app';
import type { InvoicesStatus } from '@/packages/invoices';

import { getInvoiceStatusString, getInvoiceStatusVariant } from '../../statuses';
import { t } from '../../wording.fr';

/** How a monthly invoice stands, if that is known, beside its kind. */
export function InvoiceStatus({ status }: { status: InvoicesStatus | undefined }) {
  // Stays empty for an unknown status as well as for one without wording, such as NO_PAYMENT; the
  // kind is shown either way.
  const label = status && getInvoiceStatusString(status);
  return (
    <TagList>
      {!!label && (
        <View fullwidth={false} testID="myInvoiceStatusTag">
          <Tag small label={label} variant={getInvoiceStatusVariant(status)} />
        </View>
      )}
      <View fullwidth={false} testID="myInvoiceMonthlyTag">
        <Tag small label={t('modules.invoices.invoice.type.monthly')} />
      </View>
    </TagList>
  );
}
