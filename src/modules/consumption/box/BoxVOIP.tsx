/*
 * Shows what paid calls cost, a link to their detail, a gauge for each counter that can be
 * measured, and other services. Only the price waits in PeriodAmounts for the periods to be known.
 * The link and the gauges stand outside it and appear as soon as the store has their data.
 */
import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import type { BoxCounter } from '@/core/types/consumption';
import { formatTimeDuration } from '@/core/utils/durations';
import { Divider, Link } from '@/design/app';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { ConsumptionProgress } from '../components/ConsumptionProgress';
import { PricedRow } from '../components/PricedRow';
import { boxTotalOf, limitText, shareOf } from '../models/allowance';
import { BoxServices } from './BoxServices';
import { PeriodAmounts } from './PeriodAmounts';
import { t } from './wording.fr';

type Calls = NonNullable<BoxCounter['compteursConsoOptionnelVOIP']>[number];

function CallsGauge({ libelle, illimite, quantiteConsommee: used, quantiteTotal }: Calls) {
  // Nothing used is still measured: 0 passes, while null and undefined don't. An unlimited counter
  // with a total of 0 gets no gauge.
  if (used == null || quantiteTotal == null || (illimite && quantiteTotal === 0)) return null;
  // In seconds: 300 of 3725 gives "05m", "01h02m" and 8 percent. An unlimited counter with a total
  // of -1 reads "illimité" and fills the gauge.
  const total = boxTotalOf(illimite, quantiteTotal);
  return (
    <>
      <Divider />
      <ConsumptionProgress
        title={libelle}
        progressValue={formatTimeDuration(used)}
        progressLimit={`/  ${limitText(total, formatTimeDuration)}`}
        percent={shareOf(used, total)}
        isRechargePass
      />
    </>
  );
}

/** The calls that were made through the box: what they cost, and what is left of each allowance. */
export const BoxVOIP = observer(function BoxVOIP() {
  const { voip } = useStores().listePeriodesConsoFixeStore;
  const { isConsuVoIpEnabled } = useFlag('ENABLE_CONSU_VO_IP');
  const openPage = useWebView();
  const { id, price, voip: counters } = voip;
  // Reached only through the link below, which needs both the flag and an id.
  const showDetail = () =>
    void openPage({
      params: { uriKey: 'voipConsumption', uriParams: { id }, title: t('modules.consumption.callDetail') },
    });
  return (
    <>
      <PeriodAmounts kind="voip" errorTitle={t('modules.consumption.callsUnavailable')}>
        <PricedRow label={t('modules.consumption.paidCall')} amount={price} />
      </PeriodAmounts>
      {isConsuVoIpEnabled && !!id && (
        <Link onClick={showDetail}>{t('modules.consumption.seeCallDetail')}</Link>
      )}
      {counters.map((counter, index) => (
        <CallsGauge key={index} {...counter} />
      ))}
      <BoxServices />
    </>
  );
});
