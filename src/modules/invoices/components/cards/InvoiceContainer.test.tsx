/*
 * Renders the invoice card inside real-looking operator stores and checks what the customer reads,
 * what is reported and where a press leads. Each test goes through show, which fills in a complete
 * monthly invoice and lets the test override single fields. Navigation and the click report are
 * mocks shared by the tests and cleared before each one, so exact call lists can be compared.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { navigate } from '@/navigation/navigate';
import { InvoicesStatus, InvoicesType, PurchaseType } from '@/packages/invoices';
import type { InvoiceRow } from '@/packages/invoices';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../../../operator/operator';
import { InvoiceContainer } from './InvoiceContainer';

// Jest lifts this above the imports, so the card gets the mock as well.
jest.mock('@/navigation/navigate', () => ({ navigate: jest.fn() }));

const tag = jest.fn();
let stores: RootStore;

// Built once for the whole run, since the tests only read from them.
beforeAll(async () => {
  stores = await operatorStores(new Operator());
});
// Forgets earlier calls but keeps the mocks themselves; without it, the exact call lists below
// would include those of earlier rows.
beforeEach(() => jest.clearAllMocks());

/**
 * facts are spread last, so they win over the defaults. At 22:30 UTC on 31 July it is 00:30 on 1
 * August in Paris, hence the month expected below.
 */
function show(facts: Partial<InvoiceRow>) {
  const invoice: InvoiceRow = {
    id: '1',
    type: InvoicesType.MONTHLY,
    status: InvoicesStatus.NONE,
    // In Paris, it is August already.
    date: '2024-07-31T22:30:00Z',
    debitDate: '2024-08-16T12:00:00Z',
    amount: 23.99,
    lines: [],
    actions: {},
    ...facts,
  };
  render(
    <StoresContext value={stores}>
      <InvoiceContainer invoice={invoice} tag={tag} />
    </StoresContext>,
  );
  // Handed back so that a test can check that this invoice was passed on to the screen.
  return invoice;
}

const { IN_PROGRESS, NO_PAYMENT, PAID, PENDING, SCHEDULED_UNPAID, UNKNOWN, UNPAID } = InvoicesStatus;

// Columns: status, payment type, status label, due date text, button text and reported click. An
// undefined label or due text means that its element must be absent.
test.each([
  [PENDING, 'PA', 'À régler', 'Prélèvement le 16/08/2024', 'Voir et payer', 'payer'],
  [PENDING, 'AUTRE', 'À régler', 'À régler avant le 16/08/2024', 'Voir et payer', 'payer'],
  [UNPAID, 'PA', 'Impayée', undefined, 'Voir et payer', 'payer'],
  [
    IN_PROGRESS,
    'PA',
    'Prélèvement en cours',
    'Prélèvement le 16/08/2024',
    'Consulter le détail',
    'consulter',
  ],
  [SCHEDULED_UNPAID, 'PA', 'Échéancier en cours', undefined, 'Consulter le détail', 'consulter'],
  [PAID, 'PA', 'Payée', undefined, 'Consulter le détail', 'consulter'],
  [UNKNOWN, 'PA', 'Statut indisponible', undefined, 'Consulter le détail', 'consulter'],
  [NO_PAYMENT, 'PA', undefined, undefined, 'Consulter le détail', 'consulter'],
])(
  'a monthly invoice that is "%s" (%s) says so, and leads to its screen',
  (status, paymentType, label, due, action, report) => {
    const invoice = show({ status, paymentType });
    expect(screen.getByText('Août 2024')).toBeTruthy();
    if (label) expect(screen.getByTestId('myInvoiceStatusTag')).toHaveTextContent(label);
    else expect(screen.queryByTestId('myInvoiceStatusTag')).toBeNull();
    if (due) expect(screen.getByTestId('inDebitDate')).toHaveTextContent(due);
    else expect(screen.queryByTestId('inDebitDate')).toBeNull();

    // The button and the card around it must do the same. Exactly two reports for two presses also
    // show that a press on the button is not counted twice.
    fireEvent.press(screen.getByText(action));
    fireEvent.press(screen.getByText('Août 2024'));
    expect(tag.mock.calls).toEqual([[report], [report]]);
    expect(navigate).toHaveBeenLastCalledWith('MyInvoice', { invoice });
  },
);

// Five lines run from 0639980100 to 0639980104: two are named and three are left over. The escaped
// character is a non-breaking space.
test.each([
  [2, []],
  [3, ['+1\u00a0ligne']],
  [5, ['+3\u00a0lignes']],
])('of %i lines, two are named', (count, more) => {
  show({ lines: Array.from({ length: count }, (_, index) => `063998010${index}`) });
  const texts = ['06 39 98 01 00', '06 39 98 01 01', ...more];
  // The count catches a third number or an unexpected remainder, which looking up the wanted texts
  // alone would miss.
  expect(screen.getAllByText(/^06 39|^\+/)).toHaveLength(texts.length);
  for (const text of texts) expect(screen.getByText(text)).toBeTruthy();
});

// The purchase has a product name of one blank, which must count as no name.
test.each([
  [{ type: InvoicesType.MANUAL }, 'Facture ponctuelle'],
  [{ type: InvoicesType.PURCHASE, purchaseType: PurchaseType.CREDIT, productName: ' ' }, 'Avoir'],
])('any other invoice only has its document', (facts, kind) => {
  show(facts);
  // Pressing the kind lands on the card itself, which has no handler here, so only the download is
  // reported.
  fireEvent.press(screen.getByText(kind));
  fireEvent.press(screen.getByText('Télécharger la facture'));
  expect(tag.mock.calls).toEqual([['telechargement']]);
  expect(navigate).not.toHaveBeenCalled();
  expect(screen.queryByTestId('invoiceProductName')).toBeNull();
});
