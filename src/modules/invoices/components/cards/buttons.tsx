/*
 * Offers two arrangements of the same two actions, opening an invoice and downloading its
 * document. The caller chooses by whether the invoice is to be paid and supplies both handlers.
 */
import { StyleSheet } from 'react-native';

import { Button, Link, SpacerSize, TypographyAlign, View } from '@/design/app';
import type { ButtonVariant } from '@/design/app';
import type { InvoiceRow } from '@/packages/invoices';

import { DownloadLink } from '../DownloadLink';

interface ButtonsProps {
  buttonTitle: string;
  invoice: InvoiceRow;
  onClick: () => void;
  /**
   * Only reports the press; the download itself is up to DownloadLink.
   */
  onDownlinkClick: () => void;
  testId?: string | undefined;
}

/**
 * Both arrangements use the same id, so a test finds the main action in either: `_lastBills0`
 * gives `invoiceActionsConsultPay_lastBills0`. Without a suffix, the bare stem remains.
 */
const testIdOf = ({ testId = '' }: ButtonsProps) => `invoiceActionsConsultPay${testId}`;

/** For an invoice that is to be paid: paying comes first. */
export function ButtonsWithPay(props: ButtonsProps & { variant: ButtonVariant }) {
  return (
    <>
      <Button variant={props.variant} onClick={props.onClick} testId={testIdOf(props)}>
        {props.buttonTitle}
      </Button>
      <DownloadLink invoice={props.invoice} tagClicDownload={props.onDownlinkClick} />
    </>
  );
}

/**
 * With nothing to pay, the download comes first and opening the invoice is a plain link below it.
 */
export function ButtonsWithoutPay(props: ButtonsProps) {
  return (
    <>
      <DownloadLink invoice={props.invoice} tagClicDownload={props.onDownlinkClick} />
      <View style={styles.link}>
        <Link typo={TypographyAlign.TEXT_CENTERED} onClick={props.onClick} testId={testIdOf(props)}>
          {props.buttonTitle}
        </Link>
      </View>
    </>
  );
}

// The link's touch area reaches beyond its text, and must not cover the button.
const styles = StyleSheet.create({ link: { paddingVertical: SpacerSize.ONE } });
