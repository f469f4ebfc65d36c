/*
 * Shows the installation appointment of an offer, with its confirmation, contact and delivery
 * details, or an error when nothing is known of it. The offer store supplies the data, and its
 * booking also decides whether the box activation is shown. The form for changing the visit opens
 * in a sheet over the page, governed by the route and not by local state.
 */
import isEmpty from 'lodash/isEmpty';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { useKaleon, useResolverBack, useResolverParams } from '@/packages/kit';

import type { OrderOffer } from '../components/contexts';
import { OfferFrame } from '../components/frames';
import {
  AppointmentConfirmation,
  BoxActivation,
  Contact,
  Delivery,
  InstallAppointmentError,
  LineCreation,
} from '../components/installation';
import { Sheet } from '../components/pieces';
import { isAwaited } from '../documents/gateway';
import { t } from '../wording.fr';
import { ModifyAppointmentModal } from './ModifyAppointment';

const InstallAppointment = observer(function InstallAppointment({ order, offer }: OrderOffer) {
  const { logger } = useKaleon();
  // The effect event reads the current logger without being a dependency, so the empty list below
  // gives one trace per mount. It stands before the early return, so the error view is traced as
  // well.
  const trace = useEffectEvent(() => logger?.traceScreen('InstallAppointmentScreen'));
  useEffect(() => trace(), []);

  const action = useResolverParams()?.action;
  // The sheet is open for as long as the route carries an action, so closing it means going back,
  // not setting a flag.
  const [back] = useResolverBack();

  const { appointmentInfo } = offer;
  // An empty object passes the first test, hence isEmpty: it would otherwise give a page without
  // details.
  if (!appointmentInfo || isEmpty(appointmentInfo)) return <InstallAppointmentError />;
  return (
    <>
      <LineCreation appointmentInfo={appointmentInfo} />
      <AppointmentConfirmation
        appointmentInfo={appointmentInfo}
        isCanceled={offer.isAppointmentCanceled}
        canModifyAppointment={offer.canModifyAppointment}
        canRescheduleAppointment={offer.canRescheduleAppointment}
        booking={offer.booking}
        orderId={order.id}
        offerId={offer.id}
      />
      {/* The box is activated at the visit, which may just have been moved. */}
      {!!appointmentInfo.dateActivation && !isAwaited(offer.booking) && (
        <BoxActivation activationDate={appointmentInfo.dateActivation} />
      )}
      <Contact number={offer.installPhoneNumber} />
      <Delivery boxDeliveryInfo={offer.boxDeliveryInfo} />
      {/* In the web customer area the form is a dialog over this page, with an address of its own. */}
      <Sheet active={!!action} title={t('routes.modify-appointment.title')} onClose={back}>
        <ModifyAppointmentModal order={order} offer={offer} />
      </Sheet>
    </>
  );
});

export const InstallAppointmentScreen = () => (
  <OfferFrame
    page="Details_rdv"
    shows={['consulterDemandeLogistique', 'consulterEligibiliteFixe']}
    content={InstallAppointment}
  />
);
