/*
 * Draws one line of an invoice as an accordion item: its number as the header, then its total, its
 * sections and, where there is one, its instalment. DetailRow works out how to name the total and
 * passes the rest of its props to the instalment row, which reports clicks and opens a web page.
 * One particular section gets an icon that opens an explanation.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TypeLines } from '@/core/enums';
import type { TagFields } from '@/core/tags/pageVariables';
import {
  AccordionBody,
  AccordionHeader,
  AccordionItem,
  Icon,
  IconName,
  IconSize,
  Link,
  SpacerSize,
  Text,
  TextLevels,
  TypographyBold,
} from '@/design/app';
import { formatPhoneNumber } from '@/packages/invoices';
import type { Charge, LineDetails } from '@/packages/invoices';
import { useClickTag } from '@/screenHelpers/tags/useClickTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { t } from '../wording.fr';
import { AmountRow } from './AmountRow';
import type { InvoiceDetail } from './InvoiceDetail';
import { ModalOtherServices } from './ModalOtherServices';

interface DetailRowProps {
  line: LineDetails;
  /**
   * Given to the accordion item as its open state; the row keeps none itself.
   */
  isOpen: boolean;
  detail: InvoiceDetail;
  pageParams: TagFields;
}

const texts = 'modules.invoices.myInvoice.detail';

/** The back end's label of the section that needs explaining. */
const otherServices = 'Vos services fournis par des tiers';

/**
 * Holds its own open state, so opening the explanation redraws neither the section nor the
 * accordion. The modal stays rendered and is told by a prop whether to show.
 */
function OtherServicesInfo() {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Icon
        name={IconName.INFOS_CIRCLE}
        size={IconSize.SMALL}
        accessibilityLabel={t(`${texts}.otherServicesModal.contentLinkLabel`)}
        onClick={() => setOpen(true)}
      />
      <ModalOtherServices isOpenModal={isOpen} closeModal={() => setOpen(false)} />
    </>
  );
}

/**
 * The icon depends on an exact match with the back end's label: a change in spelling or case there
 * would make the icon disappear without an error.
 */
function SectionRow({ section: { label, amount } }: { section: Charge }) {
  return (
    <AmountRow amount={amount}>
      <View style={styles.section}>
        <Text level={TextLevels.TWO} style={styles.label}>
          {label}
        </Text>
        {label === otherServices && <OtherServicesInfo />}
      </View>
    </AmountRow>
  );
}

/**
 * The amount is shown in any case, but its title is a link only when the invoice has at least one
 * entry in edps. A missing list and an empty one both give plain text.
 */
function InstalmentRow({ line, detail, pageParams }: Omit<DetailRowProps, 'isOpen'>) {
  const tagClick = useClickTag(pageParams);
  const openPage = useWebView();
  // Serves as the row's text and as the title of the page it opens, so both read the same.
  const title = t(`${texts}.easyToPay`);

  // The click is reported before the page opens. pageParams goes to both, and the promise of the
  // page is not awaited.
  function open() {
    tagClick({
      actionclic: 'Facilite_de_paiement',
      categorieclic: 'Facture_detaillee',
      nomclic: 'Clic_redirection',
    });
    void openPage({ params: { uriKey: 'paymentFacilities', title }, pageParams });
  }

  return (
    <AmountRow amount={line.spread} testId="easyToPayPrice">
      {detail.invoiceData.edps?.length ? (
        <Link onClick={open} testId="easyToPayLink">
          {title}
        </Link>
      ) : (
        <Text level={TextLevels.TWO} testId="myInvoiceDetailEasyToPay">
          {title}
        </Text>
      )}
    </AmountRow>
  );
}

/** What one line is billed for, folded under its number. */
export function DetailRow({ isOpen, ...props }: DetailRowProps) {
  // isOpen is taken out beforehand, so props holds just what InstalmentRow needs and can be spread
  // into it.
  const { line, detail } = props;
  const { label: plan } = line.plan;
  // Either sign is enough: the invoice has only landlines, or this line's plan is of that type. It
  // changes both the wording and the test id of the total.
  const isBox = detail.hasOnlyLandline || plan === TypeLines.FAI;
  // The sections often name the plan with its own price: the total then says what it is.
  const isPlanBelow = line.sections.some(({ label }) => label === plan);
  // The total is named in this order: the box subscription, then the plan, then a general wording.
  // The last is used when the plan has no label or a section below already bears it. Sections are
  // keyed by index, so equal labels do no harm, and a spread of exactly 0 hides the instalment
  // row.
  return (
    <AccordionItem open={isOpen}>
      <AccordionHeader>
        <Text level={TextLevels.ONE} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD} testId="lineNumber">
          {formatPhoneNumber(line.number ?? '')}
        </Text>
      </AccordionHeader>
      <AccordionBody>
        <View style={styles.rows}>
          <AmountRow amount={line.total}>
            <Text
              level={TextLevels.TWO}
              typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}
              testId={isBox ? 'kuboSubscription' : 'linePlanLabel'}
            >
              {isBox ? t(`${texts}.kuboSubscription`) : (!isPlanBelow && plan) || t(`${texts}.lineTotal`)}
            </Text>
          </AmountRow>
          {line.sections.map((section, index) => (
            <SectionRow key={index} section={section} />
          ))}
          {line.spread !== 0 && <InstalmentRow {...props} />}
        </View>
      </AccordionBody>
    </AccordionItem>
  );
}

/**
 * The label may shrink, so a long one wraps and leaves room for the icon beside it.
 */
const styles = StyleSheet.create({
  rows: { gap: SpacerSize.THREE },
  section: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.TWO },
  label: { flexShrink: 1 },
});
