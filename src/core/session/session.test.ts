import { stateAppFlow } from '@/core/enums';
import { StoreStatus } from '@/core/StoreStatus';

import { AppFlowStore } from './AppFlowStore';
import { ConfigStore } from './ConfigStore';
import { GlobalDataStore } from './GlobalDataStore';
import { userState } from './userState';

test('a sign-out ends the session, and leaves what this run has gone through', () => {
  const store = new AppFlowStore();
  store.setSplashHidden();
  store.isInappbrowserError = true;
  store.reset();
  expect(store).toMatchObject({
    appFlowState: stateAppFlow.INCOGNITO,
    userState: userState.disconnected,
    isFirstLaunch: false,
    isInappbrowserError: false,
    splashHidden: true,
  });
});

test('without an answer, the data stays and is asked for again', () => {
  const store = new GlobalDataStore();
  const data = { consulterPersonne: { prenom: 'Claire' } };
  store.setGlobalData(data);
  expect(store).toMatchObject({ globalData: data, storeStatus: StoreStatus.ONLINE });
  store.setGlobalData(undefined);
  expect(store).toMatchObject({ globalData: data, storeStatus: StoreStatus.STALE });
  store.reset();
  expect(store).toMatchObject({ globalData: undefined, storeStatus: StoreStatus.STALE });
});

test('the user agent names the current network', () => {
  const wifi = {
    type: 'wifi',
    isConnected: true,
    isInternetReachable: true,
    cellularGeneration: null,
  } as const;
  const store = new ConfigStore();
  expect(store.getUserAgent()).toBe('');
  store.userAgentTemplate = 'Ardex/1 ({connexion}) {connexion}';
  expect(store.getUserAgent()).toBe('Ardex/1 () {connexion}');
  store.setConnexionState(wifi);
  expect(store.getUserAgent()).toBe('Ardex/1 (wifi) {connexion}');
  store.setConnexionState({ ...wifi, type: 'cellular', cellularGeneration: '4g' });
  expect(store.getUserAgent()).toBe('Ardex/1 (4g) {connexion}');
});
