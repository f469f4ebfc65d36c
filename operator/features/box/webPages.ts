/*
 * Draws the box's web pages and saves the Wi-Fi form. Each GET looks up a drawing function by
 * path, gives it the visitor's Box, and wraps the title and content that it returns in the common
 * page layout. Nothing is cached, so a page shows the Box as it is at that moment. The one POST
 * changes the networks on that same Box and draws the settings page again with a message.
 */
import { Hono } from 'hono';
import { html, raw } from 'hono/html';

import { links } from '../../pages/links';
import { page } from '../../pages/page';
import type { PageContent } from '../../pages/page';
import type { Box, Scheduler } from './Box';
import { models } from './Box';
import { networkForm } from './settingsApi';
import type { WithBox } from './settingsApi';

const dayNames: Record<string, string> = {
  Monday: 'Lundi',
  Tuesday: 'Mardi',
  Wednesday: 'Mercredi',
  Thursday: 'Jeudi',
  Friday: 'Vendredi',
  Saturday: 'Samedi',
  Sunday: 'Dimanche',
};

/**
 * The html tag escapes the names and values, so a network or host name can't break the markup.
 */
export const facts = (rows: (string | undefined)[][]) =>
  html`<dl>
    ${rows.map(
      ([name, value]) =>
        html`<dt>${name}</dt>
          <dd>${value}</dd>`,
    )}
  </dl>`;

const start = (box: Box): PageContent => ({
  title: 'Interface de ma Kubo',
  content: [
    facts([
      ['Modèle', models[box.model]],
      ['Internet', box.hasInternet ? 'Connecté' : 'Coupé'],
    ]),
    links([
      ['Partager mon Wi-Fi', '/wifi/partage'],
      ['Réglages du Wi-Fi', '/wifi/reglages'],
      ['Pauses', '/pauses'],
      ['Appareils connectés', '/appareils'],
    ]),
  ],
});

/** Asks the application around the page to open the phone's share sheet. */
const shareScript = `document.querySelector('button').onclick = ({ target }) =>
  window.ReactNativeWebView?.postMessage(
    JSON.stringify({ key: 'iad.halvane.vesk.action.sharewifi', platform: 'android', ...target.dataset }),
  );`;

/**
 * The script posts the button's data attributes through target.dataset, so data-ssid and
 * data-password become the keys ssid and password of the message. The script goes through raw
 * because escaping would turn its quotes and arrow into entities.
 */
const sharing = ({ networks: { 24: main } }: Box): PageContent => ({
  title: 'Partager mon Wi-Fi',
  content: html`${facts([
      ['Nom', main.id],
      ['Mot de passe', main.security.passphrase],
    ])}
    <button data-ssid="${main.id}" data-password="${main.security.passphrase}">Partager</button>
    <script>
      ${raw(shareScript)};
    </script>`,
});

/**
 * The form has no action, so it posts back to its own address. The fields show what the box holds,
 * so after a refused entry the old values return, not the ones typed.
 */
const wifiSettings = ({ networks: { 24: main } }: Box, message = html``): PageContent => ({
  title: 'Réglages du Wi-Fi',
  content: html`${message}
    <form method="post">
      <label>Nom <input name="ssid" value="${main.id}" /></label>
      <label>Mot de passe <input name="passphrase" value="${main.security.passphrase}" /></label>
      <button>Enregistrer</button>
    </form>`,
});

function saveWifi(box: Box, fields: unknown): PageContent {
  // On invalid fields data is undefined, and the function returns before it has touched any
  // network.
  const { data } = networkForm.safeParse(fields);
  if (!data)
    return wifiSettings(
      box,
      html`<p class="error">Il faut un nom, et un mot de passe de 8 à 63 caractères.</p>`,
    );
  // Unified networks share one name and password, so they change together. Otherwise the 2.4 GHz
  // entry, the one these pages show, changes alone.
  for (const network of box.isUnified ? Object.values(box.networks) : [box.networks[24]]) {
    network.id = data.ssid;
    network.security.passphrase = data.passphrase;
  }
  return wifiSettings(box, html`<p class="notice">Votre Wi-Fi est modifié.</p>`);
}

/**
 * Only the starting day is named: a rule from Monday 22 to Tuesday 7 reads "Lundi", "de 22h à 7h".
 */
const scheduleOf = (title: string, { enable, rules }: Scheduler) =>
  html`<h2>${title} (${enable ? 'activées' : 'désactivées'})</h2>
    ${
      rules.length > 0
        ? facts(rules.map((rule) => [dayNames[rule.start.day], `de ${rule.start.hour}h à ${rule.end.hour}h`]))
        : html`<p>Aucune pause.</p>`
    }`;

const pauses = (box: Box): PageContent => ({
  title: 'Pauses',
  content: [scheduleOf("Pauses d'Internet", box.boxPauses), scheduleOf('Pauses du Wi-Fi', box.wifiPauses)],
});

/**
 * A lastseen of 0 stands for a host that is connected now; hosts with another value are left out.
 */
const devices = ({ hosts }: Box): PageContent => ({
  title: 'Appareils connectés',
  content: facts(
    hosts.filter(({ lastseen }) => lastseen === 0).map((host) => [host.hostname, host.ipaddress]),
  ),
});

/**
 * The wildcard must stay last. Hono tries handlers in the order of registration, so placed first
 * it would answer for the other pages too.
 */
const pages = {
  '/wifi/partage': sharing,
  '/wifi/reglages': wifiSettings,
  '/pauses': pauses,
  '/appareils': devices,
  '*': start,
};

/** The box's own web interface. Whoever mounts it checks the visitor's rights. */
export function webPages() {
  const app = new Hono<WithBox>();
  for (const [path, draw] of Object.entries(pages)) {
    app.get(path, (context) => context.html(page({ ...draw(context.var.box), visitor: 'Administrateur' })));
  }
  return app.post('/wifi/reglages', async (context) =>
    context.html(
      page({ ...saveWifi(context.var.box, await context.req.parseBody()), visitor: 'Administrateur' }),
    ),
  );
}
