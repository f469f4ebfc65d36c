import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

import { useStores } from '@/core/stores';
import {
  Alert,
  Box,
  BoxContent,
  Divider,
  PriceLevel,
  StatusState,
  TesseraColor,
  Text,
  TypographyColor,
} from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { RootScreens } from '@/navigation/routeNames';
import { useFlag } from '@/screenHelpers/config/useFlag';

import { cardStyles } from '../components/cardStyles';
import { LabelAndPrice } from '../components/LabelAndPrice';
import { LinesError } from '../components/LinesError';
import { ODR } from '../components/ODR';
import { OptionList } from '../components/OptionList';
import { hasLostDiscounts, hasLostOptions } from '../losses';
import type { Contract } from '../models/Contract';
import type { PaidServiceEntry } from '../types';
import { useLineDetails } from '../useLineDetails';
import { useMyLinesPageTag } from '../useMyLinesPageTag';
import { t } from './wording.fr';

const text = (name: string) => t(`modules.myLines.offer.priceDetail.${name}`);

/** What the price is made of, as far as the operator lists it: the total may hold more. */
function priceRowsOf(contract: Contract): PaidServiceEntry[] {
  const { discounts, kuboDeviceSubscription, offerPrice } = contract;
  return [
    ...(offerPrice == null ? [] : [{ label: text('subscription'), price: offerPrice }]),
    ...contract.listAdditionnalOfferNoCancellablePaidService,
    ...discounts.flatMap(({ label, discountRate }) => (discountRate ? { label, price: discountRate } : [])),
    ...(kuboDeviceSubscription && kuboDeviceSubscription.price !== 0 ? [kuboDeviceSubscription] : []),
  ];
}

const Card = ({ children }: { children: ReactNode }) => (
  <Box>
    <BoxContent>{children}</BoxContent>
  </Box>
);

interface PriceBoxProps {
  contract: Contract;
  name: string;
}

const PriceBox = ({ contract, name }: PriceBoxProps) => (
  <Box>
    <BoxContent style={cardStyles.spread}>
      <Text level="TWO" typo="has-text-weight-semibold">
        {name}
      </Text>
      {priceRowsOf(contract).map(({ label, price }, index) => (
        <LabelAndPrice key={`${label}${index}`} label={label} price={price} />
      ))}
      {contract.offerTotalPriceWithBrindel !== undefined && (
        <>
          <Divider marginless />
          <LabelAndPrice
            label={text('total')}
            price={contract.offerTotalPriceWithBrindel}
            level={PriceLevel.FOUR}
          />
        </>
      )}
    </BoxContent>
    <BoxContent backgroundColor={TesseraColor.NEUTRAL_FADE} style={cardStyles.close}>
      <Text level="THREE">{`${text('subscriptionStartDate')} ${contract.subscriptionDate}`}</Text>
      <Text level="THREE">
        {contract.isContractEnded
          ? text('subscriptionEndedDate')
          : `${text('subscriptionEndDate')} ${contract.contractEndDate}`}
      </Text>
    </BoxContent>
  </Box>
);

/** What the current line costs each month, and why. */
export const PriceDetails = observer(function PriceDetails() {
  const { myLinesStore } = useStores();
  const { calculateReconstructedDataLabel, currentContract: contract } = myLinesStore;
  const { isRemoveMobileConsumptionEnabled } = useFlag('ENABLE_REMOVE_MOBILE_CONSUMPTION');
  const line = { contractId: contract.id, typeLine: contract.typeLine };
  useLineDetails(['calculateReconstructedData']);
  useMyLinesPageTag('Details_tarifs', contract.typeLine);
  const isIncomplete =
    myLinesStore.hasLostPrice ||
    hasLostOptions(myLinesStore) ||
    hasLostDiscounts(myLinesStore) ||
    myLinesStore.detail('calculateReconstructedData').hasFailed;

  return (
    <>
      {/* Where the lines themselves failed, the screen says so. */}
      {isIncomplete && !myLinesStore.isError && <LinesError />}
      <PriceBox
        contract={contract}
        name={(contract.isMobile && calculateReconstructedDataLabel) || contract.offerLabel}
      />
      {!contract.is4Gor5GKey && !isRemoveMobileConsumptionEnabled && (
        <Card>
          <ODR {...line} />
        </Card>
      )}
      {contract.hasSubscribedOrProfitableOptions && (
        <Card>
          <OptionList {...line} options={contract.subscribedOrProfitableOptions} />
        </Card>
      )}
      {!isRemoveMobileConsumptionEnabled && (
        <Alert
          status={StatusState.INFO}
          title={text('info-invoice')}
          description={
            <Text level="TWO" link typo={TypographyColor.TEXT_INFO}>
              {text('show-invoice-link')}
            </Text>
          }
          onClick={() => navigate(RootScreens.INVOICES_SCREEN)}
        />
      )}
    </>
  );
});
