/*
 * Runs the order tracking App against a simulated Operator and checks both what the user sees and
 * what was sent. A test usually sets its failures first, then mounts the App at a path with show,
 * acts through press and goTo, and reads the requests back with sent. Failures must be in place
 * before the request they are meant to hit. Many tests hold the same rule: when an answer is lost
 * or unclear, the App finds out what happened by reading, and neither claims a result nor sends
 * twice. The operator, the payment records and the session start afresh before each test.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { packageSession } from '@/core/session/packageSession';
import { announceRenewal } from '@/core/session/recoveries';
import { orderPayments } from '@/core/gateway/SentRecords';
import { openForm } from '@/core/webview/openForm';
import { hostPage } from '@/platform/hostPage';
import { pageHistory } from '@/platform/pageHistory';
import { storage } from '@/platform/storage';
import { packageProps } from '@/testing/packageProps';

import { Operator } from '../../../operator/operator';
import { addresses } from '../../../operator/people/addresses';
import { customersOf } from '../../../operator/people/customers';
import type { Behaviour } from '../../../operator/switches';
import { App } from '.';

/**
 * Customer ids known to the simulated operator. Tests choose one for the orders that come with it,
 * and the id itself shows up in results, as in the path ending in /personne/810010.
 */
const [claire, paul, lucie, yanis] = ['810010', '810080', '810110', '810120'];

/**
 * Replaced before each test, so the helpers below must read it when they are called and not keep a
 * copy from an earlier test.
 */
let operator: Operator;

/**
 * Mounts the App for one customer and returns the mocks through which it would leave the page or
 * send tags. The path is pushed before rendering so that the first render already finds it. Paths
 * get the /suivi-commande prefix, so '' opens the list, except /order-search, which is pushed as
 * it is.
 */
function show(personId: string, path: string, userType?: string) {
  const common = packageProps(operator, personId, userType);
  const uri = { openUrl: jest.fn(), downloadFromUrl: jest.fn(), openCalendar: jest.fn() };
  const dataConfig = { ...common.dataConfig, externalUrls: { ukto: 'https://area' } };
  pageHistory.push(path === '/order-search' ? path : `/suivi-commande${path}`);
  render(<App {...common} dataConfig={dataConfig} platformHandler={{ uri }} />);
  return { ...uri, sendTags: common.sendTags };
}

/**
 * Waits for a single element with this text, then presses it inside an async act so that the
 * updates it triggers are applied before the test goes on. It does not wait for the button to be
 * enabled, and a press on a disabled one has no effect; settled covers that case.
 */
const press = async (name: string | RegExp) => {
  const target = await screen.findByText(name);
  await act(async () => fireEvent.press(target));
};
/**
 * Makes a whole operation misbehave, whoever calls it. Tests that go on to show a recovery call
 * operator.switches.reset() before they retry.
 */
const fail = (on: string, behaviour: Behaviour = 'refusing') => operator.switches.turn({ on, do: behaviour });
/**
 * Makes one field fail for one customer while the rest of the response can still arrive. The field
 * is a dotted path, and an id that the operator does not know throws here because of the non-null
 * assertion.
 */
const failField = (personId: string, field: string) =>
  customersOf(operator)
    .find(({ idPersonne }) => idPersonne === personId)!
    .failing.push(field);
/**
 * Gives the parsed bodies of the requests for one operation, in journal order. A refused request
 * counts too, which lets tests prove that a failure was not followed by a second sending.
 */
const sent = (name: string) =>
  operator.journal
    .filter(({ operation }) => operation === name)
    .map(({ body }) => JSON.parse(body) as object);
/**
 * Moves the App that is already mounted, so what it holds in memory survives, unlike with a second
 * show. The prefix is always added here, so /order-search cannot be reached this way.
 */
const goTo = (path: string) => act(() => pageHistory.push(`/suivi-commande${path}`));
/**
 * Waits until the button can really be pressed; call it before press where a button may be
 * displayed while still disabled.
 */
const settled = (name: string) => waitFor(() => expect(screen.getByRole('button', { name })).toBeEnabled());

// orderPayments and packageSession are imported objects that outlive a test, so a payment sent in
// one test would otherwise still be pending in the next.
beforeEach(() => {
  orderPayments.reset();
  operator = new Operator();
  packageSession.end();
});

describe('the list', () => {
  test('has the orders under way, then those just finished, then the old ones', async () => {
    show(claire, '');
    await screen.findByText('Anciennes commandes');
    // Reduces headings and rows to short marks so that one list shows their order. The children
    // are joined first because a text may be made of several pieces. 'Anciennes commandes' has no
    // eight digits and gives 'Anc', while a row starting with N° gives its order number.
    const rows = screen
      .getAllByText(/^N°|commandes$|^Commandes/)
      .map(({ children }: { children: string[] }) => /\d{8}|^\w{3}/.exec(children.join(''))?.[0]);
    // The order is not numeric: 58100102 comes before 58100101, and the two headings separate the
    // recent orders from the old ones.
    expect(rows).toEqual([
      'Com',
      '58100102',
      '58100101',
      '58100103',
      '58100104',
      'Anc',
      '58100105',
      '58100106',
    ]);
  });

  test('asks for the details of the orders under way alone', async () => {
    show(claire, '');
    await screen.findAllByText(/^Livraison estimée/);
    // toMatchObject also compares the length of an array, so this proves that no details were
    // requested for 58100102, although it heads the list.
    expect(sent('GetCommercialOrder')).toMatchObject([
      { variables: { orderId: '58100101' } },
      { variables: { orderId: '58100103' } },
    ]);
  });

  test.each([
    ['', 'GetOrders', 'Anciennes commandes'],
    ['/detail/58100102', 'GetCommercialOrder', 'Suivre ma commande'],
  ])(
    'at "%s" is read again when the application comes back after a while',
    async (path, operation, content) => {
      show(claire, path);
      await screen.findByText(content);
      // Counted once the content is on view, so the first reading is included and the renewal has
      // to add exactly one to it.
      const before = sent(operation).length;
      act(announceRenewal);
      await waitFor(() => expect(sent(operation)).toHaveLength(before + 1));
    },
  );

  // Both fields belong to the follow-up of an order in the list. Losing the price goes
  // unmentioned, whereas losing the steps brings up the notice that the orders could not be
  // refreshed.
  test.each([
    ['prix', false],
    ['etapesCommande', true],
  ])('without the field %s owes a notice: %s', async (field, owesNotice) => {
    // The path starts at listeCommandesPersonne, so the field fails within the list. The same
    // follow-up read for a single order starts at consulterSuiviCommandeCommerciale instead, as in
    // the tests of one order.
    failField(claire, `listeCommandesPersonne.items.consulterSuiviCommandeCommerciale.${field}`);
    show(claire, '');
    await screen.findByText(/^N° 58100101/);
    expect(!!screen.queryByText("Vos commandes n'ont pas pu être actualisées")).toBe(owesNotice);
  });

  // No switch is turned, as the failure comes with this customer. An empty list and an unread one
  // must stay distinct, or a customer with orders would be told there are none.
  test('that fails does not say "none"', async () => {
    show(paul, '');
    await screen.findByText("Vos commandes n'ont pas pu être chargées");
    expect(screen.queryByText("Vous n'avez aucune commande")).toBeNull();
  });
});

describe('an order', () => {
  const failure = "Cette commande n'a pas pu être chargée";

  // The first two rows need no switch, since an unknown order or offer number is enough. The last
  // two use a valid order and make one of the two readings it depends on fail.
  test.each([
    ['is unknown', '/detail/1', undefined],
    ['has no such offer', '/installation/58100102/1', undefined],
    ['is in a list that fails', '/detail/58100101', 'GetOrders'],
    ['is refused', '/detail/58100101', 'GetCommercialOrder'],
  ])('that %s shows a failure, not a skeleton', async (_, path, failing) => {
    if (failing) fail(failing);
    show(claire, path);
    await screen.findByText(failure);
    // A progress bar left beside the message would mean that some part of the page is still
    // waiting for data that will not come.
    expect(screen.queryByRole('progressbar')).toBeNull();
  });

  // Visits the order, then its payment with the credit, then the order again while its reading
  // fails. The earlier content must remain, shown by the payment button, with a notice beside it
  // that goes away once a retry succeeds.
  test('is read again at each visit, with its credit where that is shown, and stays on view if that fails', async () => {
    show(claire, '/detail/58100102');
    await press('Détail du paiement');
    await screen.findByText('24 mensualités');
    fail('GetCommercialOrder', 'failing');
    goTo('/detail/58100102');
    const notice = "Cette commande n'a pas pu être actualisée";
    await screen.findByText(notice);
    expect(screen.getByText('Payer ma commande')).toBeTruthy();
    operator.switches.reset();
    await press('Réessayer');
    await waitFor(() => expect(screen.queryByText(notice)).toBeNull());
  });

  // A notice is owed where the page needs the missing field, so one field can give different
  // counts. Without documents, /detail/58100102 owes one notice and /detail-paiement/58100102
  // none; evenementsFacturables gives the reverse.
  test.each([
    ['/detail/58100102', 'consulterSuiviCommandeCommerciale.parcours.produits.infosProduit', 0],
    ['/detail/58100102', 'consulterSuiviCommandeCommerciale.parcours.consulterEligibiliteFixe', 1],
    [
      '/detail/58100102',
      'consulterSuiviCommandeCommerciale.parcours.livraison.consulterDemandeLogistique',
      0,
    ],
    [
      '/offer-detail/581001011',
      'consulterSuiviCommandeCommerciale.parcours.livraison.consulterDemandeLogistique',
      1,
    ],
    ['/detail/58100104/581001041/retours', 'consulterSuiviCommandeCommerciale.parcours.apresVente', 1],
    ['/detail/58100102', 'consulterCommandeCommerciale.documents', 1],
    ['/detail-paiement/58100102', 'consulterCommandeCommerciale.documents', 0],
    ['/detail/58100102', 'consulterCommandeCommerciale.evenementsFacturables', 0],
    ['/detail-paiement/58100102', 'consulterCommandeCommerciale.evenementsFacturables', 1],
    ['/detail-paiement/58100102', 'consulterCommandeCommerciale.financement.consulterCredit', 1],
    [
      '/detail-paiement/58100102',
      'consulterCommandeCommerciale.financement.consulterCredit.infosCredit.nbrEcheances',
      1,
    ],
    ['/confirmation-paiement/58100101', 'consulterCommandeCommerciale.offresAchetees', 0],
  ])('at %s without %s owes %i notices', async (path, field, count) => {
    failField(claire, field);
    show(claire, path);
    // Each alternative marks one of the pages in the table as loaded. This wait has to come first
    // because queryAllByText counts at once, and a count of 0 would pass on a page that is still
    // loading.
    await screen.findByText(
      /^(Suivre ma commande|Chaque mois|Récapitulatif|Les étapes|Vos demandes n'ont pas .*)$/,
    );
    expect(screen.queryAllByText('Réessayer')).toHaveLength(count);
  });

  test('says when its document fails', async () => {
    fail('GetOrderDocumentLink');
    const { downloadFromUrl } = show(claire, '/detail/58100101');
    await press('Bon de commande');
    await screen.findByText(/^Le document n'a pas pu être ouvert/);
    expect(downloadFromUrl).not.toHaveBeenCalled();
  });

  // After the refusal the order must still offer its cancellation, which shows that the App did
  // not record it as cancelled on the strength of the request alone.
  test('whose cancellation is refused is not shown as cancelled', async () => {
    fail('cancelOrder');
    show(claire, '/annulation-commande/58100102');
    await press("J'ai changé d'avis");
    await press("Confirmer l'annulation");
    await screen.findByText("L'annulation n'a pas abouti");
    await press('Revenir à ma commande');
    await screen.findByText('Annuler ma commande');
  });

  test('that was cancelled a moment ago stays so for whoever looks at it again', async () => {
    fail('cancelOrder', 'late');
    show(claire, '/annulation-commande/58100102');
    await press("J'ai changé d'avis");
    await press("Confirmer l'annulation");
    await screen.findByText('Votre commande est annulée');
    goTo('/detail/58100102');
    await screen.findByText('Suivre ma commande');
    goTo('/annulation-commande/58100102');
    // Waits for whichever of the three possible contents comes first: the result, the form or the
    // check in progress. The next line then accepts the result alone, so even a brief return of
    // the form to someone who has just cancelled fails the test.
    await screen.findByText(/^Votre commande est annulée|^Confirmer l'annulation|^Vérification/);
    expect(screen.getByText('Votre commande est annulée')).toBeOnTheScreen();
  });

  test('with a doubtful address asks for it until it is confirmed', async () => {
    show(lucie, '/detail/58101101');
    await settled('Confirmer cette adresse');
    await press('Confirmer cette adresse');
    await screen.findByText('Votre adresse est confirmée');
    expect(screen.queryByText('Vérifiez votre adresse')).toBeNull();
  });

  // The link opened must carry the phone number, encoded: %2B is the plus sign, followed by 336
  // and eight digits.
  test('leads from an offer alone to its eSIM, for the main number', async () => {
    const { openUrl } = show(yanis, '/offer-detail/581012011');
    await waitFor(() => expect(sent('getClientInfos')).toHaveLength(1));
    // The press is repeated inside waitFor because the number may not have reached the page at the
    // first one. Judging lastCall lets earlier links without it go by.
    await waitFor(() => {
      fireEvent.press(screen.getByText('Installer mon eSIM'));
      expect(openUrl.mock.lastCall).toEqual([
        expect.stringMatching(/^https:\/\/area\/mon-compte\/installer-esim\/\d+\?msisdn=%2B336\d{8}$/),
        expect.anything(),
      ]);
    });
  });
});

describe('the visit', () => {
  test('without a follow-up leads back to the list', async () => {
    show(lucie, '/installation/58101101/581011011');
    await press('Voir mes commandes');
    await screen.findByText('Commandes récentes');
  });

  test('is moved in a dialog of the web customer area', async () => {
    show(claire, '/installation/58100102/581001022');
    await press('Déplacer le rendez-vous');
    await press(/13h00/);
    await press('Confirmer le rendez-vous');
    await screen.findByText('Votre rendez-vous est confirmé');
    // The path is the same as at the start, which shows that the appointment was moved without
    // leaving the page of the visit. The new slot must then appear there.
    expect(pageHistory.path()).toBe('/suivi-commande/installation/58100102/581001022');
    await screen.findByText('Entre 13h00 et 17h00');
  });

  test('that was moved, though the response said otherwise, is shown as moved', async () => {
    fail('modifyAppointment', 'partial');
    show(claire, '/modifier-rdv/58100102/581001022/modifer');
    await press(/13h00/);
    await press('Confirmer le rendez-vous');
    await screen.findByText('Votre rendez-vous est confirmé');
    // One sending proves that the App learned of the move by reading the appointment again, not by
    // repeating the request after an unclear response.
    expect(sent('modifyAppointment')).toHaveLength(1);
  });

  // The booking and its notification are separate requests. Once the booking has succeeded, a
  // failed notification must neither hide the confirmation nor cause a second booking.
  test('is booked once, even if the notification is lost', async () => {
    fail('notifyInstallationAppointmentTaken', 'failing');
    show(claire, '/reprise-rdv/58100103/581001031/modifer');
    await press(/13h00/);
    const confirm = screen.getByText('Confirmer le rendez-vous');
    // Both presses happen in one act, before React has rendered again, so a button that is
    // disabled by the next render would not stop the second one.
    await act(async () => [fireEvent.press(confirm), fireEvent.press(confirm)]);
    await screen.findByText('Votre rendez-vous est confirmé');
    await screen.findByText('Déplacer le rendez-vous');
    // The single entry proves that one booking was sent for the two presses. Its orderId is
    // 958100103, whereas the path has 58100103, so the two forms of the number must not be
    // swapped.
    expect(sent('bookAppointment')).toMatchObject([
      {
        variables: {
          orderId: '958100103',
          body: {
            typeClient: 'PARTICULIER',
            typeVente: 'HYBRIDE',
            client: { nom: 'Fontanel', idPersonneUnique: claire },
            telContactClient: '0639980101',
          },
        },
      },
    ]);
  });
});

// The typed address differs from the former one by its number alone, so comparing streets would
// wrongly report a success. The form must keep the 99 that was typed and allow another try.
test('another number in the same street is not taken for saved when nobody confirmed it', async () => {
  fail('modifyDeliveryAddress', 'failing');
  show(lucie, '/detail/58101101');
  await press("Modifier l'adresse");
  fireEvent.changeText(await screen.findByLabelText('Numéro'), '99');
  await press("Enregistrer l'adresse");
  await screen.findByText("Nous n'avons pas reçu la confirmation");
  await settled("Enregistrer l'adresse");
  expect(screen.getByLabelText('Numéro')).toHaveDisplayValue('99');
});

test('an address is corrected where it is wrong, and sent without a complement if there is none', async () => {
  const { codePostal, numero, ville } = addresses.rennes;
  show(lucie, '/detail/58101101');
  await press("Modifier l'adresse");
  fireEvent.changeText(await screen.findByLabelText('Rue'), 'rue Haute');
  // The delay of 100 milliseconds keeps the request under way long enough for the next check to
  // find the fields disabled.
  operator.switches.turn({ on: 'modifyDeliveryAddress', do: 'slow', milliseconds: 100 });
  await press("Enregistrer l'adresse");
  // Fields that stayed open during the sending would let the form drift away from the address that
  // was sent.
  for (const label of ['Rechercher une adresse', 'Rue']) expect(screen.getByLabelText(label)).toBeDisabled();
  await waitFor(() => expect(sent('modifyDeliveryAddress')).toHaveLength(1));
  const [{ variables }] = sent('modifyDeliveryAddress') as [
    { variables: { address: { adresseLivraison: object } } },
  ];
  const { adresseLivraison } = variables.address;
  expect(adresseLivraison).toMatchObject({
    nom: 'Moreau',
    numero,
    rue: 'rue Haute',
    codePostal,
    ville,
    complementAdresse2: 'Bâtiment B, 3e étage',
  });
  // toMatchObject ignores extra keys, so the absence needs a check of its own. A complement sent
  // as null or as an empty string would leave its key in the JSON and fail here.
  expect(Object.keys(adresseLivraison)).not.toContain('complementAdresse1');
});

describe('the payment', () => {
  const payButton = /^Payer 67,00/;

  test.each([
    ['getPaymentMethods', 'failing'],
    ['getPaymentMethods', 'refusing'],
  ] as const)('stays due when %s is %s', async (operation, behaviour) => {
    // Replaces the form post that would hand over to the payment page, so the test can see that it
    // was reached without leaving the App.
    const postForm = jest.spyOn(hostPage, 'postForm').mockResolvedValue();
    fail(operation, behaviour);
    show(claire, '/paiement-commande/58100102');
    await screen.findByText("Le paiement n'a pas pu être préparé");
    // 'Valider ma commande' is the button for an order with nothing to pay. Showing it because the
    // payment methods are missing would let an order that is still due pass as free.
    expect(screen.queryByText('Valider ma commande')).toBeNull();

    operator.switches.reset();
    await press('Réessayer');
    await waitFor(() => expect(screen.getByRole('button', { name: payButton })).toBeEnabled());
    await press(payButton);
    await waitFor(() => expect(postForm).toHaveBeenCalled());
    // The context is stored as an exact JSON string for the return from the payment page, so a
    // change in its form breaks this check.
    expect(await storage.getItem('k715/payment-callback')).toBe('{"context":"suivi-commande-V3"}');
  });

  // The button is matched on /^Payer/ without the 67,00, since this test is about being able to
  // pay and not about the amount displayed.
  test('can be made when its amount could not be read again', async () => {
    const postForm = jest.spyOn(hostPage, 'postForm').mockResolvedValue();
    fail('getInitialPayment', 'refusing');
    show(claire, '/paiement-commande/58100102');
    await waitFor(() => expect(screen.getByRole('button', { name: /^Payer/ })).toBeEnabled());
    await press(/^Payer/);
    await waitFor(() => expect(postForm).toHaveBeenCalled());
  });

  // Checks both sides of a refusal: the user is offered another try, and the one ticket requested
  // carried the chosen method, PAYPAL.
  test('offers a retry when the ticket is refused', async () => {
    fail('createTicket');
    show(claire, '/paiement-commande/58100102');
    await press('PayPal');
    await waitFor(() => expect(screen.getByRole('button', { name: payButton })).toBeEnabled());
    await press(payButton);
    await screen.findByText('Réessayer le paiement');
    expect(sent('createTicket')).toMatchObject([
      { variables: { integrationMode: 'PAGE', paymentMode: 'PAYPAL' } },
    ]);
  });

  test('that the provider accepted in an earlier run is waited for, and nobody is asked for it again', async () => {
    // Recording an accepted form before the App is mounted plays the part of an earlier run, while
    // the operator's order still knows nothing of the payment.
    openForm(orderPayments, { orderId: '58100102' }).accept();
    show(claire, '');
    await screen.findByText(/^N° 58100102/);
    expect(screen.queryByText('À payer')).toBeNull();
    goTo('/detail/58100102');
    await screen.findByText(/^Votre paiement est accepté/);
    expect([screen.queryByText('À payer'), screen.queryByText('Payer ma commande')]).toEqual([null, null]);
    // The one form is that of the setup. The App has neither dropped its record while the order
    // lags behind nor sent another.
    expect(orderPayments.sentForms).toHaveLength(1);
  });

  // The payment was accepted but does not show in the order yet, so the cancellation has to take
  // it from the payment records in order to announce the refund.
  test('comes back to whoever cancels the order before it is booked', async () => {
    openForm(orderPayments, { orderId: '58100102' }).accept();
    show(claire, '/annulation-commande/58100102');
    await press("J'ai changé d'avis");
    await press("Confirmer l'annulation");
    await screen.findByText(/^Votre paiement de la commande.* vous sera remboursé/);
    goTo('/paiement-commande/58100102');
    await screen.findByText('Cette commande est annulée');
  });

  // The form is sent but not accepted, and the order cannot be read, so the App cannot tell what
  // is still possible. It must report the failed reading instead of a refusal, and keep the record
  // of the form.
  test.each([
    ['payment', '/paiement-commande/58100102', "Cette commande n'attend aucun paiement"],
    ['cancellation', '/annulation-commande/58100102', 'Cette commande ne peut plus être annulée.'],
  ])('or the %s of an order is not ruled out by a failure', async (_, path, denial) => {
    openForm(orderPayments, { orderId: '58100102' }).send();
    failField(claire, 'consulterSuiviCommandeCommerciale');
    show(claire, path);
    await screen.findByText("Cette commande n'a pas pu être actualisée");
    expect(screen.queryByText(denial)).toBeNull();
    expect(orderPayments.sentForms).toHaveLength(1);
  });

  test('of nothing is confirmed without the provider, tagged once, and no longer offered', async () => {
    // Leaves the context of an earlier payment in storage. An order confirmed without the provider
    // has no return to wait for, so the entry must be gone at the end.
    await storage.setItem('k715/payment-callback', '{"context":"suivi-commande-V3"}');
    const { sendTags } = show(yanis, '/paiement-commande/58101201');
    await settled('Valider ma commande');
    await press('Valider ma commande');
    await screen.findByText(/58101201 est confirmée/);
    await waitFor(async () => expect(await storage.getItem('k715/payment-callback')).toBeNull());
    // Flattens the calls into a list of tags and keeps those with an etapeEcommerce. As the array
    // must have one element, a confirmation tagged twice would fail.
    expect(sendTags.mock.calls.flat().filter(({ etapeEcommerce }) => etapeEcommerce)).toMatchObject([
      {
        page: 'Paiement_commande_classique_confirmation',
        ligneMarche: 'Fai',
        panier: { idCommande: '58101201', canalVente: 'WEB' },
      },
    ]);
    goTo('/detail/58101201');
    await screen.findByText('Suivre ma commande');
    expect(screen.queryByText('Payer ma commande')).toBeNull();
  });

  // The unclear response to createTicket is settled by reading the order, which shows the
  // validation. The count of one rules out a second request.
  test('of nothing is found in the order, where the response neither confirms nor refuses it', async () => {
    fail('createTicket', 'partial');
    show(yanis, '/paiement-commande/58101201');
    await settled('Valider ma commande');
    await press('Valider ma commande');
    await screen.findByText('Votre commande est validée');
    expect(sent('createTicket')).toHaveLength(1);
  });
});

describe('after the sale', () => {
  // The same order is opened with two user types: a CLIENT sees one basket, and a CDC sees the
  // failed delivery as well.
  test.each([
    ['CLIENT', 1],
    ['CDC', 2],
  ])('a user of type %s sees %i baskets: a failed delivery is for advisers', async (userType, count) => {
    show(claire, '/detail/58100104/581001041/retours', userType);
    await waitFor(() => expect(sent('GetOrderAfterSaleDetails')).toHaveLength(1));
    expect(await screen.findAllByText('Voir le détail')).toHaveLength(count);
  });

  test('a basket keeps its buttons when its cancellation fails, and loses them when it succeeds', async () => {
    fail('cancelReturnsBasket');
    show(claire, '/detail/58100104/581001041/retours');
    await press('Annuler la demande');
    await press('Oui, annuler la demande');
    // This text has a typographic apostrophe, unlike most strings here, and a search by text needs
    // the same character.
    await screen.findByText('Une erreur s’est produite');

    operator.switches.reset();
    await press('Annuler la demande');
    await press('Oui, annuler la demande');
    await screen.findByText('Annulée');
    expect(screen.queryByText('Annuler la demande')).toBeNull();
  });

  test('the validation of a new SIM card withdraws from nothing, though its basket would allow that', async () => {
    show(lucie, '/detail/58101102/581011021/retours');
    await screen.findByText('À valider');
    await press('Valider la demande');
    await waitFor(() => expect(sent('finalizeBasketModification')).toHaveLength(1));
    // Checked after the finalization has been sent, since an empty list before that would prove
    // nothing.
    expect(sent('retractOffer')).toEqual([]);
  });

  // The request already has a basket, so the page resumes it. No manageAfterSaleAction may be
  // sent, as that is how a new request is begun, and the address must stay on view although the
  // basket could not be read again.
  test('a SIM request that was begun is taken up, stays on view if it cannot be read again, and is validated', async () => {
    fail('getReturnsBasket');
    show(lucie, '/reexpedition-carte-sim/58101102/581011021');
    await screen.findByText("Votre demande n'a pas pu être actualisée");
    expect(screen.getByText(/8 rue du Four/)).toBeTruthy();
    await press("Valider l'envoi");
    await screen.findByText('Votre nouvelle carte SIM est commandée');
    expect(sent('manageAfterSaleAction')).toEqual([]);
  });
});

// Each row gives the operation that fails, a page that needs it, the notice expected there and the
// content that shows its recovery. Two different operations lead to the same notice about time
// slots, one when moving a visit and one when taking up a booking.
test.each([
  [
    'getContexteOperateur',
    '/confirmation-paiement/58100101',
    "Vos avantages n'ont pas pu être chargés",
    'Votre avantage multi-lignes',
  ],
  [
    'getAvailableAppointments',
    '/modifier-rdv/58100102/581001022/modifer',
    "Les créneaux n'ont pas pu être chargés",
    /13h00/,
  ],
  [
    'GetAppointmentInput',
    '/reprise-rdv/58100103/581001031/modifer',
    "Les créneaux n'ont pas pu être chargés",
    /13h00/,
  ],
  [
    'getPayedOrderInfos',
    '/confirmation-paiement/58100101',
    "Le récapitulatif n'a pas pu être chargé",
    /^79,00/,
  ],
  [
    'consultAfterSalesEligibility',
    '/retractation/58100101/581001011',
    "Vos articles n'ont pas pu être chargés",
    /Nova 8/,
  ],
  [
    'GetOrderAfterSaleDetails',
    '/detail/58100104/581001041/retours',
    "Vos demandes n'ont pas pu être chargées",
    /^Écouteurs/,
  ],
  [
    'GetDemandeLogistique',
    '/detail/58100105/581001051/retours',
    "Le suivi du colis n'a pas pu être chargé",
    /^Suivre mon colis/,
  ],
])('a failing %s says so, and heals', async (operation, path, notice, content) => {
  fail(operation, 'failing');
  show(claire, path);
  await screen.findByText(notice);
  operator.switches.reset();
  await press('Réessayer');
  await screen.findByText(content);
  expect(screen.queryByText(notice)).toBeNull();
});

// The presses lead to the sending in order. In the withdrawal row, the article and the reason must
// be chosen before 'Continuer'.
test.each([
  [
    'notifyActivateLine',
    '/detail/58100101',
    ['Activer ma ligne', "Confirmer l'activation"],
    /^Votre ligne n'a pas pu/,
  ],
  [
    'manageAfterSaleAction',
    '/reexpedition-carte-sim/58100101/581001011',
    ['Demander une nouvelle carte'],
    /n'a pas abouti/,
  ],
  [
    'manageAfterSaleAction',
    '/retractation/58100101/581001011',
    [/Nova 8/, 'Ne me convient pas', 'Continuer'],
    /n'a pas abouti/,
  ],
])('a refused %s at %s says so', async (operation, path, presses, notice) => {
  fail(operation);
  show(claire, path);
  for (const name of presses) await press(name);
  await screen.findByText(notice);
  // A refusal is an answer, so it is reported to the user and the request is not sent again by
  // itself.
  expect(sent(operation)).toHaveLength(1);
});

/** What is sent, with the presses that lead to it, and what shows that it was done. */
const sendings: [
  operation: string,
  who: string,
  path: string,
  presses: (string | RegExp)[],
  done: string | RegExp,
][] = [
  [
    'notifyActivateLine',
    claire,
    '/detail/58100101',
    ['Activer ma ligne', "Confirmer l'activation"],
    /Étape en cours\s: Activation/,
  ],
  [
    'cancelOrder',
    claire,
    '/annulation-commande/58100102',
    ["J'ai changé d'avis", "Confirmer l'annulation"],
    'Votre commande est annulée',
  ],
  [
    'modifyAppointment',
    claire,
    '/modifier-rdv/58100102/581001022/modifer',
    [/13h00/, 'Confirmer le rendez-vous'],
    'Votre rendez-vous est confirmé',
  ],
  [
    'manageAfterSaleAction',
    claire,
    '/reexpedition-carte-sim/58100101/581001011',
    ['Demander une nouvelle carte'],
    "Valider l'envoi",
  ],
  [
    'createTicket',
    yanis,
    '/paiement-commande/58101201',
    ['Valider ma commande'],
    'Votre commande est validée',
  ],
  [
    'finalizeBasketModification',
    lucie,
    '/detail/58101101',
    ['Confirmer cette adresse'],
    'Suivre ma commande',
  ],
];

// Here the request takes effect but its response does not arrive. The App must discover the result
// and show it as done, not as a failure.
test.each(sendings)(
  'a %s whose response is lost is known to be done',
  async (operation, who, path, presses, done) => {
    fail(operation, 'losing');
    show(who, path);
    for (const name of presses) {
      const button = await screen.findByText(name);
      // Some buttons are displayed before they can be used, and a press made too early would be
      // lost without any error.
      await waitFor(() => expect(button).toBeEnabled());
      await act(async () => fireEvent.press(button));
    }
    await waitFor(() => expect(sent(operation)).toHaveLength(1));
    await screen.findByText(done);
    // The last button pressed must disappear, because leaving it would invite the user to send the
    // same thing again.
    await waitFor(() => expect(screen.queryByText(presses.at(-1)!)).toBeNull());
    // Counts again once the page has settled, which catches a second request sent while the App
    // was finding out the result.
    expect(sent(operation)).toHaveLength(1);
  },
);

describe('the advisers’ search', () => {
  // The label is looked up at once, without waiting, so the form must already be on view when this
  // is called.
  const type = (label: string | RegExp, value: string) =>
    fireEvent.changeText(screen.getByLabelText(label), value);

  test('by holder needs all three fields, sends no other filter, and opens an order with its channel', async () => {
    show(claire, '/order-search', 'CDC');
    await screen.findByText('Rechercher');
    type('E-mail', 'autre@mail.example');
    type('Nom', 'Fontanel');
    await press('Rechercher');
    // The name and e-mail do not make a search by holder, which also needs the first name and the
    // birth date.
    expect(screen.getByText(/^Indiquez à la fois/)).toBeTruthy();

    type('Prénom', 'Claire');
    type(/^Date de naissance/, '17/03/1984');
    await press('Rechercher');
    await screen.findByText('Résultats (6)');
    // The single entry shows that the incomplete attempt sent nothing. The date typed as
    // 17/03/1984 leaves as 1984-03-17, and offset and limit travel as strings.
    expect(sent('GetSearchResult')).toMatchObject([
      { variables: { birthDate: '1984-03-17', offset: '0', limit: '25' } },
    ]);
    expect(screen.getByText('2 accessoires')).toBeTruthy();

    await press('58100102');
    await screen.findByText('Télévente, paiement en ligne');
    // The path also carries the holder's id, as the adviser is looking at someone's order and not
    // at their own.
    expect(pageHistory.path()).toBe('/suivi-commande/detail/58100102/personne/810010');
  });

  // This list has its own button and needs none of the search fields filled in.
  test('lists the addresses to check', async () => {
    show(lucie, '/order-search', 'CDC');
    await press('Voir les adresses à vérifier');
    await screen.findByText('Résultats (1)');
    expect(screen.getByText('58101101')).toBeTruthy();
  });
});
