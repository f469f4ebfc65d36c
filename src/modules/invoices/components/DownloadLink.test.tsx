import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { ToasterContext } from '@/design/app';
import { navigate } from '@/navigation/navigate';
import { InvoicesStatus, InvoicesType } from '@/packages/invoices';
import type { DownloadLinks } from '@/packages/invoices';
import { journal } from '@/platform/standIn/outsideWorld';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../../../operator/operator';
import { tokensOf } from '../../../../operator/signOn/Tokens';
import { DownloadLink } from './DownloadLink';

jest.mock('@/navigation/navigate', () => ({ navigate: jest.fn() }));

const claire = '810010';
const id = '810010100000';
const [pdf, pdfdf] = ['facturePDF', 'facturePDFDF'].map((name) => `/factures/${id}/${name}`) as [
  string,
  string,
];
const operator = new Operator();
const tagClicDownload = jest.fn();
const toaster = { show: jest.fn(), hide: jest.fn() };
let stores: RootStore;

beforeEach(async () => {
  operator.reset();
  jest.clearAllMocks();
  (journal() as unknown[]).length = 0;
  stores = await operatorStores(operator);
  stores.authStore.setAuthToken(tokensOf(operator).issue(claire).accessToken);
});

function show(download?: DownloadLinks, invoice = { id, debitDate: '2024-05-04T22:30:00Z' }) {
  const row = { type: InvoicesType.MONTHLY, status: InvoicesStatus.PAID, lines: [], amount: 1, date: null };
  render(
    <StoresContext value={stores}>
      <ToasterContext value={toaster}>
        <DownloadLink
          invoice={{ ...row, ...invoice, actions: download ? { download } : {} }}
          tagClicDownload={tagClicDownload}
        />
      </ToasterContext>
    </StoresContext>,
  );
  fireEvent.press(screen.getByText('Télécharger la facture'));
}

const opened = () => journal().flatMap(({ call, details }) => (call === 'openPdf' ? details : []));
const asked = () =>
  operator.journal.filter(({ path }) => path.startsWith('/factures')).map(({ path }) => path);

test('an invoice opens under the day in Paris on which it is due, once for two presses', async () => {
  show(pdf);
  fireEvent.press(screen.getByTestId('download'));
  await waitFor(() =>
    expect(opened()).toEqual([`file:///documents/ZadodevuZuvorar_Facture_20240505_${id}.pdf`]),
  );
  expect(tagClicDownload).toHaveBeenCalledTimes(1);
  expect(navigate).not.toHaveBeenCalled();
});

test('one without a day, and with an odd id, has a name that is safe', async () => {
  show(pdf, { id: '../a b', debitDate: '' });
  await waitFor(() => expect(opened()).toEqual(['file:///documents/ZadodevuZuvorar_Facture__ab.pdf']));
});

test('of two documents, the customer chooses one', async () => {
  show({ pdf, pdfdf });
  expect(asked()).toEqual([]);
  fireEvent.press(await screen.findByText('Facture certifiée'));
  fireEvent.press(screen.getByText('Télécharger'));
  await waitFor(() => expect(opened()).toHaveLength(1));
  expect(asked()).toEqual([pdfdf]);
  expect(tagClicDownload).toHaveBeenCalledTimes(1);
});

test('an invoice without a document says so, and asks for nothing', () => {
  show();
  expect(toaster.show).toHaveBeenCalledWith(
    expect.objectContaining({ title: "Cette facture n'a pas encore de document" }),
  );
  expect([asked(), tagClicDownload.mock.calls.length]).toEqual([[], 1]);
});

test.each([
  ['the document is refused', 'api.valmorin.example/factures'],
  ['the file does not come', 'api.valmorin.example/telechargements'],
])('when %s, nothing opens and the customer is told', async (_, on) => {
  operator.switches.turn({ on, do: 'failing' });
  show(pdf);
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('InvoiceError', { idError: 'DOWNLOAD_ERROR' }));
  expect(opened()).toEqual([]);
  expect(stores.kaleon.traceError).toHaveBeenCalledWith(expect.any(Error), 'DownloadLink');
});

test('nothing is downloaded for a customer who has left meanwhile', async () => {
  show(pdf);
  await stores.resetUserInfo();
  await waitFor(() =>
    expect(stores.kaleon.traceError).toHaveBeenCalledWith(expect.any(Error), 'DownloadLink'),
  );
  expect(journal().map(({ call }) => call)).not.toContain('download');
});
