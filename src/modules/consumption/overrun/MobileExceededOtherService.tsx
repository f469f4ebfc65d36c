import { useState } from 'react';

import type { Maybe } from '@/core/types/Answered';
import { Box, BoxContent, Column, Columns, Divider, Icon, IconName, Title, TitleLevels } from '@/design/app';

import { PricedRow } from '../components/PricedRow';
import { stack } from '../components/stack';
import { costOfSection } from '../lookups';
import type { OverrunSection } from '../types';
import { ContractPageLink } from './ContractPageLink';
import { OtherServicesModal } from './OtherServicesModal';
import { SectionFold } from './SectionFold';
import { t } from './wording.fr';

interface MobileExceededOtherServiceProps {
  /** Without it only the links are left. */
  hasDetail: boolean;
  idContract: string;
  yourService: Maybe<OverrunSection>;
  otherService: Maybe<OverrunSection>;
}

/** What other companies charged through the operator's invoice. */
export function MobileExceededOtherService({
  hasDetail,
  idContract,
  yourService,
  otherService,
}: MobileExceededOtherServiceProps) {
  const [isExplained, setExplained] = useState(false);
  const hasAmount = otherService?.montantTotalSectionTTC != null;
  return (
    <Box>
      <BoxContent style={stack.apart}>
        <Columns verticalAlign="ALIGNED_CENTER">
          <Column>
            <Title level={TitleLevels.FIVE}>{t('modules.consumption.myOtherServices')}</Title>
          </Column>
          <Icon
            name={IconName.INFOS_CIRCLE}
            accessibilityLabel={t('modules.consumption.aboutOtherServices')}
            onClick={() => setExplained(true)}
          />
        </Columns>
        {hasDetail && (
          <>
            <PricedRow
              label={t('modules.consumption.myServicesByThird')}
              amount={costOfSection(yourService)}
            />
            <Divider />
            <SectionFold
              // It starts anew, open, when the detail arrives.
              key={String(hasAmount)}
              open={hasAmount}
              label={t('modules.consumption.myOtherThirdServices')}
              section={otherService}
              isYourService={false}
            />
          </>
        )}
        <ContractPageLink
          uriKey="handleExpenses"
          idContract={idContract}
          nomclic="Plafonner_bloquer_mes_achats_sur_facture"
        >
          {t('modules.consumption.purchasesOnAccount')}
        </ContractPageLink>
        <ContractPageLink
          uriKey="handleSub"
          idContract={idContract}
          nomclic="Gerer_mes_abonnement_sur_facture"
        >
          {t('modules.consumption.manageSubscriptionsInvoice')}
        </ContractPageLink>
      </BoxContent>
      <OtherServicesModal openModal={isExplained} onClose={() => setExplained(false)} />
    </Box>
  );
}
