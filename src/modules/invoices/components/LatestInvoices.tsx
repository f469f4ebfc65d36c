/*
 * Puts together the top of the invoice list: the offer of notices, two further notices, then the
 * cards. LatestCards can also be used alone, with its click report left out. Invoices come in
 * ready and in order; nothing is sorted or fetched here.
 */
import { StyleSheet } from 'react-native';

import { OfferEvolutionNotifications } from '@/components/notifications/OfferEvolutionNotifications';
import { SpacerSize, View } from '@/design/app';
import type { InvoiceRow } from '@/packages/invoices';

import { NO_INVOICE_STATUS } from '../constants';
import { UnpaidHeader } from '../unpaid/UnpaidHeader';
import type { ListTags } from '../useListTags';
import { InvoiceContainer } from './cards/InvoiceContainer';
import { keyOf } from './InvoiceList';
import { InvoicesNotificationsIncitations } from './InvoicesNotificationsIncitations';
import { NoInvoice } from './NoInvoice';

interface LatestInvoicesProps {
  invoices: InvoiceRow[];
  /** Why there are none, should there be none. */
  emptyStatus: NO_INVOICE_STATUS;
  /**
   * Two of its callbacks are used here: one for the notice, one for the cards.
   */
  tags: ListTags;
}

/**
 * Takes the one callback that the cards need instead of the whole set.
 */
interface LatestCardsProps extends Omit<LatestInvoicesProps, 'tags'> {
  tag?: ListTags['tagCard'];
}

/**
 * The index is part of both key and test id, so the first card gets `_lastBills0`. With an empty
 * array, the reason for it is drawn instead of cards.
 */
export function LatestCards({ invoices, emptyStatus, tag }: LatestCardsProps) {
  return (
    <View style={styles.cards}>
      {invoices.map((invoice, index) => (
        <InvoiceContainer
          key={keyOf(invoice, index)}
          invoice={invoice}
          tag={tag}
          testId={`_lastBills${index}`}
        />
      ))}
      {invoices.length === 0 && <NoInvoice invoiceStatus={emptyStatus} />}
    </View>
  );
}

/** The head of the list: what the customer should know, and the invoices of the newest month. */
export function LatestInvoices({ invoices, emptyStatus, tags }: LatestInvoicesProps) {
  // emptyStatus does two jobs: it picks the text for an empty list, and it holds back the offer of
  // notices whether or not there are invoices.
  return (
    <>
      {/* Nobody is told of invoices that they may not see. */}
      {emptyStatus !== NO_INVOICE_STATUS.NO_INVOICE_RIGHT && (
        <InvoicesNotificationsIncitations isLoadingInvoices={false} />
      )}
      <OfferEvolutionNotifications onClick={tags.tagNotice} />
      <UnpaidHeader />
      <LatestCards invoices={invoices} emptyStatus={emptyStatus} tag={tags.tagCard} />
    </>
  );
}

const styles = StyleSheet.create({ cards: { gap: SpacerSize.FOUR } });
