import { observer } from 'mobx-react-lite';

import type { LastInvoice } from '@/core/types/invoice';
import { formatDateToDayMonth } from '@/core/utils/dateTexts';
import {
  Box,
  BoxContent,
  Column,
  Columns,
  Price,
  PriceLevel,
  Text,
  TextLevels,
  Title,
  TitleLevels,
} from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { BottomTapScreens } from '@/navigation/routeNames';
import { useInvoices } from '@/screenHelpers/customer/useInvoices';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';

import { t } from './wording.fr';

const texts = 'modules.myLinesNew.solvantaCockpit.lastInvoice';

interface LastInvoiceWidgetProps {
  invoice: LastInvoice | undefined;
  isCancelledCustomer?: boolean;
}

/** An invoice in short, which leads to all of them. */
export function LastInvoiceWidget({ invoice, isCancelledCustomer }: LastInvoiceWidgetProps) {
  if (!invoice) return null;
  const title = isCancelledCustomer
    ? 'modules.myLinesNew.cancelledLineScreen.lastInvoiceTitle'
    : `${texts}.title`;
  return (
    <Box onClick={() => navigate(BottomTapScreens.INVOICES_NAVIGATOR)}>
      <BoxContent>
        <Columns verticalAlign="ALIGNED_START">
          <Column>
            <Title level={TitleLevels.FIVE}>{t(title)}</Title>
            <Text level={TextLevels.TWO}>
              {t(`${texts}.date`, { date: formatDateToDayMonth(invoice.date) })}
            </Text>
          </Column>
          <Column narrow align="ALIGNED_END">
            <Price amount={invoice.amount ?? undefined} level={PriceLevel.FIVE} />
          </Column>
        </Columns>
      </BoxContent>
    </Box>
  );
}

/** The last invoice of the current line, for whoever may know what the line costs. */
export const LastInvoiceOfLine = observer(function LastInvoiceOfLine() {
  const { isRestricted } = useProfileRights();
  const { displayedInvoice } = useInvoices();
  return isRestricted ? null : <LastInvoiceWidget invoice={displayedInvoice} />;
});
