import { getLinkingConfig } from '../../src/app/deepLinks/getLinkingConfig';
import { deeplinks } from '../../src/core/config/tables/deeplinks';
import { isPressable, labelOf, shownIn } from '../android/screen';
import type { View } from '../android/Views';
import { expect, test } from '../fixtures';
import type { Phone } from '../Phone';
import { enter } from '../signIn';

type Route = string | { path?: string; alias?: string[]; screens?: Record<string, Route> };

function pathsOf(route: Route): string[] {
  if (typeof route === 'string') return [route];
  const { path, alias = [], screens = {} } = route;
  return [...(path ? [path] : []), ...alias, ...Object.values(screens).flatMap(pathsOf)];
}

/** For the parameters that a path can't do without. */
const samples: Record<string, string> = {
  contractId: '81001001',
  title: 'Aide',
  uri: encodeURIComponent('https://www.valmorin.example/aide'),
};

function linkTo(path: string): string {
  const filled = path.replace(/\/:\w+\?/g, '').replace(/:(\w+)/g, (_, name: string) => {
    if (!samples[name]) throw new Error(`${path} needs a sample for its parameter ${name}`);
    return samples[name];
  });
  return `zuvep://${filled.replace(/^\//, '')}`;
}

const links = new Set(pathsOf(getLinkingConfig().config as Route).map(linkTo));

/** What would end the walk. */
const spared = /déconnecter/;
const mostPresses = 60;

/** Rows that differ only by their figures lead to the same screen. */
const kindOf = (view: View) => labelOf(view).replace(/\d/g, '').slice(0, 20);

/** The buttons that stand beside the home's. */
function tabsOf(phone: Phone): View[] {
  const pressablesIn = (view: View) => shownIn([view]).filter(isPressable);
  const isBar = (buttons: View[]) => buttons.length > 1 && labelOf(buttons[0]!) === 'Accueil';
  return phone.shown().map(pressablesIn).findLast(isBar) ?? [];
}

/** Comes back from whatever a press has opened: a dialog, another application, a sheet or a screen. */
async function comeBack(phone: Phone) {
  if (phone.modules.dialogs.shown()) phone.modules.dialogs.choose();
  await phone.open();
  await phone.back();
  await phone.open();
}

/** Presses one control of each kind, and returns by `arrive` after each. The phone itself fails on what goes wrong. */
async function pressEverything(phone: Phone, arrive: () => Promise<void>) {
  const pressed = new Set(tabsOf(phone).map(kindOf));
  const isNew = (view: View) =>
    isPressable(view) && !pressed.has(kindOf(view)) && !spared.test(labelOf(view));
  for (let count = 0; count < mostPresses; count++) {
    await arrive();
    expect(phone.texts(), 'the screen is not empty').not.toEqual([]);
    const control = phone.shown().find(isNew);
    if (!control) break;
    pressed.add(kindOf(control));
    await test.step(`press "${kindOf(control)}"`, async () => {
      await phone.press(control);
      await comeBack(phone);
    });
  }
}

test.beforeEach(({ phone }) => enter(phone, 'claire', 'Plus tard'));

for (const link of links) {
  test(`${link} is drawn, and bears every press`, ({ phone }) =>
    pressEverything(phone, () => phone.openLink(link)));
}

test('Every link of the configuration opens a screen', async ({ phone }) => {
  // The first screen is not for somebody who is signed in.
  const items = deeplinks.items.filter(({ target }) => target !== 'zuvep://interstitial');
  for (const { type, value, target } of items) {
    await test.step(value, async () => {
      await phone.openLink('zuvep://parametres');
      const before = phone.texts();
      await phone.openLink(type === 'QRV' ? `zuvep://${value}` : `https://www.valmorin.example${value}`);
      expect(phone.texts(), `the screen of ${target}`).not.toEqual([]);
      expect(phone.texts(), `the screen of ${target}`).not.toEqual(before);
    });
  }
});

test('Every tab is drawn', async ({ phone }) => {
  const labels = tabsOf(phone).map(labelOf);
  expect(labels.length).toBeGreaterThan(1);
  for (const label of labels.slice(1)) {
    const before = phone.texts();
    await phone.press(tabsOf(phone).find((tab) => labelOf(tab) === label)!);
    expect(phone.texts(), label).not.toEqual(before);
  }
});
