import type { Page } from '@playwright/test';

import type { Operator } from '../operator/operator';
import { customersOf } from '../operator/people/customers';
import { expect } from './fixtures';
import { link, pressTwice, text, web } from './locators';
import type { Phone } from './phone';
import type { SendingRow } from './sendings';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** Until what it changes has been read, each button says that this is being checked. */
const orChecking = (name: string | RegExp) => (page: Page) =>
  button(page, name).or(button(page, 'Vérification en cours…')).last();

interface Way {
  /** Buttons and links, one after the other. The way ends before one that is not there. */
  by: (string | RegExp)[];
  /** Shows on the way that it is done: then nothing more is pressed. */
  until?: RegExp;
  choosing?: (string | RegExp)[];
}

/** Opens an order, and in it what leads to the control. */
const inOrder =
  (order: RegExp, { by, until, choosing = [] }: Way) =>
  async (page: Page, phone: Phone) => {
    await phone.play('openLink', 'zuvep://mes-commandes');
    await link(page, order).click();
    await expect(text(page, 'Suivre ma commande')).toBeVisible();
    for (const name of by) {
      const way = button(page, name).or(link(page, name)).and(page.locator(':visible'));
      // A page slides in, and may first show what was read before.
      await page.waitForTimeout(800);
      if ((until && (await text(page, until).count()) > 0) || (await way.count()) === 0) return;
      await way.first().click();
    }
    for (const name of choosing) {
      const choice = page.getByRole('radio', { name }).or(page.getByRole('checkbox', { name }));
      await choice.first().click();
    }
  };

const news = (title: RegExp) => ({ accepted: title, unanswered: title });
const providerLink = (name: string) => (page: Page) =>
  web(page).getByRole('link', { name }).click({ noWaitAfter: true });

/** While her landline changes holder, Lucie sees nothing but that. */
const endHolderChange = (operator: Operator) =>
  customersOf(operator).forEach(({ person }) => (person.changementProprietaireFixeEncours = false));

/** What is sent about orders and returns. */
export const orderSendings: SendingRow[] = [
  {
    name: 'The payment of an order',
    open: inOrder(/58100102/, { by: ['Payer ma commande'] }),
    offer: orChecking(/^Payer \d/),
    press: providerLink('Accepter'),
    pressRefused: providerLink('Refuser'),
    sends: 'pay.provider.example/paiement/',
    sendsFirst: 'createTicket',
    reads: 'GetCommercialOrder',
    accepted: /^Merci/,
    refused: /Votre paiement a été refusé/,
    // Whoever comes back before it is booked is on the payment's screen by then.
    done: /^En cours$|^Votre paiement est enregistré$/,
    news: news(/Paiement de la commande/),
    canBeBookedLate: true,
  },
  {
    name: 'An order of 0 €',
    who: 'yanis',
    open: inOrder(/58101201/, { by: ['Payer ma commande'] }),
    offer: orChecking('Valider ma commande'),
    sends: 'createTicket',
    reads: 'GetCommercialOrder',
    accepted: /^Merci/,
    refused: /Votre commande n'a pas pu être validée/,
    done: /^En cours$/,
    news: news(/Paiement de la commande/),
    canBeBookedLate: true,
    isHarmless: true,
  },
  {
    name: 'The cancellation of an order',
    open: inOrder(/58100103/, { by: ['Annuler ma commande'], choosing: ["J'ai changé d'avis"] }),
    offer: orChecking("Confirmer l'annulation"),
    sends: 'cancelOrder',
    reads: 'GetCommercialOrder',
    accepted: /Votre commande est annulée/,
    refused: /L'annulation n'a pas abouti/,
    done: /^Annulée$/,
    news: news(/Annulation de la commande/),
    canBeBookedLate: true,
  },
  {
    name: 'The activation of a line',
    open: inOrder(/58100101/, { by: ['Activer ma ligne'] }),
    offer: orChecking("Confirmer l'activation"),
    sends: 'notifyActivateLine',
    reads: 'GetCommercialOrder',
    accepted: /L'activation de votre ligne est lancée/,
    refused: /^Votre ligne n'a pas pu/,
    done: /Étape en cours\s: Activation/,
    news: news(/Activation de votre ligne/),
    canBeBookedLate: true,
  },
  {
    name: 'The move of a visit',
    open: inOrder(/58100102/, {
      by: [/Kubo Zolv Fibre/, 'Voir mon rendez-vous', 'Déplacer le rendez-vous'],
      until: /13h00 et 17h00/,
      choosing: [/13h00 et 17h00/],
    }),
    offer: orChecking('Confirmer le rendez-vous'),
    sends: 'modifyAppointment',
    reads: 'GetCommercialOrder',
    accepted: /Votre rendez-vous est confirmé/,
    refused: /Le rendez-vous n'a pas pu être confirmé/,
    done: /13h00 et 17h00/,
    news: news(/Rendez-vous d'installation/),
    canBeBookedLate: true,
  },
  {
    name: 'The booking of a visit that was cancelled',
    open: inOrder(/58100103/, {
      by: [/Kubo Zolv Fibre/, 'Voir mon rendez-vous', 'Reprendre rendez-vous'],
      until: /8h00 et 12h00/,
      choosing: [/8h00 et 12h00/],
    }),
    offer: orChecking('Confirmer le rendez-vous'),
    sends: 'bookAppointment',
    reads: 'GetCommercialOrder',
    accepted: /Votre rendez-vous est confirmé/,
    refused: /Le rendez-vous n'a pas pu être confirmé/,
    done: /8h00 et 12h00/,
    news: news(/Rendez-vous d'installation/),
    canBeBookedLate: true,
  },
  {
    name: 'The confirmation of a doubtful address',
    who: 'lucie',
    prepare: endHolderChange,
    open: inOrder(/58101101/, { by: [] }),
    offer: orChecking('Confirmer cette adresse'),
    sends: 'finalizeBasketModification',
    reads: 'GetCommercialOrder',
    accepted: /Votre adresse est confirmée/,
    refused: /Votre demande n'a pas abouti/,
    done: /Suivre ma commande/,
    news: news(/Adresse de livraison/),
    canBeBookedLate: true,
  },
  {
    name: 'Another address for a parcel',
    who: 'lucie',
    prepare: endHolderChange,
    async open(page, phone) {
      await inOrder(/58101101/, { by: [] })(page, phone);
      await page.waitForTimeout(800);
      // The form is still open, and holds what was chosen.
      const form = page.getByRole('dialog');
      if ((await form.isVisible()) || (await text(page, /27 quai des Tanneurs/).count()) > 0) return;
      await button(page, "Modifier l'adresse").click();
      await page.getByLabel('Rechercher une adresse').fill('quai des');
      await link(page, /27 quai des Tanneurs/).click();
    },
    offer: orChecking("Enregistrer l'adresse"),
    sends: 'modifyDeliveryAddress',
    reads: 'GetCommercialOrder',
    accepted: /^Votre adresse de livraison est enregistrée$/,
    refused: /L'adresse n'a pas pu être enregistrée/,
    done: /27 quai des Tanneurs/,
    news: news(/Adresse de livraison/),
  },
  {
    name: 'The validation of a SIM card’s parcel',
    who: 'lucie',
    prepare: endHolderChange,
    open: inOrder(/58101102/, { by: [/Forfait/, 'Recevoir une nouvelle carte SIM'] }),
    offer: orChecking("Valider l'envoi"),
    sends: 'finalizeBasketModification',
    reads: 'GetCommercialOrder',
    accepted: /Votre demande est validée/,
    refused: /Votre demande n'a pas abouti/,
    done: /Suivre mes demandes|Votre nouvelle carte SIM est commandée/,
    news: news(/Nouvelle carte SIM/),
    canBeBookedLate: true,
  },
  {
    name: 'The cancellation of a request',
    open: inOrder(/58100104/, { by: [/^Écouteurs/, 'Suivre mes demandes'] }),
    offer: (page) => button(page, 'Annuler la demande').last(),
    press: (page) => pressTwice(button(page, 'Oui, annuler la demande')),
    sends: 'cancelReturnsBasket',
    reads: 'GetCommercialOrder',
    accepted: /Votre demande est annulée/,
    refused: /Votre demande n'a pas abouti/,
    done: /^Annulée$/,
    news: news(/Demande sur la commande/),
    canBeBookedLate: true,
  },
  {
    name: 'The request for a SIM card',
    open: inOrder(/58100101/, { by: [/Forfait N&VOX/, 'Recevoir une nouvelle carte SIM'] }),
    offer: orChecking('Demander une nouvelle carte'),
    sends: 'manageAfterSaleAction',
    reads: 'GetCommercialOrder',
    accepted: /Vérifiez l'adresse, puis validez/,
    refused: /Votre demande n'a pas abouti/,
    done: /Vérifiez l'adresse, puis validez/,
    news: news(/Nouvelle carte SIM/),
  },
  {
    name: 'The exchange of an article',
    open: inOrder(/58100101/, {
      by: [/Forfait N&VOX/, 'Retourner ou échanger un article'],
      until: /Suivre mes demandes/,
      choosing: [/Nova 8/, 'Ne me convient pas'],
    }),
    offer: orChecking('Continuer'),
    sends: 'manageAfterSaleAction',
    reads: 'GetCommercialOrder',
    // The next screen's title.
    accepted: /^Mes demandes$/,
    refused: /Votre demande n'a pas abouti/,
    done: /Suivre mes demandes/,
    news: news(/Demande sur la commande/),
  },
  {
    name: 'The validation of a return',
    open: inOrder(/58100104/, { by: [/^Écouteurs/, 'Suivre mes demandes'] }),
    offer: orChecking('Valider la demande'),
    sends: 'retractOffer',
    reads: 'GetCommercialOrder',
    accepted: /Votre retour est enregistré/,
    refused: /Votre demande n'a pas abouti/,
    done: /Suivre mon colis/,
    news: news(/Demande sur la commande/),
    canBeBookedLate: true,
  },
  {
    name: 'The label of a return',
    async open(page, phone) {
      await phone.play('openLink', 'zuvep://restitution-equipement/81001004');
      // A return that is open stays where it is.
      await expect(text(page, /^À rendre avant|^Comment préparer/).first()).toBeVisible();
      await page.waitForTimeout(800);
      if ((await text(page, /^Merci Claire|^Comment préparer/).count()) > 0) return;
      await button(page, 'Continuer').click();
      await page.getByRole('radio', { name: 'Depuis chez moi' }).click();
      await expect(text(page, /^La collecte est possible/)).toBeVisible();
      await button(page, 'Continuer').click();
    },
    offer: (page) => button(page, 'Confirmer la collecte'),
    sends: 'CreateReturnLabel',
    reads: 'GetReturnLabel',
    accepted: /^Merci Claire/,
    refused: /Votre étiquette n'a pas pu être créée/,
    done: /^Merci Claire/,
    news: news(/Étiquette de retour/),
  },
];
