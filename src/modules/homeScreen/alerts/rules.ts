import type { Maybe } from '@/core/types/Answered';
import type { NotificationItem } from '@/core/types/notification';
import { unpaidNotice } from '@/modules/notifications';

/** Names of alerts by their positions, as the configuration lists them. */
type AlertOrder = Maybe<Record<string, string>>;

/** The alerts that apply, by their names. */
type AlertMap<Alert> = Record<string, Alert | false | undefined>;

/** The alerts that apply and are listed, in their order. */
export const getAllAlertConfigs = <Alert>(order: AlertOrder, alerts: AlertMap<Alert>): Alert[] =>
  Object.entries(order ?? {})
    .sort(([one], [other]) => Number(one) - Number(other))
    .flatMap(([, name]) => (Object.hasOwn(alerts, name) && alerts[name]) || []);

export const getAlertConfig = <Alert>(order: AlertOrder, alerts: AlertMap<Alert>): Alert | null =>
  getAllAlertConfigs(order, alerts)[0] ?? null;

/** Whether an unpaid invoice concerns this contract alone: a notice that names several marks none of them. */
export const hasUnpayedNotificationForContract = (notices: NotificationItem[], contractId: string): boolean =>
  contractId !== '' &&
  notices.some(({ keyWording, metaInfos }) => {
    if (keyWording !== unpaidNotice) return false;
    const named = [metaInfos?.find(({ key }) => key === 'contractIds')?.value].flat();
    return named.length === 1 && named[0] === contractId;
  });
