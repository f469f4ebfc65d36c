import { readdirSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';

import type { NavigationState, PartialState } from '@react-navigation/native';
import { act, screen, waitFor } from '@testing-library/react-native';
import isEqual from 'lodash/isEqual';
import { runInAction } from 'mobx';

import { assistance } from '@/core/config/tables/assistance';
import { deeplinks } from '@/core/config/tables/deeplinks';
import { notifications } from '@/core/config/tables/notifications';
import { isUriType } from '@/core/config/urls';
import { deepLinkFallbackConfig } from '@/core/deepLinks/deepLinkFallbackConfig';
import { getUrlFromConfig } from '@/core/deepLinks/getUrlFromConfig';
import { Service } from '@/core/enums';
import type { RootStore } from '@/core/stores';
import { managedRoutes } from '@/modules/boxHandler/navigation/managedRoutes';
import { developerLoginRoutes, developerRoutes } from '@/modules/developer/developerMode';
import { defaultQuickAccess } from '@/modules/homeScreen/defaultQuickAccess';
import { InvoiceTabs } from '@/modules/invoices/routeNames';
import { chatLink } from '@/modules/notifications/chatPush';
import { navigateUnchecked, navigationRef } from '@/navigation/navigate';
import { operatorStores } from '@/testing/operatorStores';
import { showApplication } from '@/testing/showApplication';

import { Operator } from '../../operator/operator';
import { getLinkingConfig } from './deepLinks/getLinkingConfig';
import { stateOf } from './deepLinks/goToLink';
import { signedInRoutes } from './signedInRoutes';

/** The names that no navigator has, by design. Going to one of them changes nothing. */
const withoutScreen: Record<string, string> = {
  GenericErrorScreen: 'The name of the component; its route is "Error".',
  MyLinesNavigator: 'The former tab of the lines. The eSIM still names it as where the customer came from.',
  OrganizeHome: 'The shortcuts have no screen to arrange them.',
  UnauthenticatedDevMenu: "The developers' screens stand in the two stacks themselves.",
};

type State = NavigationState | PartialState<NavigationState>;

const sources = resolve(__dirname, '..');
const files = readdirSync(sources, { recursive: true, encoding: 'utf8' })
  // A package has a router of its own, and the developers' tools have their walk.
  .filter((name) => /(?<!\.test)\.tsx?$/.test(name) && !/^(packages|modules.developer)\b/.test(name))
  .map((name) => resolve(sources, name));

/** Every screen, as its navigator's name and its own: "TabNavigator > HomeScreen". */
const screens = new Set<string>();
let stores: RootStore;

function add(navigator: string, names: readonly string[]) {
  for (const name of names) screens.add(`${navigator} > ${name}`);
}

function addMounted(state: State | undefined = navigationRef.getRootState(), navigator = 'root') {
  add(navigator, state?.routeNames ?? []);
  for (const route of state?.routes ?? []) if (route.state) addMounted(route.state, route.name);
}

const untilMounted = (pattern: string) =>
  waitFor(() => {
    addMounted();
    expect([...screens]).toContainEqual(expect.stringMatching(pattern));
  });

/** A navigator tells its routes once it is mounted. */
async function visit(...navigators: string[]) {
  for (const name of navigators) {
    await untilMounted(` > ${name}$`);
    act(() => navigateUnchecked(name));
    await untilMounted(`^${name} > `);
  }
}

beforeAll(async () => {
  stores = await operatorStores(new Operator());
  stores.appFlowStore.setSplashHidden();
  const { change } = await showApplication(stores);
  await visit('LoginScreen', 'PwdForgotten');

  const infos = { stored: true, strong: false, needToBeUpdated: false };
  act(() => stores.biometryStore.setBiometricValueInfos(Service.REFRESH_TOKEN, infos));
  change({ isAuthent: true });
  await visit('TabNavigator', 'MyLinesNewNavigator', 'HomeShopNavigator', 'MainAssistance', 'MyAccountNav');
  await visit('OnBoardingFixe', 'BoxHandler');
  // The box manager opens on another screen while the box answers.
  for (const isAnswering of [true, false]) {
    act(() => void (stores.dataStore.isBoxAccessible = isAnswering));
    addMounted();
  }
  await act(async () => runInAction(() => void (stores.onboardingStore.hasEnded = false)));
  await visit('Onboarding');
  screen.unmount();

  // These wait for a toggle, for the box's password or for the developers' build.
  const namesOf = (rows: { name: string }[]) => rows.map(({ name }) => name);
  add('AuthenticatedNavigator', namesOf([...signedInRoutes, ...developerRoutes]));
  add('BoxHandler', namesOf(managedRoutes));
  add('LoginScreen', namesOf(developerLoginRoutes));
  // These need an invoice, and its own tests press them.
  add('MyInvoice', Object.values(InvoiceTabs));
}, 240_000);

const isScreen = (name: string) => [...screens].some((one) => one.endsWith(` > ${name}`));

/** Whether each navigator on the way has the next name. */
function exists(state: State | undefined, navigator = 'root'): boolean {
  const route = state?.routes.at(-1);
  if (!route || !screens.has(`${navigator} > ${route.name}`)) return false;
  return !route.state || exists(route.state, route.name);
}

function leadsSomewhere(link: string): boolean {
  const [, uriKey] = link.split('uriconfig://');
  if (uriKey) return isUriType(uriKey);
  const { url } = getUrlFromConfig(link.replace('{contractId}', '123'), stores.distantConfigStore);
  return exists(stateOf(url));
}

const leadingNowhere = (links: string[]) => links.filter((link) => !leadsSomewhere(link));

test('every name of the tables of routes is a screen, but for those that have none by design', () => {
  const notRoutes = ['Navigators', 'NavigationContainerScreens', 'INVOICE_ERROR'];
  const names = files
    .filter((file) => /(routeNames|ScreenList|ScreenName)\.ts$/.test(file))
    .flatMap((file) => Object.entries(jest.requireActual<Record<string, object>>(file)))
    .filter(([name, table]) => typeof table === 'object' && !notRoutes.includes(name))
    // An enum of numbers is no table of routes.
    .filter(([, table]) => Object.values(table).every((value) => typeof value === 'string'))
    .flatMap(([, table]) => Object.values(table) as string[]);

  expect(names.filter((name) => !isScreen(name)).sort()).toEqual(Object.keys(withoutScreen));
});

test('every name that `navigate` accepts is a screen', () => {
  const declarations = files.flatMap(
    (file) => readFileSync(file, 'utf8').match(/^ {2}interface RouteParams \{$[^]*?^ {2}\}$/gm) ?? [],
  );
  const names = declarations.flatMap((text) => text.match(/(?<=^ {4})\w+(?=:)/gm) ?? []);

  expect(names).toContain('Invoices');
  expect(names.filter((name) => !isScreen(name))).toEqual([]);
});

test('every path of the links leads to a screen', () => {
  const paths = JSON.stringify(getLinkingConfig().config).match(/(?<=")\/[^"]+/g) ?? [];
  const page = encodeURIComponent('https://www.valmorin.example/');
  const links = paths.map((path) => `zuvep:/${path.replace(':uri', page).replace(/:\w+\??/g, '123')}`);

  expect(links).toContain('zuvep://mes-factures');
  expect(leadingNowhere(links)).toEqual([]);
  // Nobody can have a screen open another page inside itself, or show what it is told.
  const asked = '?%73creen=PaymentConfirmation&params=a&initial=false&state=b&isPaymentSuccess=true';
  expect(links.filter((link) => !isEqual(stateOf(link + asked), stateOf(link)))).toEqual([]);
});

test('so does every link that the configuration or a rule puts in the place of another', () => {
  const configured = deeplinks.items.flatMap(({ target, optional }) => [target, optional?.target ?? target]);
  const facts = [true, false, '123'];
  const ruled = Object.values(deepLinkFallbackConfig)
    .filter(({ args }) => !args.includes('lineSelectoreStore'))
    .flatMap(({ args, handler }) => facts.flatMap((fact) => handler(...args.map(() => fact)) ?? []));

  // The sign-on ends at "zuvep://auth…": whoever opened its page reads that, and no screen does.
  const links = [...configured, ...ruled].filter((link) => !link.startsWith('zuvep://auth'));
  expect(leadingNowhere(links)).toEqual([]);
});

test('every kind of notice leads to a screen or a page, and so do the pushes of the chat', () => {
  const links = Object.values(notifications).map(({ link }) => link ?? '');
  expect(leadingNowhere([...links, chatLink])).toEqual([]);
});

test('every card of the help that stays in the application leads to a screen', () => {
  const targets = JSON.stringify(assistance).match(/(?<="target":")[^"]+/g) ?? [];
  expect(targets).not.toEqual([]);
  expect(leadingNowhere(targets.map((target) => `zuvep://${target}`))).toEqual([]);
});

test('every shortcut leads to a screen or a page', async () => {
  const entries = await defaultQuickAccess();
  const redirections = entries.flatMap((entry) => ('redirection' in entry && entry.redirection) || []);
  const lost = redirections.filter(({ nativeRoute, urlParams }) =>
    nativeRoute ? !isScreen(nativeRoute.uriKey) : !urlParams?.uri && !isUriType(urlParams?.uriKey ?? ''),
  );

  expect(redirections).toHaveLength(9);
  expect(lost).toEqual([]);
});
