import type { RootStore, Stores } from '@/core/stores';
import { operatorStores } from '@/testing/operatorStores';

import { Operator } from '../../operator/operator';
import { resetUserInfo } from './resets';
import { storeRows } from './stores';

/** The stores that a sign-out leaves alone, each with its reason. Every other one has a step in `resets.ts`. */
const exempt: Partial<Record<keyof Stores, string>> = {
  benchStore: 'The test bench belongs to the installation.',
  configStore: 'It knows the network and the phone, and nothing of the person.',
  distantConfigStore: 'The screens before a sign-in need the remote configuration too.',
  loginStore: 'A locked sign-in must stay locked.',
  migrationStore: 'A migration runs once for an installation.',
  onboardingStore: 'The first launch belongs to the installation.',
  renameLinesStore: 'It sends names, and keeps none.',
  tagCoPrivacyStore: 'Consent is given for the phone, before any sign-in.',
  tagCoStore: 'It holds the current page, which the next page tag replaces.',
};

/** Signs out, and tells of which stores a method named `reset…` was used. */
async function storesResetBySignOut(root: RootStore): Promise<Set<string>> {
  const reset = new Set<string>();
  const watch = (member: keyof Stores) =>
    new Proxy(root[member], {
      get(store, name) {
        const value: unknown = Reflect.get(store, name);
        if (typeof value === 'function' && String(name).startsWith('reset')) reset.add(member);
        return value;
      },
    });
  const watched = Object.fromEntries(storeRows.map(({ member }) => [member, watch(member)]));
  await resetUserInfo({ ...root, ...watched });
  return reset;
}

test('every store is either reset at a sign-out or exempt for a reason', async () => {
  const reset = await storesResetBySignOut(await operatorStores(new Operator()));
  const members = storeRows.map(({ member }) => member);
  expect({
    neither: members.filter((member) => !reset.has(member) && !exempt[member]),
    both: members.filter((member) => reset.has(member) && exempt[member]),
  }).toEqual({ neither: [], both: [] });
});
