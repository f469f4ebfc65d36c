/*
 * Drives the whole return journey through its screen, against a simulated operator that keeps
 * customers, returns and labels. A test opens the app, presses its way along with the helpers, and
 * then compares the screen with the operator's records and the requests it was asked. Switches
 * make single operations slow, refused or failing, and must be turned before the request they are
 * meant for. Much of it guards one rule: a label is not made twice, nor for an outdated address or
 * day.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { runInAction } from 'mobx';

import { getURI } from '@/core/config/environments';
import { sentRecords } from '@/core/gateway/SentRecords';
import { packageSession } from '@/core/session/packageSession';
import { announceRenewal } from '@/core/session/recoveries';
import { leavePages, noteAddress } from '@/core/webview/changingPages';
import type { Tag } from '@/packages/kit';
import { hostPage } from '@/platform/hostPage';
import { pageHistory } from '@/platform/pageHistory';
import { play } from '@/platform/standIn/outsideWorld';
import { packageProps } from '@/testing/packageProps';

import { movedBillsOf } from '../../../operator/features/account/addresses';
import { addLabel, askForReturn, returnsOf } from '../../../operator/features/equipmentReturn/returns';
import type { Label } from '../../../operator/features/equipmentReturn/returns';
import { Operator } from '../../../operator/operator';
import { customerNamed, customersOf } from '../../../operator/people/customers';
import * as dates from '../../../operator/people/dates';
import type { Behaviour } from '../../../operator/switches';
import { App, fallbackPosition } from '.';
import type { AppProps } from '.';
import * as rules from './rules';
import { createStore } from './stores';

/**
 * The order follows the ids, and the first is the default customer of the helpers below.
 */
const [claire, hugo, georges] = ['810010', '810020', '810060'];
const failure = 'Un problème est survenu';
const confirm = 'Confirmer la collecte';

/**
 * Replaced before each test, so helpers must read it when called and not keep a copy.
 */
let operator: Operator;

/**
 * Mounts the app for one customer and returns the spies that a test may want to question. The
 * customer needs to exist in the current operator.
 */
function open(personId = claire, more: Partial<AppProps> = {}) {
  const props = packageProps(operator, personId);
  const uri = { openUrl: jest.fn(), downloadFromUrl: jest.fn(async (_url: string) => {}) };
  // Only an address that contains Lyon can be located; any other gets the fallback position, as if
  // the search had found nothing.
  const geocode = jest.fn(async (address: string) =>
    /Lyon/.test(address) ? { lat: 45.75, lng: 4.85 } : fallbackPosition,
  );
  // The address is set before the first render, because it has to agree with the ids given as
  // props.
  pageHistory.push(
    more.brId ? `/restitution-equipements/${more.contractId}/${more.brId}` : '/restitution-equipements',
  );
  // She has something to return on two contracts.
  const contractId = personId === claire ? '81001004' : undefined;
  // The props in more come last, so an explicit contractId of undefined removes the default and
  // brings up the choice between returns.
  render(<App {...props} platformHandler={{ uri, geocode }} contractId={contractId} {...more} />);
  return { ...uri, sendTags: props.sendTags };
}

/**
 * Sets how the operator answers one operation from now on, until another turn or a reset. The
 * milliseconds are the delay of a slow answer.
 */
const turn = (on: string, behaviour: Behaviour, milliseconds?: number) =>
  operator.switches.turn({ on, do: behaviour, milliseconds });
/**
 * Looks up the customer's latest return anew at each call, so changes made by the app are seen.
 * The exclamation marks check nothing: a customer without returns gives undefined.
 */
const folderOf = (personId = claire) =>
  returnsOf(customersOf(operator).find(({ idPersonne }) => idPersonne === personId)!).at(-1)!;
/**
 * Puts a label straight into the operator's records, without a request, so a test can still expect
 * that CreateReturnLabel was not asked.
 */
const giveLabel = (statut: string, typeEtiquette: string) =>
  addLabel(folderOf(), {
    statut,
    typeEtiquette,
    transporteur: { dateEmport: '2031-03-04T08:00:00+01:00' },
    adresseDeCollecte: { libelleDeVoie: 'Le Clos', codePostal: '44000', commune: 'Nantes' },
  });

/**
 * Waits until the control exists, then presses it inside an async act, so that updates which
 * follow at once are applied before the next step.
 */
async function press(name: string | RegExp, role: 'button' | 'radio' | 'link' | 'checkbox' = 'button') {
  const control = await screen.findByRole(role, { name });
  await act(async () => fireEvent.press(control));
}

/**
 * The switches are reset before the press; otherwise the repeated request would meet the same
 * failure.
 */
async function retry() {
  operator.switches.reset();
  await press('Réessayer', 'link');
}

/**
 * Starts from the page that shows the pieces and ends on the choice of modes, with the pickup at
 * home selected.
 */
async function chooseHome() {
  await press('Continuer');
  await press(/Depuis chez moi/, 'radio');
}

/**
 * Waits for the heading of the packing page, so that the next press cannot hit a button of the
 * page before.
 */
async function prepare() {
  await press('Continuer');
  await screen.findByText('Comment préparer mon colis ?');
}

const type = (field: string, text: string) => fireEvent.changeText(screen.getByPlaceholderText(field), text);

/**
 * Leaves the form open, which some tests rely on; enterAddress goes on to submit it.
 */
async function typeAddress(address: string) {
  await press("Modifier l'adresse");
  type('Numéro, rue et ville', address);
}

async function enterAddress(address: string) {
  await typeAddress(address);
  await press('Valider cette adresse');
}

// Data and switches live in the operator, so a new one keeps a test's changes from the next.
beforeEach(() => void (operator = new Operator()));
afterEach(() => packageSession.end());

describe('the opening', () => {
  test('with both ids, the folder is looked up at once', async () => {
    open(claire, { contractId: '81001004', brId: folderOf().id });
    await screen.findByText('Kubo Oxmira');
    // The ids already say which return is meant, so the list of returns is not requested.
    expect(operator.asked('GetEquipmentsFixList')).toEqual([]);
    expect(operator.asked('GetFolderId')[0]?.headers).toMatchObject({
      'x-process': 'restitution-equipements',
    });
  });

  // The second pattern refuses a comma after the first piece, since it would otherwise match both
  // returns. The number is that of serial numbers on the page: 3 for one return, 1 for the other.
  test.each([
    [/^Box Internet, Décodeur TV/, 'Kubo TV HD', 3],
    [/^Box Internet(?!,)/, 'Kubo Oxmira', 1],
  ])('of several returns the customer chooses %s, and sees its pieces alone', async (name, model, count) => {
    open(claire, { contractId: undefined });
    await press(name, 'link');
    await screen.findByText(model);
    expect(screen.getAllByText(/^N° de série/)).toHaveLength(count);
  });

  test('two returns of the same pieces are told apart by their serial numbers', async () => {
    askForReturn(customerNamed(operator, 'claire'), '81001005', ['IAD']);
    open(claire, { contractId: undefined });
    await screen.findByText(/^Box Internet, Décodeur TV/);
    const numbers = screen
      .getAllByText(/^N° de série/)
      .map(({ children }: { children: string[] }) => children[0]);
    // A set drops duplicates, so two equal numbers would leave a size of 1.
    expect(new Set(numbers).size).toBe(2);
  });

  test('whoever has nothing to return is led to the notices', async () => {
    const goTo = jest.spyOn(hostPage, 'goTo').mockResolvedValue();
    open(hugo);
    await waitFor(() => expect(goTo).toHaveBeenCalledWith('/dashboard?openActivity=true'));
  });

  // Each of the three requests comes before the pieces can be shown. A refusal has to end in the
  // failure message with a retry, not in the redirect for customers who have nothing to return.
  test.each(['GetEquipmentsFixList', 'GetFolderId', 'GetEquipmentsFix'])(
    'a refused %s is no "nothing to return"',
    async (operation) => {
      turn(operation, 'refusing');
      open();
      await screen.findByText(failure);
      await retry();
      await screen.findByText('Kubo Oxmira');
    },
  );

  test('two returns without a folder have stores of their own', () => {
    const ids = { personId: claire, contractId: 'c', folderId: '' };
    // With the same person, contract and empty folder id, only brId differs, so it must take part
    // in telling the stores apart.
    expect(createStore({ ...ids, brId: 'a' })).not.toBe(createStore({ ...ids, brId: 'b' }));
  });

  test.each([
    ['INIT', 'BAL', 'Le Clos 44000 Nantes'],
    ['PECH_BAL', 'BAL', 'Collecte le 04/03/2031, avant 08h00'],
    ['INIT', 'PICKUP', 'Votre retour est prêt'],
    ['PECH_BAL_KO', 'BAL', "Votre colis n'a pas pu être collecté"],
  ])('a label %s of type %s leads to %j', async (status, type, text) => {
    giveLabel(status, type);
    const { sendTags } = open();
    await screen.findByText(text);
    const confirmations = () =>
      (sendTags.mock.calls.flat() as Tag[]).filter(({ pageCategorie }) => pageCategorie === 'Confirmation');
    // toMatchObject also compares the length of arrays, so a second confirmation tag would fail
    // here.
    await waitFor(() =>
      expect(confirmations()).toMatchObject([{ page: 'Confirmation_fin_parcours_restitution_A_DOMICILE' }]),
    );
  });
});

// The failed label is reused for the other way of handing in the parcel, so the confirmation is
// reached without a new request.
test('after a pickup that failed, the same label is for a post point', async () => {
  giveLabel('PECH_BAL_KO', 'BAL');
  open();
  await press('Choisir un autre mode de retour');
  await press(/Depuis chez moi/, 'radio');
  await screen.findByText("Le facteur n'a pas pu prendre votre colis");
  expect(screen.queryByText(/^La collecte est possible/)).toBeNull();
  await press('Continuer');
  await screen.findByText('Votre retour est prêt');
  expect(screen.getByRole('button', { name: 'Télécharger mon étiquette' })).toBeEnabled();
  expect(operator.asked('CreateReturnLabel')).toEqual([]);
});

describe('the label', () => {
  test('is made once, in the right folder, for the billing address', async () => {
    const { downloadFromUrl } = open();
    await chooseHome();
    await prepare();
    const button = screen.getByRole('button', { name: confirm });
    // Both presses fall into one act, before the button can be drawn again as disabled, so the
    // guard against a second label cannot rest on the drawing alone.
    await act(async () => [fireEvent.press(button), fireEvent.press(button)]);
    await screen.findByText(/^Merci Claire/);
    expect(folderOf().labels).toMatchObject([
      {
        typeEtiquette: 'BAL',
        adresseDeCollecte: { numeroDeVoie: '12', libelleDeVoie: 'rue des Lilas', codePostal: '69003' },
      },
    ]);
    await press('Télécharger mon étiquette');
    // The file key of the stored label must appear in the address, which ties the download to this
    // label.
    expect(downloadFromUrl).toHaveBeenCalledWith(expect.stringContaining(folderOf().labels[0]!.fileKey));
  });

  // Two leftovers of the form are tried together: an address that was typed but not submitted,
  // which counts, and a name typed before its box was unticked, which does not.
  test('is for the address in the form, also if that was left open, and names nobody whose box was unticked', async () => {
    open();
    await chooseHome();
    await typeAddress('27 quai des Tanneurs Nantes');
    const someoneElse = 'Une autre personne remettra le colis';
    await press(someoneElse, 'checkbox');
    type('Nom', 'Weber');
    await press(someoneElse, 'checkbox');
    await prepare();
    // The postal code was not typed: 44000 is added when the address is looked up.
    expect(screen.getByText('27 quai des Tanneurs 44000 Nantes')).toBeTruthy();
    await press(confirm);
    await screen.findByText(/^Merci Claire/);
    const [{ adresseDeCollecte }] = folderOf().labels as [Label];
    expect(adresseDeCollecte).toMatchObject({ libelleDeVoie: 'quai des Tanneurs', codePostal: '44000' });
    expect(adresseDeCollecte.complement?.trim()).toBe('');
  });

  test('names the customer when nobody else was named, though another person was ticked', async () => {
    open();
    await chooseHome();
    await press("Modifier l'adresse");
    await press('Une autre personne remettra le colis', 'checkbox');
    await press('Valider cette adresse');
    await screen.findByText('Claire Fontanel');
  });

  test('is not made while the folder is being read, nor once that read has found one', async () => {
    open();
    await chooseHome();
    await prepare();
    // The label appears at the operator after the app has already read that there was none, so
    // only a new read can find it.
    giveLabel('INIT', 'BAL');
    // On a busy machine the presses take their time, and must all come before the response.
    turn('GetReturnLabel', 'slow', 10_000);
    await press('Étape précédente');
    await press(/Depuis chez moi/, 'radio');
    await press('Continuer');
    // The read is still under way, so this press must do nothing and the packing page must stay.
    await press(confirm);
    await screen.findByText('Comment préparer mon colis ?');
    // The button changes its name once the read has found the label, and then leads on to the
    // confirmation.
    await press('Continuer');
    await screen.findByText(/^Merci Claire/);
    expect(operator.asked('CreateReturnLabel')).toEqual([]);
  });

  test('is not made again when the carrier has not filed it yet, and another way stays open', async () => {
    open();
    await chooseHome();
    await prepare();
    await press(confirm);
    await waitFor(() => expect(folderOf().labels).toHaveLength(1));
    // splice(0) empties the operator's own list and keeps what it held: the label has been made,
    // but reads do not find it yet.
    const made = folderOf().labels.splice(0);
    const filing = 'Nous préparons votre étiquette';
    // The waiting message is not there at once; it takes some time without a label to bring it up.
    expect(screen.queryByText(filing)).toBeNull();
    await screen.findByText(filing);

    screen.unmount();
    // Android ends the application.
    const { sentForms } = sentRecords;
    // Ending the session stands for the lost memory of the application. The record of sent forms
    // is taken out before and put back after, as something that outlives it.
    packageSession.end();
    runInAction(() => (sentRecords.sentForms = sentForms));
    open();
    await screen.findByText(filing);
    await press('Changer de mode');
    await press(/Depuis chez moi/, 'radio');
    await press('Continuer');
    await screen.findByText(filing);
    // The label turns up at last, and the announced renewal makes the app read again.
    folderOf().labels.push(...made);
    act(announceRenewal);
    await screen.findByText(/^Merci Claire/);
    // The count spans both mountings: neither the restart nor choosing the mode again has sent a
    // second request.
    expect(operator.asked('CreateReturnLabel')).toHaveLength(1);
  });

  // A refusal leaves no label, so the same button may send again. The second answer reports a
  // problem although the label exists, and the app has to find it by reading instead of trusting
  // the answer.
  test('can be asked for again after a failure that left none', async () => {
    turn('CreateReturnLabel', 'refusing');
    open();
    await chooseHome();
    await prepare();
    await press(confirm);
    await screen.findByText("Votre étiquette n'a pas pu être créée");
    // This time it is made, but the response says otherwise.
    turn('CreateReturnLabel', 'partial');
    await press(confirm);
    await screen.findByText(/^Merci Claire/);
    expect(folderOf().labels).toHaveLength(1);
  });

  test('that nobody confirmed is made again only by somebody who knows that there may be two', async () => {
    turn('CreateReturnLabel', 'failing');
    open();
    await chooseHome();
    await prepare();
    await press(confirm);
    await screen.findByText("Nous n'avons pas reçu la confirmation");
    // It is remembered also by whoever looks at the other modes meanwhile.
    await press('Étape précédente');
    // Choosing the mode again must not wipe out the memory of the unconfirmed request.
    await press(/Depuis chez moi/, 'radio');
    await prepare();
    operator.switches.reset();
    // This press opens the warning instead of sending, so the count of requests below is still 1.
    await press(confirm);
    await screen.findByText(/vous pourriez en avoir deux/);
    expect(operator.asked('CreateReturnLabel')).toHaveLength(1);
    // It is looked for once more first.
    await waitFor(() => expect(screen.getAllByRole('button', { name: confirm })[1]).toBeEnabled(), {
      timeout: 8000,
    });
    // Two buttons now bear the same name, and the second belongs to the warning. It was disabled
    // until the app had looked for the label again.
    await act(async () => fireEvent.press(screen.getAllByRole('button', { name: confirm })[1]));
    await screen.findByText(/^Merci Claire/);
    expect(folderOf().labels).toHaveLength(1);
  });

  test.each(['getClientInfos', 'GetReturnLabel'])('waits for a failed %s', async (operation) => {
    turn(operation, 'refusing');
    open();
    await chooseHome();
    expect(screen.queryByText(/^La collecte n'est pas/)).toBeNull();
    await press('Continuer');
    await screen.findByText(failure);
    // The name of the button depends on what has been read, so either is accepted; the press must
    // not send anything while data is missing.
    await press(/Continuer|Confirmer/);
    expect(operator.asked('CreateReturnLabel')).toEqual([]);
    await retry();
    await screen.findByText('12 rue des Lilas 69003 Lyon');
    expect(screen.getByRole('button', { name: confirm })).toBeEnabled();
  });

  test.each(['slow', 'failing'] as const)(
    'is for the address that was corrected on a page of the operator, also when the %s response keeps it back',
    async (behaviour) => {
      open();
      await chooseHome();
      await prepare();
      // The street changes at the operator only, so the app still holds the old one until it reads
      // the customer again.
      movedBillsOf(customersOf(operator)[0]!).rue = 'rue des Tulipes';
      turn('getClientInfos', behaviour, 300);
      noteAddress(getURI('UKTO'));
      // Noting the address and then leaving the pages plays a visit to the operator's site, after
      // which the app reads the customer anew.
      await act(async () => leavePages());
      if (behaviour === 'failing') await screen.findByText(failure);
      // Pressed before the new address is known, the button must not make a label for the old one.
      await press(/Continuer|Confirmer/);
      if (behaviour === 'failing') await retry();
      await screen.findByText('12 rue des Tulipes 69003 Lyon');
      expect(operator.asked('CreateReturnLabel')).toEqual([]);
      await press(confirm);
      await screen.findByText(/^Merci Claire/);
      expect(folderOf().labels).toMatchObject([{ adresseDeCollecte: { libelleDeVoie: 'rue des Tulipes' } }]);
    },
  );

  test('can be made while the address is read once more, some time after a page of the operator', async () => {
    open();
    await chooseHome();
    await prepare();
    const count = operator.asked('getClientInfos').length;
    noteAddress(getURI('UKTO'));
    await act(async () => leavePages());
    // The first new read must succeed before the switch is turned, so that the refusal meets the
    // second one, caused by the return to the foreground.
    await waitFor(() => expect(screen.getByRole('button', { name: confirm })).toBeEnabled());
    turn('getClientInfos', 'refusing');
    await act(async () => {
      play('toBackground');
      play('toForeground');
    });
    expect(screen.getByRole('button', { name: confirm })).toBeEnabled();
    // Two reads are expected beyond the earlier count: one after the page was left, and one after
    // the foreground.
    await waitFor(() => expect(operator.asked('getClientInfos')).toHaveLength(count + 2));
    // The wait gives the refusal time to arrive; without it, the missing failure message would
    // prove nothing.
    await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
    expect(screen.queryByText(failure)).toBeNull();
    expect(screen.getByRole('button', { name: confirm })).toBeEnabled();
  });

  // An unanswered question about pickup is not shown as a no, but the label is still made for a
  // post point, with no pickup date.
  test('is for a post point as long as the carrier has not said whether it collects', async () => {
    turn('GetDateEmportPossible', 'failing');
    open();
    await chooseHome();
    await screen.findByText("Nous n'avons pas pu vérifier l'adresse de collecte");
    expect(screen.queryByText(/^La collecte n'est pas/)).toBeNull();
    await prepare();
    await press('Continuer');
    await screen.findByText('Votre retour est prêt');
    expect(folderOf().labels).toMatchObject([
      { typeEtiquette: 'PICKUP', transporteur: { dateEmport: null } },
    ]);
  });

  test('is for no day that has passed while the application was away', async () => {
    open();
    await chooseHome();
    await screen.findByText(/^La collecte est possible/);
    await prepare();
    // Each mock answers once: the chosen day counts as over at the first press, and the operator
    // then offers another day. The second press meets the real functions again.
    jest.spyOn(rules, 'isOver').mockReturnValueOnce(true);
    jest.spyOn(dates, 'midnightIn').mockReturnValueOnce('2031-03-04T00:00:00+01:00');
    await press(confirm);
    await screen.findByText(/^La date précédente est passée/);
    expect(operator.asked('CreateReturnLabel')).toEqual([]);
    await press(confirm);
    await screen.findByText(/^Merci Claire/);
  });

  test('is for a post point where the carrier does not collect, and carries a text without parts as typed', async () => {
    open(georges);
    await chooseHome();
    await screen.findByText(/^La collecte n'est pas/);
    await enterAddress('8 rue du Four Rennes');
    await screen.findByText(/^La collecte est possible/);

    // Without suggestions the typed text cannot be split into number, street and postal code, so
    // it travels whole as the street, with the other two empty.
    turn('GetAddressSuggestions', 'failing');
    await enterAddress('Ferme du Haut');
    await screen.findByText("Nous n'avons pas pu vérifier l'adresse de collecte");
    // Nothing may remain of the previous address, neither its text nor the verdict that applied to
    // it.
    expect(screen.queryByText(/Four|^La collecte/)).toBeNull();
    await retry();
    await prepare();
    await press('Continuer');
    await screen.findByText('Votre retour est prêt');
    expect(folderOf(georges).labels).toMatchObject([
      {
        typeEtiquette: 'PICKUP',
        adresseDeCollecte: { numeroDeVoie: '', libelleDeVoie: 'Ferme du Haut', codePostal: '' },
      },
    ]);
  });
});

describe('the modes', () => {
  // The pickup at home needs a folder id, so Continuer stays disabled for that mode, while handing
  // in at a shop works without.
  test('of a return without a folder are all but the pickup at home', async () => {
    folderOf().idDossierRetour = '';
    open();
    await chooseHome();
    await screen.findByText("La collecte n'est pas encore possible");
    expect(screen.getByRole('button', { name: 'Continuer' })).toBeDisabled();
    await press(/En boutique/, 'radio');
    await press('Continuer');
    await screen.findByText(/^Nous vous attendons/);
  });

  test('a response for a confirmation that was left changes no choice', async () => {
    giveLabel('INIT', 'BAL');
    turn('GetReturnModes', 'slow', 1500);
    open();
    await screen.findByText(/^Merci Claire/);
    // The switch is reset only after the request has reached the operator, so this answer stays
    // slow while later ones are not.
    await waitFor(() => expect(operator.asked('GetReturnModes')).toHaveLength(1));
    operator.switches.reset();
    await act(async () => fireEvent.press(screen.getAllByRole('button', { name: 'Changer de mode' })[0]));
    await press(/En boutique/, 'radio');
    // 1600 milliseconds outlast the delay of 1500, so the late answer has come by the time the
    // choice is checked.
    await act(() => new Promise((resolve) => setTimeout(resolve, 1600)));
    expect(screen.getByRole('radio', { name: /En boutique/ })).toBeChecked();
  });

  test.each([
    ['the contract’s address', [], /^12 rue des Lilas/],
    ['the first billing account, if the contract is not known', ['getClientInfos'], /^85 cours des Canuts/],
  ])('the relay points are those around %s', async (_, failing, address) => {
    // The empty list in the first row turns nothing off; in the second, the refused request takes
    // the contract's address away and the billing account's is used.
    failing.forEach((operation) => turn(operation, 'refusing'));
    open();
    await press('Continuer');
    await screen.findByText(address);
    await screen.findByText(/^14 place du Marché, 69003 Lyon/);
  });

  test.each(['GetReturnModes', 'GetRelayPoi'])(
    'the relay points come after a failed %s',
    async (operation) => {
      turn(operation, 'refusing');
      open();
      await press('Continuer');
      await screen.findByRole('link', { name: 'Réessayer' });
      // A failed search must not claim that there are no relay points.
      expect(screen.queryByText(/^Aucun point relais/)).toBeNull();
      await retry();
      await screen.findByText(/^14 place du Marché, 69003 Lyon/);
    },
  );

  test('an address that nobody can locate says so above the points of Paris', async () => {
    open();
    await press('Continuer');
    await press("Modifier l'adresse");
    expect(screen.getByRole('button', { name: 'Rechercher' })).toBeDisabled();
    // The text does not contain Lyon, so geocode returns the fallback position, and the points
    // listed are those of Paris.
    fireEvent.changeText(screen.getByPlaceholderText('Adresse ou ville'), 'Nulle part');
    await press('Rechercher');
    await screen.findByText(/^14 place du Marché, 75011 Paris/);
    expect(screen.getByText("Nous n'avons pas pu situer votre adresse")).toBeTruthy();
  });

  test('the QR code is that of the return, and its failure says so', async () => {
    const { downloadFromUrl } = open();
    await press('Continuer');
    await screen.findByText('Presse du Marché');
    await press('Continuer');
    turn('GetDownloadLink', 'refusing');
    await press('Télécharger mon QR code');
    await screen.findByText('Le téléchargement a échoué');
    operator.switches.reset();
    await press('Télécharger mon QR code');
    // Comparing all calls shows that the refused attempt downloaded nothing, and the closing $
    // requires the address to end with this return's file key.
    await waitFor(() =>
      expect(downloadFromUrl.mock.calls).toEqual([
        [expect.stringMatching(`^https://.+/${folderOf().fileKey}$`)],
      ]),
    );
  });
});
