import { formatAmount } from '@/core/utils/money';
import { Alert, IconName, Link, StatusState, Text } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { UnpaidType } from '@/packages/invoices';
import type { UnpaidParams } from '@/packages/invoices';

import { InvoiceRoutes } from '../routeNames';
import { t } from '../wording.fr';
import { undisputedOf } from './debts';

interface UnpaidNotificationProps {
  unpaidParams: UnpaidParams;
  /** It stands on the screen that its link would lead to. */
  isUnpaidList?: boolean;
}

interface DebtAlertProps extends UnpaidNotificationProps {
  status: StatusState;
  title: string;
  content?: string;
  linkTestId: string;
}

const texts = 'modules.invoices.unpaidInvoice.notification';

function DebtAlert({ unpaidParams, isUnpaidList, status, title, content, linkTestId }: DebtAlertProps) {
  const hasLink = !isUnpaidList && !!unpaidParams.payments?.length;
  const open = () => navigate(InvoiceRoutes.UNPAID_INVOICES_SCREEN, { unpaidParams });
  return (
    <Alert
      status={status}
      iconName={IconName.ALERT}
      title={title}
      description={
        <>
          {!!content && <Text>{content}</Text>}
          {hasLink && (
            <Link onClick={open} testId={linkTestId}>
              {t(`${texts}.link`)}
            </Link>
          )}
        </>
      }
    />
  );
}

function DisputeNotification(props: UnpaidNotificationProps) {
  const { unpaid, dispute } = props.unpaidParams.amount;
  const amounts = { amount: formatAmount(unpaid), dispute: formatAmount(dispute) };
  const undisputed = formatAmount(undisputedOf(props.unpaidParams));
  return (
    <DebtAlert
      {...props}
      status={StatusState.INFO}
      title={t(`${texts}.titleDisputeInvoice`, amounts)}
      content={t(`${texts}.contentDisputeInvoice`, { amount: undisputed })}
      linkTestId="disputeInvoiceNotificationLink"
    />
  );
}

function MoratoryNotification(props: UnpaidNotificationProps) {
  const amount = formatAmount(props.unpaidParams.amount.moratory);
  return (
    <DebtAlert
      {...props}
      status={StatusState.WARNING}
      title={t(`${texts}.titleMoratoryInvoice`)}
      content={t(`${texts}.contentMoratoryInvoice`, { amount })}
      linkTestId="moratoryInvoiceNotificationLink"
    />
  );
}

/** What one billing account owes: a plain debt, a partly disputed one, or one that is paid back in instalments. */
export function UnpaidNotification(props: UnpaidNotificationProps) {
  const { amount, unpaidType } = props.unpaidParams;
  switch (unpaidType) {
    case UnpaidType.UNPAID:
      return (
        <DebtAlert
          {...props}
          status={StatusState.WARNING}
          title={t(`${texts}.titleUnpaidInvoice`, { amount: formatAmount(amount.unpaid) })}
          linkTestId="unpaidInvoiceNotificationLink"
        />
      );
    case UnpaidType.PARTIAL_DISPUTE:
      return <DisputeNotification {...props} />;
    case UnpaidType.MORATORY:
      return <MoratoryNotification {...props} />;
    default:
      return null;
  }
}
