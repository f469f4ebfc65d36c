import { amountOf, hasFailedField } from '@/core/gateway/failedItems';
import type { Maybe } from '@/core/types/Answered';
import { addEuros } from '@/core/utils/money';
import { isNotNullNorUndefined } from '@/core/utils/values';
import { Box, BoxContent, Divider, Title, TitleLevels } from '@/design/app';

import { PricedFold } from '../components/PricedFold';
import { Purchases } from '../components/Purchases';
import { stack } from '../components/stack';
import type { BoughtRefills, OverrunSection } from '../types';
import { ContractPageLink } from './ContractPageLink';
import { SectionFold } from './SectionFold';
import { t } from './wording.fr';

interface MobileExceededYourServiceProps {
  /** Without it there are no amounts: 0 would read as nothing charged. */
  hasDetail: boolean;
  idContract: string;
  yourCom: Maybe<OverrunSection>;
  /** Undefined when nobody knows them. */
  rechargeData: Maybe<BoughtRefills>;
}

/** What the operator itself charged: calls, messages and data beyond the plan, and refills. */
export function MobileExceededYourService({
  hasDetail,
  idContract,
  yourCom,
  rechargeData,
}: MobileExceededYourServiceProps) {
  const refills = (rechargeData?.items ?? []).filter(isNotNullNorUndefined).map((refill) => ({
    label: refill.libelle ?? '',
    date: refill.dateAchat,
    amount: amountOf(refill, 'prixAchat'),
  }));
  const hasLostRefills = hasFailedField(rechargeData, 'items');
  return (
    <Box>
      <BoxContent style={stack.apart}>
        <Title level={TitleLevels.FIVE}>{t('modules.consumption.myValmorinServices')}</Title>
        {hasDetail && (
          <SectionFold
            label={t('modules.consumption.myCom')}
            caption={t('overtakingOrNotIncludeMobile')}
            section={yourCom}
            isYourService
          />
        )}
        <ContractPageLink
          uriKey="interComPrices"
          idContract={idContract}
          nomclic="Consulter_tarifs_a_letranger"
        >
          {t('modules.consumption.consultPriceAtInternational')}
        </ContractPageLink>
        {rechargeData !== undefined && (
          <>
            <Divider />
            <PricedFold
              label={t('modules.consumption.myRecharges')}
              caption={t('modules.consumption.myOtherServicesAndProducts')}
              amount={hasLostRefills ? undefined : addEuros(refills.map(({ amount }) => amount))}
              disabled={refills.length === 0}
            >
              <Purchases purchases={refills} />
            </PricedFold>
          </>
        )}
      </BoxContent>
    </Box>
  );
}
