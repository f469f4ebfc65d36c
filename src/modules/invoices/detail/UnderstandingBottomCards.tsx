import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TagFields } from '@/core/tags/pageVariables';
import {
  Box,
  BoxContent,
  Icon,
  IconName,
  IconSize,
  Image,
  SpacerSize,
  Text,
  TextLevels,
  Title,
  TitleLevels,
  TypographyBold,
} from '@/design/app';
import type { ImageSource } from '@/design/components/BackgroundImage';
import { IMComponent } from '@/modules/assistance';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { t } from '../wording.fr';

const mobileSupport = require('@/assets/invoices/mobile_support.webp') as ImageSource;

const texts = 'modules.invoices.myInvoice.detail.bottomCards';

const cards = {
  chooseMyDate: { linkKey: 'billingPreferences', nomclic: 'Preference_de_facturation' },
  knowMyBill: { linkKey: 'understandingInvoice', nomclic: 'Comprendre_ma_facture' },
} as const;

interface PageCardProps {
  name: keyof typeof cards;
  pageParams: TagFields;
  /** Its icon or picture. */
  children: ReactNode;
}

function PageCard({ name, pageParams, children }: PageCardProps) {
  const tagClick = useClickTag(pageParams);
  const openPage = useWebView();
  const title = t(`${texts}.${name}.title`);

  function navClick() {
    const { linkKey, nomclic } = cards[name];
    tagClick({ categorieclic: 'Facture_detaillee', nomclic });
    void openPage({
      params: { uriKey: linkKey, title: t(`${texts}.${name}.titleWebview`) || title },
      pageParams,
    });
  }

  return (
    <Box onClick={navClick}>
      <BoxContent style={styles.card}>
        <View style={styles.picture}>{children}</View>
        <View style={styles.words}>
          <Text level={TextLevels.ONE} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
            {title}
          </Text>
          <Text level={TextLevels.TWO}>{t(`${texts}.${name}.label`)}</Text>
        </View>
      </BoxContent>
    </Box>
  );
}

type CardProps = Pick<PageCardProps, 'pageParams'>;

const ChooseMyDate = (props: CardProps) => (
  <PageCard name="chooseMyDate" {...props}>
    <Icon name={IconName.CALENDAR_PLUS} size={IconSize.LARGE} />
  </PageCard>
);

const KnowMyBill = (props: CardProps) => (
  <PageCard name="knowMyBill" {...props}>
    <Image src={mobileSupport} width={64} height={64} resizeMode="contain" />
  </PageCard>
);

/** Where to go from an invoice: the billing preferences, and help with reading it. */
export const UnderstandingBottomCards = observer(function UnderstandingBottomCards({
  pageParams,
}: {
  pageParams: TagFields;
}) {
  const { isImInvoiceDetailsEnabled } = useFlag('ENABLE_IM_INVOICE_DETAILS');
  return (
    <>
      <ChooseMyDate pageParams={pageParams} />
      <Title level={TitleLevels.FOUR}>{t('modules.assistance.IM_section.title')}</Title>
      <KnowMyBill pageParams={pageParams} />
      <IMComponent enabled={isImInvoiceDetailsEnabled} showlabel={false} isPrimary />
    </>
  );
});

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.FOUR },
  picture: { width: 64, alignItems: 'center' },
  words: { flex: 1, gap: SpacerSize.ONE },
});
