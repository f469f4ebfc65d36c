import { StyleSheet, View } from 'react-native';

import { TypeLine } from '@/core/enums';
import type { LineKind } from '@/core/enums';
import type { UriKey } from '@/core/config/tables/uri';
import type { Maybe } from '@/core/types/Answered';
import { deviceOf } from '@/core/utils/lineTypes';
import type { LineDevice } from '@/core/utils/lineTypes';
import { Link, Spacer, SpacerSize, Text, TextLevels, TypographyBold } from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { t } from '../wording.fr';

interface ODRProps {
  typeLine: LineKind;
  contractId?: Maybe<string>;
}

const texts = 'modules.myLines.offer.priceDetail';
/** The devices whose refunds can come as a discount on the invoice. */
const refundedByInvoice: LineDevice[] = ['phone', 'wirelessBox'];

/** Where a refund that was promised with a line can be asked for and followed. */
export function ODR({ typeLine, contractId }: ODRProps) {
  const openPage = useWebView();
  const title = t(`${texts}.odr-title`);
  const refund = (text: string, uriKey: UriKey, uriParams?: { id: string }) => (
    <View style={styles.refund}>
      <Text level={TextLevels.TWO}>{text}</Text>
      <Link onClick={() => void openPage({ params: { title, uriKey, uriParams } })}>
        {t(`${texts}.show-offer-link`)}
      </Link>
    </View>
  );
  return (
    <>
      <Text level={TextLevels.TWO} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
        {title}
      </Text>
      <Spacer size={SpacerSize.TWO} />
      {refundedByInvoice.includes(deviceOf(typeLine)) && (
        <>
          {refund(t(`${texts}.odr-invoice`), 'odrInvoice', { id: contractId ?? '' })}
          <Spacer size={SpacerSize.THREE} />
        </>
      )}
      {refund(
        t(`${texts}.odr-voucher`),
        typeLine === TypeLine.MOBILE ? 'odrVoucherMobile' : 'odrVoucherKubo',
      )}
    </>
  );
}

const styles = StyleSheet.create({ refund: { gap: SpacerSize.ONE } });
