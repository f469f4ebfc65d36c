import type { Locator, Page } from '@playwright/test';

import { changeVisit } from '../operator/features/technicianVisit/visits';
import type { Operator } from '../operator/operator';
import { customersOf } from '../operator/people/customers';
import { boxSendings } from './boxSendings';
import { expect } from './fixtures';
import { cards } from './invoices';
import { link, pressTwice, text } from './locators';
import { orderSendings } from './orderSendings';
import type { Phone } from './phone';
import { button } from './signIn';

/** A text, or anything else that can be seen. */
type Shown = RegExp | ((page: Page) => Locator);

/** Something that can be sent, on which `sendings.walk.ts` plays every ending. */
export interface SendingRow {
  name: string;
  /** Who signs in; Claire unless it says so. */
  who?: string;
  /** What must have happened at the operator for that to be offered. */
  prepare?: (operator: Operator) => void;
  /** What comes once, after the sign-in. */
  begin?: (page: Page, phone: Phone) => Promise<unknown>;
  /** Leads to the screen that offers it, from any other. */
  open: (page: Page, phone: Phone) => Promise<unknown>;
  /** The control that offers it there. It is gone, or disabled, once that is done. */
  offer: (page: Page) => Locator;
  /** What is pressed after it, if that doesn't send it yet. The last press comes twice. */
  press?: (page: Page) => Promise<unknown>;
  /** What is pressed instead, where a partner's page refuses. Otherwise the operator does. */
  pressRefused?: (page: Page) => Promise<unknown>;
  /** What arrives then: an operation, or the beginning of an address. */
  sends: string;
  /** What the press on the offer sends, if that comes first. */
  sendsFirst?: string;
  /** How late a response may be, in milliseconds, where the application gives up before anybody could leave. */
  slowness?: number;
  /** The operation that reads what it changes, if anything tells of that. */
  reads?: string;
  /** What the screen or, alone, a screen reader says of an acceptance, and of a refusal. */
  accepted: RegExp;
  refused: RegExp;
  /** For what is offered again at any time, such as a setting: leads to where it shows that it is done. */
  openDone?: (page: Page, phone: Phone) => Promise<unknown>;
  /** What the screen shows once it is done. */
  done: Shown;
  /** What a customer who has left is told, when it was accepted and when no response came. */
  news: { accepted: RegExp; unanswered: RegExp };
  /** The operator books it with `book`, so it can be late with that. */
  canBeBookedLate?: true;
  /** It costs nothing to send it again, so the next start of the application need not know of it. */
  isHarmless?: true;
  /** Another screen that offers the same: leads there from the first, while that is busy. */
  openTwin?: (page: Page, phone: Phone) => Promise<unknown>;
}

/** The link to a visit that was rated leads home. */
const isRated = /^Vous avez déjà donné votre avis$|^Bonjour Sofia$/;

const providerLink = (name: string) => (page: Page) =>
  page
    .getByTestId('paymentPage')
    .frameLocator('iframe')
    .getByRole('link', { name })
    .click({ noWaitAfter: true });

export const sendings: SendingRow[] = [
  {
    name: 'The payment of an invoice',
    async open(page, phone) {
      await phone.play('openLink', 'zuvep://mes-factures');
      await expect(cards(page).nth(2)).toBeVisible();
      // That of last month is owed.
      const [, lastMonth] = await cards(page).filter({ hasText: '06 39 98 01 01' }).all();
      await lastMonth!.getByTestId(/invoiceActionsConsultPay/).click();
    },
    offer: (page) => page.getByRole('button', { name: /^Payer \d|^Vérification/ }),
    press: providerLink('Accepter'),
    pressRefused: providerLink('Refuser'),
    sends: 'pay.provider.example/paiement/',
    sendsFirst: 'api.valmorin.example/comptes-facturation',
    reads: 'GetInvoices',
    accepted: /Paiement accepté/,
    refused: /Votre paiement a été refusé/,
    done: /^Payée$/,
    news: {
      accepted: /Votre paiement de 24,99\s€ est accepté/,
      unanswered: /Nous n'avons pas reçu la confirmation de votre paiement/,
    },
    canBeBookedLate: true,
    openTwin: (page) => page.getByRole('tab', { name: 'Paiements' }).click(),
  },
  {
    name: 'A boost',
    async open(page, phone) {
      await phone.play('openLink', 'zuvep://boost-data?idContrat=81001001');
      const start = page.getByRole('button', { name: /^Activer mes|^Vérification/ });
      await expect(start).toBeVisible();
      // What was sent a moment ago may still be checked.
      await expect(start)
        .toHaveText(/^Activer/, { timeout: 1500 })
        .catch(() => undefined);
      if (await start.isEnabled()) await start.click();
    },
    offer: (page) => page.getByRole('button', { name: /^Confirmer$|^Vérification/ }),
    sends: 'creerCommande',
    reads: 'ConsulterRechargesDataAchetables',
    accepted: /^Votre boost est activé/,
    refused: /Votre boost n'a pas été confirmé/,
    done: /Un boost est déjà en cours/,
    news: {
      accepted: /Votre boost de 5\sGo est activé sur le 06.39.98.01.01/,
      unanswered: /Nous n'avons pas reçu la confirmation de votre boost/,
    },
    canBeBookedLate: true,
  },
  {
    name: 'A gift of data',
    // He has given already, and a campaign adds something that is given by one press.
    who: 'hugo',
    async open(page, phone) {
      await phone.play('openLink', 'zuvep://don-giga-start');
      await expect(text(page, 'Merci pour votre don')).toBeVisible();
      // An announcement may follow.
      await page.waitForTimeout(500);
      const announcement = page.getByRole('dialog').filter({ hasText: 'Nous boostons votre don' });
      if (await announcement.isVisible()) await button(page, 'Fermer').last().click();
      await expect(announcement).toBeHidden();
    },
    offer: (page) => page.getByRole('button', { name: /^Donner mon boost|^Vérification/ }),
    sends: 'GigaDonation',
    reads: 'RechercherDonsDeGiga',
    accepted: /Votre don est enregistré/,
    refused: /Un problème est survenu/,
    done: /^Don déjà effectué$/,
    news: {
      accepted: /Votre don de 4\sGo est enregistré/,
      unanswered: /Nous n'avons pas reçu la confirmation de votre don/,
    },
    canBeBookedLate: true,
  },
  {
    name: 'A change of plan',
    who: 'hugo',
    async open(page, phone) {
      await phone.play('openLink', 'zuvep://changement-forfaits/81002001');
      const plan = page.getByTestId('offer-15012').getByRole('button');
      const ordered = link(page, 'Suivre mon changement de forfait');
      // A link leaves the journey where it is.
      const conditions = text(page, 'Une dernière étape avant de commander');
      await expect(plan.or(ordered).or(conditions)).toBeVisible();
      if (!(await plan.isVisible())) return;
      await plan.click();
      await button(page, 'Valider mon panier').click();
      await page.getByRole('checkbox').click();
    },
    offer: (page) => page.getByRole('button', { name: /^Confirmer ma commande|^Vérification/ }),
    sends: 'SendOrder',
    reads: 'ConsultEligibilityMaintenanceOffers',
    accepted: /Votre changement de forfait est enregistré/,
    refused: /Votre commande n'a pas pu être confirmée/,
    done: /^Suivre mon changement de forfait$|^Un changement de forfait est déjà enregistré/,
    news: {
      accepted: /Votre changement de forfait est enregistré/,
      unanswered: /Nous n'avons pas reçu la confirmation de votre changement de forfait/,
    },
    canBeBookedLate: true,
  },
  {
    name: 'The cancellation of a change of plan',
    async open(page, phone) {
      await phone.play('openLink', 'zuvep://changement-forfaits/81001002/OrderDetailsScreen');
      await expect(text(page, /^(En vérification|Annulée)$/).first()).toBeVisible();
    },
    offer: (page) => page.getByRole('button', { name: /^Annuler ma commande|^Vérification/ }),
    press: (page) => pressTwice(button(page, "Confirmer l'annulation")),
    sends: 'OrderDetailsCancelOrder',
    reads: 'ConsultEligibilityMaintenanceOffers',
    accepted: /Votre commande est annulée/,
    refused: /Votre commande n'a pas pu être annulée/,
    done: /^Annulée$/,
    news: {
      accepted: /Votre commande est annulée/,
      unanswered: /Nous n'avons pas reçu la confirmation/,
    },
    canBeBookedLate: true,
  },
  {
    name: 'The name of a line',
    async open(page, phone) {
      await phone.play('openLink', 'zuvep://renommer-ma-ligne/81001001');
      await page.getByLabel('Nom de la ligne').fill('Claire');
    },
    offer: (page) => page.getByRole('button', { name: /^Enregistrer$|^Vérification/ }),
    sends: 'ModifierPersonnalisationContrat',
    reads: 'ConsulterContratPersonnalisation',
    accepted: /^C'est enregistré/,
    refused: /Vos changements n'ont pas été enregistrés/,
    openDone: (_, phone) => phone.play('openLink', 'zuvep://renommer-mes-lignes'),
    done: /^Claire$/,
    news: {
      accepted: /^Votre ligne est personnalisée/,
      unanswered: /Nous n'avons pas reçu la confirmation/,
    },
  },
  {
    name: 'The order of the lines',
    async open(page, phone) {
      await phone.play('openLink', 'zuvep://renommer-mes-lignes');
      const start = button(page, "Modifier l'ordre des lignes");
      const leo = page.getByRole('slider', { name: 'Déplacer Léo' });
      await expect(start.or(leo)).toBeVisible();
      if (await start.isVisible()) await start.click();
      while ((await leo.getAttribute('aria-valuenow')) !== '1') await leo.press('ArrowUp');
    },
    offer: (page) => page.getByRole('button', { name: /^Enregistrer cet ordre|^Vérification/ }),
    sends: 'ModifierPreferencesUtilisateur',
    reads: 'ConsulterPreferencesUtilisateur',
    accepted: /^L'ordre de vos lignes est enregistré/,
    refused: /Le nouvel ordre n'a pas été enregistré/,
    done: (page) => page.getByRole('slider', { name: 'Déplacer Léo' }),
    news: {
      accepted: /^L'ordre de vos lignes est enregistré/,
      unanswered: /Nous n'avons pas reçu la confirmation/,
    },
  },
  {
    name: 'The postponement of a late visit',
    who: 'sofia',
    prepare: (operator) =>
      customersOf(operator).forEach((person) => changeVisit(person, { statut: 'Delayed' })),
    open: (_, phone) => phone.play('openLink', 'zuvep://uberisation'),
    offer: (page) => page.getByTestId('uberizationLateReportReportRdvBtn'),
    press: (page) => pressTwice(button(page, 'Oui, reporter')),
    sends: 'visits.valmorin.example/assistances/cancelMeeting',
    reads: 'api.valmorin.example/personnes/810030/notifications',
    accepted: /^Votre rendez-vous est reporté$/,
    refused: /Votre choix n'a pas été enregistré/,
    done: /^Votre rendez-vous est reporté$/,
    news: {
      accepted: /^Votre rendez-vous est reporté$/,
      unanswered: /Nous n'avons pas reçu la confirmation de votre choix/,
    },
    canBeBookedLate: true,
  },
  {
    name: 'The wait for a late technician',
    who: 'sofia',
    prepare: (operator) =>
      customersOf(operator).forEach((person) => changeVisit(person, { statut: 'Delayed' })),
    open: (_, phone) => phone.play('openLink', 'zuvep://uberisation'),
    offer: (page) => page.getByTestId('uberizationLatekeepRdvBtn'),
    sends: 'visits.valmorin.example/assistances/updateMeeting',
    reads: 'api.valmorin.example/personnes/810030/notifications',
    accepted: /^Votre rendez-vous est maintenu$/,
    refused: /Votre choix n'a pas été enregistré/,
    done: /^Votre rendez-vous est maintenu$|^Créneau prévu/,
    news: {
      accepted: /^Votre rendez-vous est maintenu$/,
      unanswered: /Nous n'avons pas reçu la confirmation de votre choix/,
    },
    canBeBookedLate: true,
  },
  {
    name: 'The rating of a visit',
    who: 'sofia',
    prepare: (operator) =>
      customersOf(operator).forEach((person) => changeVisit(person, { statut: 'Completed' })),
    async open(page, phone) {
      await phone.play('openLink', 'zuvep://uberisation');
      const stars = page.getByRole('radio', { name: '4 sur 5' });
      await expect(stars.or(text(page, isRated)).first()).toBeVisible();
      // The home is still there while the visit slides in.
      await page.waitForTimeout(800);
      // A rating whose response was lost may show only now, and takes the stars away.
      await expect(async () => {
        if (await stars.isVisible()) await stars.click({ timeout: 1000 });
      }).toPass();
    },
    offer: (page) => page.getByRole('button', { name: /^Envoyer mon avis|^Vérification/ }),
    sends: 'visits.valmorin.example/reviews/answers',
    reads: 'visits.valmorin.example/assistances/ordered',
    accepted: /^Merci pour votre avis$/,
    refused: /Votre avis n'a pas pu être envoyé/,
    done: isRated,
    news: {
      accepted: /^Votre avis est envoyé$/,
      unanswered: /Nous n'avons pas reçu la confirmation de votre avis/,
    },
  },
  ...orderSendings,
  ...boxSendings,
];
