import { act, render, screen, userEvent } from '@testing-library/react-native';
import { runInAction } from 'mobx';

import { AppFlowStore } from '@/core/session/AppFlowStore';
import { StoresContext } from '@/core/stores';
import type { RootStore } from '@/core/stores';
import { WebviewScreen } from '@/screens/WebviewScreen';

import { RGPDModal } from './RGPDModal';
import { TagCoPrivacyModule } from './TagCoPrivacyModule';
import { TagCoPrivacyStore } from './TagCoPrivacyStore';

jest.mock('@/screens/WebviewScreen', () => ({ WebviewScreen: jest.fn(() => null) }));

const accept = jest.spyOn(TagCoPrivacyModule, 'acceptAllConsents').mockResolvedValue();
const refuse = jest.spyOn(TagCoPrivacyModule, 'refuseAllConsents').mockResolvedValue();
const openCentre = jest.spyOn(TagCoPrivacyModule, 'openPrivacyOnVendorScreen').mockResolvedValue();

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const wait = (time = 2000) => act(() => jest.advanceTimersByTimeAsync(time));
const press = (text: string) => user.press(screen.getByText(text));
const isShown = () => screen.queryByText('Vos données, votre choix') !== null;

async function show({ isNeeded = true } = {}) {
  const appFlowStore = new AppFlowStore();
  const tagCoPrivacyStore = new TagCoPrivacyStore();
  tagCoPrivacyStore.setDisplayRgpdModal(isNeeded);
  render(
    <StoresContext value={{ appFlowStore, tagCoPrivacyStore } as RootStore}>
      <RGPDModal />
    </StoresContext>,
  );
  await wait();
  expect(isShown()).toBe(false);
  act(() => runInAction(() => void (appFlowStore.splashHidden = true)));
  await wait();
  return tagCoPrivacyStore;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

test.each([
  ['Tout accepter', accept],
  ['Continuer sans accepter', refuse],
])('after "%s", the question stays until the consent service has kept the choice', async (choice, call) => {
  const store = await show();
  await press(choice);
  await wait();
  expect(call).toHaveBeenCalledTimes(1);
  expect(isShown()).toBe(true);
  act(() => store.setDisplayRgpdModal(false));
  await wait();
  expect(isShown()).toBe(false);
  expect(openCentre).not.toHaveBeenCalled();
});

test.each([
  ['Choisir', false],
  ['nos partenaires', true],
])('"%s" opens the privacy centre once the question has gone', async (choice, startsOnVendors) => {
  const store = await show();
  await press(choice);
  await wait();
  expect(isShown()).toBe(false);
  expect(openCentre).not.toHaveBeenCalled();
  await wait(10);
  expect(openCentre).toHaveBeenCalledWith(startsOnVendors, 'Votre vie privée');

  act(() => store.setDisplayRgpdModal(false));
  act(() => store.setDisplayRgpdModal(true));
  await wait();
  expect(isShown()).toBe(true);
});

test('a page opens inside the question, and leads back to it', async () => {
  await show();
  await press('En savoir plus');
  const uri = expect.stringMatching(/^https:.*donnees-personnelles$/) as string;
  expect(jest.mocked(WebviewScreen).mock.calls[0]![0]).toEqual({ webviewParams: { uri } });
  await press('Revenir à mes choix');
  expect(screen.getByText('Tout accepter')).toBeOnTheScreen();
});

test('who has chosen is not asked, until the choice is too old', async () => {
  const store = await show({ isNeeded: false });
  expect(isShown()).toBe(false);
  act(() => store.setDisplayRgpdModal(true));
  await wait();
  expect(isShown()).toBe(true);
});
