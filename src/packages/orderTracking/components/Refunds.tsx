import { observer } from 'mobx-react-lite';

import { format } from '@/core/utils/money';
import { IconName } from '@/design/editions/orderTracking';

import { formatDate } from '../formats';
import { usePlatform } from '../platform';
import type { getOdrAndRecovery } from '../rules/payments';
import type { Promotion, TradeIn } from '../types';
import { textsAt } from '../wording.fr';
import { Block, Entry, Fact } from './pieces';

const text = textsAt('components.refunds');

function Refund({ libelle, montant, downloadLink }: Promotion) {
  const { openUrl } = usePlatform();
  const label = libelle ?? text('refund');
  const amount = montant ? format(Math.abs(montant)) : '';
  if (!downloadLink) return <Fact iconName={IconName.SUN_EURO} title={label} content={amount} />;
  const hint = [amount, text('conditions')].filter(Boolean).join(' · ');
  return (
    <Entry
      iconName={IconName.SUN_EURO}
      label={label}
      hint={hint}
      onClick={() => openUrl(downloadLink, { title: label })}
    />
  );
}

const describe = ({
  montantEstimeReprise: estimate,
  datePaiementBonusAuPlusTot: date,
  montant: bonus,
}: TradeIn & Promotion) =>
  [
    estimate && text('estimate', { amount: format(estimate) }),
    bonus && text('bonus', { amount: format(Math.abs(bonus)) }),
    date && text('paid-from', { date: formatDate(date) }),
  ]
    .filter(Boolean)
    .join('\n');

/** What the customer gets back: refund offers, and the trade-in of the old phone. */
export const Refunds = observer(function Refunds({
  promotions,
  mobileRecovery,
}: ReturnType<typeof getOdrAndRecovery>) {
  if (promotions.length + mobileRecovery.length === 0) return null;
  return (
    <Block title={text('title')}>
      {promotions.map((promotion, place) => (
        <Refund key={place} {...promotion} />
      ))}
      {mobileRecovery.map((tradeIn, place) => (
        <Fact
          key={place}
          iconName={IconName.MOBILE_EURO}
          title={text('trade-in')}
          content={describe(tradeIn)}
        />
      ))}
    </Block>
  );
});
