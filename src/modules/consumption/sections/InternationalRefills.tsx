/*
 * Shows the passes the line has for data abroad, or a card inviting the customer to choose one
 * when there are none. One hook reads the passes from the consumption store and builds the handler
 * that both forms share. Their buttons therefore send the same tag and open the same refill page,
 * whichever form is drawn.
 */
import { observer } from 'mobx-react-lite';

import { useStores } from '@/core/stores';
import { ActionClic } from '@/core/tags/enums';
import type { DataCounter } from '@/core/types/consumption';
import { Box, BoxContent, Button, IconName, Title } from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { RefillProgress } from '../components/RefillProgress';
import { stack } from '../components/stack';
import { useConsumptionClick, useDataRefillTag } from '../hooks/tags';
import { SideCard } from './SideCard';
import { t } from './wording.fr';

const texts = 'modules.consumption.refillsHollidayData';

interface CardProps {
  handleGoToRefills: () => void;
}

function useInternationalRefills() {
  const { consumptionStore, lineSelectoreStore } = useStores();
  const openPage = useWebView();
  const sendClick = useConsumptionClick();
  const refillPage = useDataRefillTag();
  // A contract without this list is treated like one with an empty list, so both lead to the
  // invitation.
  const refillsTravelData = consumptionStore.contract.dataCounterRefillsTravel ?? [];

  // The tag goes out first, under the refill page's name rather than the consumption page's.
  function handleGoToRefills() {
    sendClick(ActionClic.REDIRECTION, 'Choisir_un_pass_internet_voyage', refillPage, 'Recharge_data');
    // The page is opened for the line selected at the time of the press. Without a selected line
    // the id is an empty string, since the parameter has to be a string.
    const uriParams = { contractId: lineSelectoreStore.currentContractId ?? '' };
    // The web page has a single title for both forms, which is why the key under `withoutRefills`
    // also serves a line that has passes.
    const title = t(`${texts}.withoutRefills.webviewTitle`);
    void openPage({ params: { title, uriKey: 'refillsData', uriParams } });
  }

  return { handleGoToRefills, hasRefillsTravel: refillsTravelData.length > 0, refillsTravelData };
}

/**
 * Expects at least one pass: with an empty list only the title and the button would be left.
 */
function InternationalRefillsWithRefills(props: CardProps & { availableRefillsTravel: DataCounter[] }) {
  // The separator goes between passes and not after the last: with three, places 0 and 1 get one,
  // and place 2 doesn't because 2 < 2 is false. Passes are keyed by place, so a row follows its
  // position rather than a given pass when the list changes.
  const { availableRefillsTravel: passes, handleGoToRefills } = props;
  return (
    <Box>
      <BoxContent style={stack.apart}>
        <Title level="FIVE">{t(`${texts}.withRefills.title`)}</Title>
        {passes.map((pass, place) => (
          <RefillProgress key={place} counter={pass} isRechargePass separator={place < passes.length - 1} />
        ))}
        <Button variant="CONVERSION" onClick={handleGoToRefills}>
          {t(`${texts}.withRefills.button`)}
        </Button>
      </BoxContent>
    </Box>
  );
}

function InternationalRefillsWithoutRefills({ handleGoToRefills }: CardProps) {
  return (
    <SideCard
      iconName={IconName.AIR_TRAVEL}
      title={t(`${texts}.withoutRefills.title`)}
      description={t(`${texts}.withoutRefills.description`)}
    >
      <Button variant="CONVERSION" onClick={handleGoToRefills}>
        {t(`${texts}.withoutRefills.button`)}
      </Button>
    </SideCard>
  );
}

/** The line's passes for data abroad, or the invitation to buy one. */
export const InternationalRefills = observer(function InternationalRefills() {
  // The choice is made at each render from the observed store, so a pass that appears after a
  // refresh replaces the invitation without reopening the screen.
  const { handleGoToRefills, hasRefillsTravel, refillsTravelData } = useInternationalRefills();
  return hasRefillsTravel ? (
    <InternationalRefillsWithRefills
      availableRefillsTravel={refillsTravelData}
      handleGoToRefills={handleGoToRefills}
    />
  ) : (
    <InternationalRefillsWithoutRefills handleGoToRefills={handleGoToRefills} />
  );
});
