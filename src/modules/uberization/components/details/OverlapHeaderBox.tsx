/*
 * Shows a box with a button that opens a web page about the visit. What differs between a repair
 * and a connection, such as texts, look, page and tag, sits in two constants; the component picks
 * one and treats both alike.
 */
import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { Button, Text, Title } from '@/design/app';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { isRepair } from '../../rules';
import { categorieclic, detailsPage } from '../../tags';
import { AppointmentState } from '../../types';
import { t } from '../../wording.fr';
import { VisitBox } from '../VisitHero';

/**
 * Has the same keys as `connection`, so one destructuring serves both. `as const` keeps values
 * such as `variant` and `uriKey` as literals instead of plain strings.
 */
const repair = {
  texts: 'modules.uberization.details.checkListSAV',
  variant: 'SECONDARY',
  uriKey: 'followIncident',
  nomclic: 'Revoir_le_detail',
} as const;

const connection = {
  texts: 'modules.uberization.details.checkListRACC',
  variant: 'PRIMARY',
  uriKey: 'followActivation',
  nomclic: 'Verifier_la_checklist',
} as const;

/** Leads to the check list of a connection, or to the incident that is to be repaired. */
export const OverlapHeaderBox = observer(function OverlapHeaderBox() {
  const visit = useStores().uberizationStore.routeParams;
  const { texts, variant, uriKey, nomclic } = isRepair(visit) ? repair : connection;
  const pageParams = detailsPage(visit);
  const tagClick = useClickTag(pageParams);
  const openPage = useWebView();

  function open() {
    // The button is hidden for ON_HOLD only, so it can be pressed while the status is still
    // missing. Such a press neither tags nor opens anything.
    if (!visit.statut) return;
    tagClick({ categorieclic, nomclic });
    void openPage({ params: { title: t(`${texts}.webviewTitle`), uriKey }, pageParams });
  }

  return (
    <VisitBox>
      <Title level="THREE">{t('modules.uberization.details.blocTitle')}</Title>
      <Text>{t(`${texts}.subTitle`)}</Text>
      {visit.statut !== AppointmentState.ON_HOLD && (
        <Button variant={variant} onClick={open}>
          {t(`${texts}.cta`)}
        </Button>
      )}
    </VisitBox>
  );
});
