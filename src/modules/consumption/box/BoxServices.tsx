/*
 * Shows the price of other purchases and, when the contract has an id for them, a link to their
 * detail page. The price comes with the contract, so callers place this outside PeriodAmounts.
 */
import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { Divider, Link } from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { PricedRow } from '../components/PricedRow';
import { t } from './wording.fr';

/**
 * A key in itself, and the start of three others: Title, SubTitle and Detail are added below.
 */
const texts = 'modules.consumption.vodContentsAndServices';

/** What else was bought through the box, and is paid with its invoice. */
export const BoxServices = observer(function BoxServices() {
  const { id, price } = useStores().consumptionStore.contract.boxService;
  const openPage = useWebView();
  const showDetail = (id: string) =>
    void openPage({ params: { uriKey: 'vodConsumptionServices', uriParams: { id }, title: t(texts) } });
  return (
    <>
      <Divider />
      <PricedRow label={t(`${texts}Title`)} caption={t(`${texts}SubTitle`)} amount={price} />
      {!!id && <Link onClick={() => showDetail(id)}>{t(`${texts}Detail`)}</Link>}
    </>
  );
});
