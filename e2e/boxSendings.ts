import type { Page } from '@playwright/test';

import { homesOf } from '../operator/features/box/homes';
import { becomeAdministrator } from './box';
import { pressTwice } from './locators';
import type { Phone } from './phone';
import type { SendingRow } from './sendings';

const api = (method: string, path: string) => `${method} mabox.kubo.example/api/${path}`;
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const answer = (page: Page, name: string) => page.getByRole('dialog').getByRole('button', { name }).click();
const show = (link: string) => (_: Page, phone: Phone) => phone.play('openLink', `zuvep://${link}`);

const refused = /Votre Kubo n'a pas confirmé cette modification/;
const newsOf = (accepted: RegExp, unanswered: RegExp) => ({ accepted, unanswered });
const wifiNews = newsOf(/^Votre Wi-Fi est modifié/, /Nous n'avons pas reçu la confirmation/);
const guestNews = newsOf(/^Votre Wi-Fi invité est à jour/, /Nous n'avons pas reçu la confirmation/);
const pauseNews = newsOf(/^Vos pauses sont à jour/, /Nous n'avons pas reçu la confirmation/);

/** What is sent to the home box. Its settings can be changed at any time, so what it reports tells that one was. */
export const boxSendings: SendingRow[] = [
  {
    name: 'The name of the Wi-Fi',
    begin: becomeAdministrator,
    async open(page, phone) {
      await phone.play('openLink', 'zuvep://modifier-mdp-wifi');
      await page.getByLabel('Nom du Wi-Fi').fill('Salon');
    },
    offer: (page) => button(page, 'Valider').first(),
    async press(page) {
      await answer(page, 'Valider');
      await pressTwice(button(page, 'Cette fréquence seulement'));
    },
    sends: api('PUT', 'wireless/24'),
    reads: api('GET', 'wireless'),
    accepted: wifiNews.accepted,
    refused,
    openDone: show('gestion-kubo'),
    done: /^Salon$/,
    news: wifiNews,
  },
  {
    name: 'The name of the guests’ Wi-Fi',
    begin: becomeAdministrator,
    prepare: (operator) => (homesOf(operator).box.guest.enable = 1),
    async open(page, phone) {
      await phone.play('openLink', 'zuvep://gestion-kubo');
      await button(page, 'Modifier le mot de passe').last().click();
      await page.getByLabel('Nom du Wi-Fi').fill('Amis');
    },
    offer: (page) => button(page, 'Valider').first(),
    press: (page) => pressTwice(page.getByRole('dialog').getByRole('button', { name: 'Valider' })),
    sends: api('PUT', 'wireless_wifi_guest'),
    reads: api('GET', 'wireless'),
    accepted: guestNews.accepted,
    refused,
    openDone: show('gestion-kubo'),
    done: /^Amis$/,
    news: guestNews,
  },
  {
    name: 'The guests’ Wi-Fi',
    begin: becomeAdministrator,
    open: show('gestion-kubo'),
    offer: (page) => page.getByRole('switch', { name: 'Activer le Wi-Fi invité' }),
    sends: api('PUT', 'wireless_wifi_guest_status'),
    slowness: 700,
    reads: api('GET', 'wireless_wifi_guest_status'),
    accepted: guestNews.accepted,
    refused,
    openDone: show('gestion-kubo'),
    done: /^Kubo-Invités$/,
    news: guestNews,
  },
  {
    name: 'A pause',
    begin: becomeAdministrator,
    async open(page, phone) {
      await phone.play('openLink', 'zuvep://gerer-les-pauses');
      await button(page, 'Ajouter une pause').click();
      await page.getByRole('checkbox', { name: 'vendredi' }).click();
      await page.getByLabel('Heure de début').selectOption('08h');
      await page.getByLabel('Heure de fin').selectOption('10h');
    },
    offer: (page) => button(page, 'Créer la pause'),
    sends: api('POST', 'parent_control/scheduler'),
    reads: api('GET', 'parent_control/scheduler'),
    accepted: /^Votre pause d'Internet est enregistrée$/,
    refused,
    openDone: show('gerer-les-pauses'),
    done: /^Vendredi$/,
    news: pauseNews,
  },
  {
    name: 'The end of all pauses',
    begin: becomeAdministrator,
    open: show('gerer-les-pauses'),
    offer: (page) => page.getByRole('switch', { name: 'Activer les pauses de la Kubo' }),
    sends: api('PUT', 'parent_control'),
    reads: api('GET', 'parent_control'),
    accepted: /^Les pauses sont désactivées/,
    refused,
    openDone: show('gerer-les-pauses'),
    done: (page) => page.getByRole('switch', { name: 'Activer les pauses de la Kubo', checked: false }),
    news: pauseNews,
  },
  {
    name: 'A device’s pauses',
    begin: becomeAdministrator,
    async open(page, phone) {
      await phone.play('openLink', 'zuvep://gerer-les-pauses');
      await page.getByRole('button', { name: 'Choisir les appareils' }).click();
    },
    offer: (page) => page.getByRole('switch', { name: 'Ordinateur portable' }),
    sends: api('PUT', 'parent_control_host'),
    reads: api('GET', 'hosts'),
    accepted: pauseNews.accepted,
    refused,
    openDone: show('gerer-les-pauses'),
    done: /^3\sappareils restreints/,
    news: pauseNews,
  },
  {
    name: 'A restart of the box',
    begin: becomeAdministrator,
    prepare: (operator) => (homesOf(operator).box.restartTime = 0),
    async open(page, phone) {
      await phone.play('openLink', 'zuvep://voir-mes-equipements');
      await page.getByRole('tab', { name: 'Wi-Fi' }).click();
      await page.getByTestId('wifiViewFooter').click();
    },
    offer: (page) => button(page, 'Redémarrer ma Kubo'),
    press: (page) => pressTwice(page.getByRole('dialog').getByRole('button', { name: 'Confirmer' })),
    sends: api('POST', 'reboot'),
    accepted: /^Votre Kubo redémarre/,
    refused: /Votre Kubo n'a pas confirmé le redémarrage/,
    openDone: show('gestion-kubo'),
    done: /^Mon Wi-Fi$/,
    news: newsOf(/^Votre Kubo redémarre/, /Nous n'avons pas reçu la confirmation/),
  },
];
