/*
 * Shows the slot of a visit, a link that adds it to the calendar and, where the rules allow it, a
 * button that leads to a web page for changing it. The parts read the visit from the store's
 * `routeParams` and are observers, so they follow its changes. Once the web page is left, the
 * button has the store read the notice again. Failures of the calendar or of that reading end in a
 * toast.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';

import { useStores } from '@/core/stores';
import { Alert, Button, IconName, Link, StatusState, Text, Title } from '@/design/app';
import { calendar } from '@/platform/calendar';
import { useIsThere } from '@/screenHelpers/screen/useIsThere';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { usePagesLeft } from '@/screenHelpers/webPages/usePagesLeft';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { canBeChanged, dayOf, isRepair, timeSlotOf } from '../../rules';
import { categorieclic, detailsPage } from '../../tags';
import { AppointmentState } from '../../types';
import { useFailureToast } from '../../useFailureToast';
import { t } from '../../wording.fr';
import { ModalOsSettings } from './ModalOsSettings';

const texts = 'modules.uberization.details.tabs.myAppointment';

/**
 * The prompt's state lives here because the outcome of adding the event decides whether it opens.
 */
const CalendarLink = observer(function CalendarLink() {
  const { uberizationStore, kaleon } = useStores();
  const visit = uberizationStore.routeParams;
  const [isPromptOpen, setPromptOpen] = useState(false);
  const tagClick = useClickTag(detailsPage(visit));
  const showFailure = useFailureToast();

  async function addToCalendar() {
    try {
      const outcome = await calendar.addEvent({
        title: t(`${texts}.calendar.title`),
        notes: t(`${texts}.calendar.content`),
        start: new Date(visit.dateRdv ?? ''),
        end: new Date(visit.dateFinRdv ?? ''),
      });
      // A blocked calendar is an outcome, not an exception: it opens the prompt, while the `catch`
      // below handles real errors with a trace and a toast. An outcome other than these two
      // changes nothing on the screen.
      if (outcome === 'blocked') setPromptOpen(true);
      // Only a saved event is tagged, and only when the visit has a status.
      if (outcome === 'saved' && visit.statut) tagClick({ categorieclic, nomclic: 'Ajouter_agenda' });
    } catch (error) {
      kaleon.traceError(error, 'addToCalendar');
      showFailure('calendar');
    }
  }

  return (
    <>
      <Link onClick={() => void addToCalendar()}>{t(`${texts}.date.addToCalendar`)}</Link>
      <ModalOsSettings isOpen={isPromptOpen} onClose={() => setPromptOpen(false)} />
    </>
  );
});

const ModifyButton = observer(function ModifyButton() {
  const { uberizationStore: store } = useStores();
  const pageParams = detailsPage(store.routeParams);
  const tagClick = useClickTag(pageParams);
  const openPage = useWebView();
  const isThere = useIsThere();
  const showFailure = useFailureToast();
  const title = t(`${texts}.cta.label`);

  // Only the notice tells whether the page changed the slot.
  usePagesLeft(async (isLater) => {
    // The notice is read first, so that happens however the page was left. The toast needs all
    // three: nothing read, `isLater` false and the screen still there. `isThere` comes last
    // because the user may leave while the notice is being read.
    if (!(await store.readNotice()) && !isLater && isThere()) showFailure('refresh');
  });

  // The tag goes out at once on the press, before the wait for the service id, so it counts even
  // if the page is not opened in the end.
  async function open() {
    tagClick({ categorieclic, nomclic: 'Modifier_mon_rdv' });
    // Missing ids become empty strings, so the parameters hold no `undefined`.
    const { contractId = '', idRdv = '' } = store.routeParams;
    const uriParams = { noReference: contractId, rdvID: idRdv, srvId: await store.findSrvId() };
    // `as const` keeps `uriKey` as the exact literal instead of a plain string.
    const params = { title, uriKey: 'modifyAppointment', uriParams } as const;
    // Asked after the wait for the service id: if the user has left the screen by then, no page
    // opens over another one.
    if (isThere()) await openPage({ params, pageParams });
  }

  return (
    <Button variant="PRIMARY" loading={store.contracts.isLoading} onClick={() => void open()}>
      {title}
    </Button>
  );
});

/**
 * A repair gets a title and the SAV wording; any other visit gets the RACC wording and no title.
 * Without `dateRdv` the line with day and slot is left out.
 */
export const MyAppointmentTab = observer(function MyAppointmentTab() {
  const { routeParams: visit, isLoading } = useStores().uberizationStore;
  const { dateRdv, dateFinRdv, statut } = visit;
  return (
    <>
      {isRepair(visit) && (
        <Title level="THREE" skeleton={isLoading}>
          {t(`${texts}.title`)}
        </Title>
      )}
      {statut === AppointmentState.ON_HOLD && (
        <Alert
          status={StatusState.INFO}
          iconName={IconName.EXCLAMATION_CIRCLE}
          description={t(`${texts}.onHold.alert`)}
        />
      )}
      <View>
        <Text skeleton={isLoading}>{t(`${texts}.date.subTitle${isRepair(visit) ? 'SAV' : 'RACC'}`)}</Text>
        {!!dateRdv && (
          <Title level="FIVE" skeleton={isLoading}>
            {`${dayOf(dateRdv)} ${timeSlotOf(dateRdv, dateFinRdv)}`}
          </Title>
        )}
      </View>
      <CalendarLink />
      {canBeChanged(visit) && <ModifyButton />}
    </>
  );
});
