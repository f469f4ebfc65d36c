/*
 * Lets somebody play the part of the house: press the box's button, leave, switch boxes or prepare
 * a failure. The page shows the state and one button per control; a button posts its name, the
 * matching action changes the operator's homes, box or federation, and a redirect shows the
 * result. The join route takes a Wi-Fi name and key and brings the phone home if they fit. It is
 * declared before the general POST route, which would otherwise take its requests.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';

import type { Backend } from '../../backends';
import type { Operator } from '../../operator';
import { page } from '../../pages/page';
import { Box, models } from './Box';
import type { Model } from './Box';
import { federationOf } from './Federation';
import { homesOf } from './homes';
import type { Loss } from './losses';
import { facts } from './webPages';

/**
 * The result of an action is ignored, so an assignment can serve as one.
 */
type Control = [text: string, act: (operator: Operator) => unknown];

/**
 * Looked up at each call, since a control can change the account or put a new box in place.
 */
const boxOf = (operator: Operator) => homesOf(operator).box;

/**
 * Replaces the box of the current account. The new one starts from its defaults, so the sessions,
 * tokens, chosen password and changed settings of the old one are gone.
 */
const install = (model: Model): Control => [
  `Installer une box ${models[model]} neuve`,
  (operator) => homesOf(operator).boxes.set(homesOf(operator).pfsId, new Box(model)),
];

/**
 * Without a delay, expect makes the loss strike the very next write. Choosing another loss before
 * that write replaces this one.
 */
const loss = (what: Loss, name: string): Control => [
  `Perdre ${name} à la prochaine modification`,
  (operator) => boxOf(operator).expect(what),
];

/** What somebody who tries the application can do in the customer's place. */
const controls: Record<string, Control> = {
  button: ['Appuyer sur le bouton de la box', (operator) => boxOf(operator).pressButton()],
  away: ['Quitter la maison', (operator) => (homesOf(operator).isAtHome = false)],
  home: ['Rentrer à la maison', (operator) => (homesOf(operator).isAtHome = true)],
  claire: ['Aller chez Claire', (operator) => (homesOf(operator).pfsId = 'PFS81001004')],
  lucie: ['Aller chez Lucie', (operator) => (homesOf(operator).pfsId = 'PFS81011001')],
  noPassword: ['Effacer le mot de passe', (operator) => (boxOf(operator).password = null)],
  internet: [
    'Couper ou rétablir Internet',
    (operator) => (boxOf(operator).hasInternet = !boxOf(operator).hasInternet),
  ],
  refuse: ['Refuser la prochaine modification', (operator) => (boxOf(operator).refusesNextWrite = true)],
  loseSession: loss('session', 'la session'),
  loseResponse: loss('response', 'la réponse'),
  loseWifi: loss('wifi', 'le Wi-Fi'),
  expire: ['Faire expirer la session à distance', (operator) => federationOf(operator).expireSessions()],
  plain: install('plain'),
  corandel: install('corandel'),
  zolv: install('zolv'),
};

function controlPage(operator: Operator) {
  // Reads the box that the controls act on, so the page shows the other account's box after a
  // visit elsewhere.
  const { box, isAtHome } = homesOf(operator);
  const state = facts([
    ['Le téléphone', isAtHome ? 'est à la maison' : 'est ailleurs'],
    ['Box', `${models[box.model]}, Internet ${box.hasInternet ? 'connecté' : 'coupé'}`],
    ['Mot de passe', box.password ?? 'aucun'],
    ['Nom du Wi-Fi', box.networks[24].id],
    ['Clé du Wi-Fi', box.networks[24].security.passphrase],
  ]);
  // The button's value is the control's key, which the POST route looks up again.
  const buttons = Object.entries(controls).map(
    ([name, [text]]) => html`<button name="do" value="${name}">${text}</button>`,
  );
  return page({ title: 'La maison', content: [state, html`<form method="post">${buttons}</form>`] });
}

/** The house around the box: its controls, and its Wi-Fi for the browser's stand-in to join. */
export const house: Backend = (operator) =>
  new Hono()
    .post('/join', async (context) => {
      const { name, key } = await context.req.json<{ name: string; key: string }>();
      const homes = homesOf(operator);
      // Name and key have to fit the same network. The guest network isn't among these, so its key
      // doesn't bring the phone home.
      const isJoined = Object.values(homes.box.networks).some(
        ({ id, security }) => id === name && security.passphrase === key,
      );
      // Only ever turns the value to true: a failed attempt doesn't send away a phone that is at
      // home.
      homes.isAtHome ||= isJoined;
      return context.json({ isJoined });
    })
    .get('*', (context) => context.html(controlPage(operator)))
    .post('*', async (context) => {
      const { do: name = '' } = await context.req.parseBody<Record<string, string>>();
      // Looks at the object's own keys only; otherwise an inherited name such as toString would
      // pass and the call below would break.
      if (!Object.hasOwn(controls, name))
        return context.text(`One of: ${Object.keys(controls).join(', ')}`, 400);
      controls[name]![1](operator);
      // Back to the page by GET, so that a reload doesn't repeat the action; Internet, for one,
      // would be toggled again.
      return context.redirect('/', 303);
    });
