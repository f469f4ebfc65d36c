import { observer } from 'mobx-react-lite';

import { sendingButton } from '@/components/sendings/sendingButton';
import { SIMPLE_TIME_WORDED } from '@/core/utils/datePatterns';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { capitalize } from '@/core/utils/texts';
import { AlertState, IconName, InfoBlockStatus, Link, Text } from '@/design/editions/orderTracking';
import { useIsWebArea, useResolverNavigate } from '@/packages/kit';

import { isAwaited } from '../documents/gateway';
import { formatDate } from '../formats';
import { useOrderNavigation } from '../hooks/useOrderNavigation';
import { useToasts } from '../hooks/useToasts';
import type { OfferStore } from '../models/OfferStore';
import { usePlatform } from '../platform';
import { getDeliveryPeriod } from '../rules/offers';
import { getVisitDates } from '../rules/visit';
import type { AppointmentInfo } from '../types';
import { textsAt } from '../wording.fr';
import { Action, Block, Fact, Message, Notice } from './pieces';

const text = textsAt('screens.installation');

export const dayOf = (date?: string | null): string => capitalize(formatDate(date, 'EEEE d MMMM yyyy'));

export const hoursOf = (start?: string | null, end?: string | null): string =>
  start && end
    ? text('hours', {
        start: formatDate(start, SIMPLE_TIME_WORDED),
        end: formatDate(end, SIMPLE_TIME_WORDED),
      })
    : '';

export const LineCreation = ({
  appointmentInfo: { dateDemandeCreationLigne: date },
}: {
  appointmentInfo: AppointmentInfo;
}) => (
  <Block title={text('line.title')}>
    <Text>{date ? text('line.requested', { date: formatDate(date) }) : text('line.to-come')}</Text>
  </Block>
);

function Visit({ appointmentInfo }: { appointmentInfo: AppointmentInfo }) {
  const { openCalendar } = usePlatform();
  const { showError, showSuccess } = useToasts();
  const dates = getVisitDates(appointmentInfo);
  const isOver = Date.parse(dates.dateEnd) < Date.now();

  async function addToCalendar(): Promise<void> {
    const outcome = await openCalendar({ title: text('calendar.event'), ...dates });
    if (outcome === 'saved') showSuccess(text('calendar.saved'));
    else if (outcome !== 'denied') showError(text(`calendar.${outcome}`));
  }

  return (
    <>
      <Fact
        iconName={IconName.CALENDAR_CLOCK_CIRCLE}
        title={dayOf(appointmentInfo.dateRdv)}
        content={hoursOf(dates.dateStart, dates.dateEnd)}
      />
      {!isOver && <Link onClick={() => void addToCalendar()}>{text('calendar.add')}</Link>}
    </>
  );
}

interface AppointmentProps {
  appointmentInfo: AppointmentInfo;
  isCanceled: boolean;
  canModifyAppointment: boolean;
  canRescheduleAppointment: boolean;
  /** Takes one visit after the other. */
  booking: OfferStore['booking'];
  orderId: string;
  offerId: string;
}

export const AppointmentConfirmation = observer(function AppointmentConfirmation(props: AppointmentProps) {
  const { appointmentInfo, isCanceled, canModifyAppointment, canRescheduleAppointment, orderId, offerId } =
    props;
  const navigate = useResolverNavigate();
  const nativeRoute = canRescheduleAppointment ? 'RescheduleAppointmentNative' : 'ModifyAppointmentNative';
  const name = useIsWebArea() ? 'ModifyAppointment' : nativeRoute;

  function renderVisit() {
    // What was read tells of the one before.
    if (isAwaited(props.booking)) return <Text>{text('visit.awaited')}</Text>;
    if (isCanceled) return <Notice alert={AlertState.WARNING} title={text('visit.canceled')} />;
    if (!appointmentInfo.dateRdv) return <Text>{text('visit.none')}</Text>;
    return <Visit appointmentInfo={appointmentInfo} />;
  }

  return (
    <Block title={text('visit.title')}>
      {renderVisit()}
      {(canModifyAppointment || canRescheduleAppointment) && (
        <Action
          outlined={!canRescheduleAppointment}
          {...sendingButton(
            props.booking,
            text(canRescheduleAppointment ? 'visit.reschedule' : 'visit.modify'),
          )}
          onClick={() => navigate({ name, params: { orderId, offerId, action: 'modifer' } })}
        />
      )}
    </Block>
  );
});

export const BoxActivation = ({ activationDate }: { activationDate: string }) => (
  <Block title={text('activation.title')}>
    <Text>{text('activation.date', { date: formatDate(activationDate) })}</Text>
  </Block>
);

export const Contact = ({ number }: { number: string }) => (
  <Block title={text('contact.title')}>
    <Text>
      {number
        ? text('contact.number', { number: nationalizeAndSpace(number).replaceAll(' ', '\u00a0') })
        : text('contact.none')}
    </Text>
  </Block>
);

export function Delivery({ boxDeliveryInfo }: Pick<OfferStore, 'boxDeliveryInfo'>) {
  const { openUrl } = usePlatform();
  const { packageStatus, sendAt, dateDelivery, dateDeliveryLater, trackingLink } = boxDeliveryInfo;
  const period = getDeliveryPeriod(dateDelivery, dateDeliveryLater);
  const status = text(`delivery.status.${packageStatus}`) || packageStatus || text('delivery.status.unknown');
  const title = text('delivery.follow');
  return (
    <Block title={text('delivery.title')}>
      <Fact
        iconName={IconName.PARCEL}
        title={status}
        content={sendAt ? text('delivery.sent', { date: formatDate(sendAt) }) : ''}
      />
      {!!period && packageStatus !== 'LIVRE' && (
        <Fact iconName={IconName.TRUCK} title={text('delivery.estimated')} content={period} />
      )}
      {!!trackingLink && <Link onClick={() => openUrl(trackingLink, { title })}>{title}</Link>}
    </Block>
  );
}

export function InstallAppointmentError() {
  const { toList } = useOrderNavigation();
  return (
    <Block>
      <Message status={InfoBlockStatus.WARNING} title={text('error.title')} text={text('error.text')}>
        <Action onClick={toList}>{text('error.to-list')}</Action>
      </Message>
    </Block>
  );
}
