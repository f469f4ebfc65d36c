import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';

import { useStores } from '@/core/stores';
import type { DataCounter } from '@/core/types/consumption';
import { formatBytes } from '@/core/utils/quantities';
import {
  Accordion,
  AccordionBody,
  AccordionHeader,
  AccordionItem,
  Divider,
  Text,
  TypographyBold,
  View,
} from '@/design/app';

import { ConsumptionProgress } from '../components/ConsumptionProgress';
import { RefillProgress } from '../components/RefillProgress';
import { stack } from '../components/stack';
import { limitText, shareOf, totalOf, unlimited } from '../models/allowance';
import { t } from '../wording.fr';
import { MainCounter } from './MainCounter';

function OptionProgress({ counter }: { counter: DataCounter }) {
  const used = counter.quantiteConsommee ?? 0;
  const total = totalOf(counter) ?? unlimited;
  return (
    <ConsumptionProgress
      title={counter.libelleCompteur}
      percent={shareOf(used, total)}
      progressValue={formatBytes(used, { decimals: 1 })}
      progressLimit={`/ ${limitText(total, formatBytes)}`}
    />
  );
}

/** The refills that wait for their turn. */
function OtherRefills({ counters }: { counters: DataCounter[] }) {
  return (
    <Accordion>
      <AccordionItem inset={0}>
        <AccordionHeader>
          <Text typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>{t('modules.consumption.otherRecharge')}</Text>
        </AccordionHeader>
        <AccordionBody>
          <View style={stack.apart}>
            {counters.map((counter, place) => (
              <Fragment key={place}>
                {place > 0 && <Divider marginless />}
                <RefillProgress counter={counter} />
              </Fragment>
            ))}
          </View>
        </AccordionBody>
      </AccordionItem>
    </Accordion>
  );
}

/** The current line's data: that of its plan, the refill in use, its options, and the refills to come. */
export const DataConsumption = observer(function DataConsumption() {
  const { options, otherRecharge, recharge } = useStores().consumptionStore.contract.dataCounter;
  return (
    <>
      <MainCounter />
      {recharge?.[0] && (
        <>
          <Divider marginless />
          <RefillProgress counter={recharge[0]} />
        </>
      )}
      {options?.map((counter, place) => (
        <Fragment key={place}>
          <Divider marginless />
          <OptionProgress counter={counter} />
        </Fragment>
      ))}
      {!!otherRecharge?.length && <OtherRefills counters={otherRecharge} />}
    </>
  );
});
