import { act } from '@testing-library/react-native';
import { useState } from 'react';

import { DeepLinkStore } from '@/core/deepLinks/DeepLinkStore';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { TagCoStore } from '@/core/tags/TagCoStore';
import { tagManager } from '@/platform/tagManager';
import { showScreen } from '@/testing/showScreen';

import {
  useTracking12,
  useTracking1498,
  useTracking1500,
  useTracking1502,
  useTracking1511,
  useTracking1590,
  useTracking197,
} from './tagPlan';

jest.useFakeTimers();
const send = jest.spyOn(tagManager, 'send');

/** The pages that were counted since the last question, with what sets them apart. */
const counted = () => {
  const pages = send.mock.calls.map(([{ page, pageVariante, variablesSpecifiques }]) =>
    [page, pageVariante, variablesSpecifiques].filter(Boolean).join(' '),
  );
  send.mockClear();
  return pages;
};

/** Shows a screen that calls `useTracking` with a value that the test changes. */
function show<Value, Result>(useTracking: (value: Value) => Result, start: Value) {
  let setValue: (value: Value) => void = () => {};
  const results: Result[] = [];
  const screen = showScreen(
    () => {
      const [value, set] = useState(start);
      setValue = set;
      results.push(useTracking(value));
      return null;
    },
    {
      authStore: {},
      lineSelectoreStore: {},
      deepLinkStore: new DeepLinkStore(),
      tagCoStore: new TagCoStore({} as KaleonHandler),
    },
  );
  return { ...screen, change: (value: Value) => act(() => setValue(value)), latest: () => results.at(-1)! };
}

beforeEach(() => send.mockClear());

test('a page counts at each return to its screen', () => {
  const { leave, comeBack, openWebPage, closeWebPage } = show(useTracking12, 'Wifi');
  leave();
  expect(counted()).toEqual(['Wifi_accueil']);
  comeBack();
  openWebPage();
  closeWebPage();
  expect(counted()).toEqual(['Wifi_accueil', 'Wifi_accueil']);
});

test('a window counts at each opening, but under a web page only when that closes', () => {
  const { change, openWebPage, closeWebPage } = show<boolean, void>(useTracking197, false);
  for (const isOpen of [true, false, true]) change(isOpen);
  expect(counted()).toHaveLength(2);
  change(false);
  openWebPage();
  change(true);
  expect(counted()).toEqual([]);
  closeWebPage();
  expect(counted()).toEqual(['Wifi_partage_qr_code']);
});

test('a window counts anew when what it is about changes', () => {
  const { change } = show(
    ([isGuest, isOpen]: [boolean, boolean]) => useTracking1590(isGuest, isOpen),
    [false, true],
  );
  change([true, true]);
  change([false, false]);
  expect(counted()).toEqual([
    'Choix_wifi_partage [wifiInviteActive=non]',
    'Choix_wifi_partage [wifiInviteActive=oui]',
  ]);
});

test('some windows count whatever has the focus', () => {
  const { change, leave } = show<boolean, void>(useTracking1498, false);
  leave();
  change(true);
  expect(counted()).toEqual(['Modale_explication_frequence_wifi']);
});

test('some pages count once, and some when the screen says so', () => {
  const { leave, comeBack, latest } = show((origin: string) => {
    useTracking1502(origin);
    return { handleTags: useTracking1511(origin), sendVariant: useTracking1500() };
  }, 'Accueil');
  leave();
  comeBack();
  expect(counted()).toEqual(['Se_connecter_espace_admin_kubo gestionKuboProvenance=Accueil']);
  latest().handleTags();
  latest().sendVariant('gestionKuboStatutWifi=Unifie');
  expect(counted()).toEqual([
    'Confirmation_connexion_kubo scanEtiquetteProvenance=Accueil',
    'Personnaliser_mon_wifi_validation gestionKuboStatutWifi=Unifie',
  ]);
});
