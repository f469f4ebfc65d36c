import { runInAction } from 'mobx';

import { AuthStore } from '@/auth/AuthStore';
import { BiometryStore } from '@/auth/BiometryStore';
import { LoginStore } from '@/auth/LoginStore';
import type { PartialAppContext } from '@/core/appContext';
import { DistantConfigStore } from '@/core/config/remote/DistantConfigStore';
import { DeepLinkStore } from '@/core/deepLinks/DeepLinkStore';
import { hydrate } from '@/core/persistence/hydrate';
import { AppFlowStore } from '@/core/session/AppFlowStore';
import { BenchStore } from '@/core/session/BenchStore';
import { ConfigStore } from '@/core/session/ConfigStore';
import { EnvStore } from '@/core/session/EnvStore';
import { GlobalDataStore } from '@/core/session/GlobalDataStore';
import { MigrationStore } from '@/core/session/MigrationStore';
import { userState } from '@/core/session/userState';
import type { RootStore, Stores } from '@/core/stores';
import { TagCoStore } from '@/core/tags/TagCoStore';
import { WebviewStore } from '@/core/webview/WebviewStore';
import { TagCoPrivacyStore } from '@/modules/tagCommanderPrivacy/TagCoPrivacyStore';
import { UniqueIdStore } from '@/modules/uniqueID/UniqueIdStore';
import { createLineSelectorStore } from '@/screenHelpers/lineSelector/LineSelectorStore';

import type * as LateStores from './lateStores';

interface Restoration {
  /** The key of the store's record. Installed applications hold records under it, so it never changes. */
  key?: string;
  /** Runs when the store has its record back; `isRead` is false when there was one that could not be read. */
  followUp?(root: RootStore, isRead: boolean): unknown;
}

export interface Row<Member extends keyof Stores = keyof Stores> extends Restoration {
  member: Member;
  /** Built with the others of its kind, when one of them is first asked for. */
  isLate?: boolean;
  make(root: RootStore, context: PartialAppContext): Stores[Member];
}

const row = <Member extends keyof Stores>(
  member: Member,
  make: Row<Member>['make'],
  restoration?: Restoration,
): Row<Member> => ({ member, make, ...restoration });

// Not `import()`: whoever asks for a store gets it at once.
// eslint-disable-next-line @typescript-eslint/no-require-imports
const lateStores = () => require('./lateStores') as typeof LateStores;

/** The row of a store that the first screen does without, as it does without every feature's. */
const late = <Member extends keyof Stores>(
  member: Member,
  make: (classes: typeof LateStores, root: RootStore) => Stores[Member],
  restoration?: Restoration,
): Row<Member> => ({ ...row(member, (root) => make(lateStores(), root), restoration), isLate: true });

/** Every store, in the order in which they are built. A feature adds its row in its place. */
export const storeRows: Row[] = [
  row('authStore', ({ kaleon }) => new AuthStore(kaleon), {
    key: 'authStoreModuleStore',
    followUp: ({ authStore }) => authStore.setIdPersonne(authStore.idPerson),
  }),
  late('homeStore', ({ createHomeStore }, root) => createHomeStore(root), {
    key: 'homeStorePersistv2',
    followUp: ({ homeStore }) => homeStore.updateQuickAccess(),
  }),
  row('migrationStore', (root) => new MigrationStore(root, root.kaleon), { key: 'migrationStore' }),
  late('consumptionStore', ({ createConsumptionStore }, root) => createConsumptionStore(root.kaleon, root), {
    key: 'consoModuleStore',
  }),
  late(
    'consumptionHorsForfaitStore',
    ({ ConsumptionHorsForfaitStore }, root) => new ConsumptionHorsForfaitStore(root, root.kaleon),
  ),
  late('myLinesStore', ({ createMyLinesStore }, root) => createMyLinesStore(root), {
    key: 'myLinesModuleStore',
  }),
  late(
    'cancelledCustomersStore',
    ({ CancelledCustomersStore }, { kaleon }) => new CancelledCustomersStore(kaleon),
    { key: 'cancelledCustomersStore' },
  ),
  late('myAccountStore', ({ createMyAccountStore }, { kaleon }) => createMyAccountStore(kaleon), {
    key: 'accountModuleStore',
  }),
  late(
    'favoriteShopStore',
    ({ FavoriteShopStore }, root) => new FavoriteShopStore(root, root.kaleon, root.httpClient),
    { key: 'favoriteShopStore' },
  ),
  late('interactionStudioStore', ({ InteractionStudioStore }) => new InteractionStudioStore(), {
    key: 'interactionStudioStore',
  }),
  row('biometryStore', ({ kaleon }) => new BiometryStore(kaleon), {
    key: 'biometryPersistStore',
    followUp: ({ biometryStore }) => runInAction(() => (biometryStore.hydrated = true)),
  }),
  row('uniqueIdStore', ({ kaleon }) => new UniqueIdStore(kaleon)),
  row('appFlowStore', () => new AppFlowStore(), {
    key: 'appFlowStore',
    followUp({ appFlowStore, uniqueIdStore }, isRead) {
      // A first launch deletes the customer's secrets, so it is never guessed.
      if (!isRead) appFlowStore.setUserState(userState.disconnected);
      appFlowStore.setIsFirstLaunch(appFlowStore.userState === userState.firstLaunch);
      uniqueIdStore.setIsFirstLaunch(appFlowStore.isFirstLaunch);
    },
  }),
  late('boxLoginStore', ({ BoxLoginStore }, { kaleon }) => new BoxLoginStore(kaleon), {
    key: 'KuboHandlerLoginStore',
    followUp: ({ boxLoginStore }) => boxLoginStore.restoreAccess(),
  }),
  late('dataStore', ({ DataStore }) => new DataStore(), { key: 'dataStore' }),
  late('wirelessStore', ({ WirelessStore }, { kaleon }) => new WirelessStore(kaleon), {
    key: 'wirelessStore',
    followUp: ({ wirelessStore }) => wirelessStore.restoreNewAccess(),
  }),
  row('configStore', () => new ConfigStore()),
  // A push may have been pressed before any screen existed: its link waits in the store that it made.
  row('deepLinkStore', (_, context) => (context.deepLinkStore ??= new DeepLinkStore()), {
    key: 'deeplinkModuleStore',
  }),
  late(
    'eligibiliteDeblocageStore',
    ({ EligibiliteDeblocageStore }, root) => new EligibiliteDeblocageStore(root, root.kaleon),
  ),
  late('gigaDonStore', ({ GigaDonStore }, root) => new GigaDonStore(root), { key: 'GigaDonStore' }),
  row('globalDataStore', () => new GlobalDataStore(), { key: 'globalDataStore' }),
  late(
    'listePeriodesConsoFixeStore',
    ({ ListePeriodesConsoFixeStore }, root) => new ListePeriodesConsoFixeStore(root, root.kaleon),
  ),
  late('shoppingStore', ({ ShoppingStore }, root) => new ShoppingStore(root.kaleon, root.httpClient), {
    key: 'shoppingModuleStore',
  }),
  late('assistanceStore', ({ AssistanceStore }, { kaleon }) => new AssistanceStore(kaleon), {
    key: 'assistanceModuleStore',
  }),
  late('meiliSearchStore', ({ MeiliSearchStore }) => new MeiliSearchStore(), { key: 'meiliSearchStore' }),
  row('loginStore', () => new LoginStore(), { key: 'LoginStore' }),
  late(
    'notificationsStore',
    ({ createNotificationsStore }, root) => createNotificationsStore(root, root.kaleon),
    { key: 'notificationsStoreV2' },
  ),
  late('onboardingStore', ({ OnboardingStore }) => new OnboardingStore(), { key: 'onboardingStore' }),
  late('renameLinesStore', ({ RenameLinesStore }) => new RenameLinesStore(), { key: 'renameLinesStore' }),
  late(
    'recommandedOptionsStore',
    ({ RecommandedOptionsStore }, { kaleon }) => new RecommandedOptionsStore(kaleon),
    {
      key: 'recommandedOptionsStore',
    },
  ),
  row('tagCoStore', ({ kaleon }) => new TagCoStore(kaleon)),
  row('tagCoPrivacyStore', () => new TagCoPrivacyStore(), { key: 'tagCoPrivacyStore' }),
  row('envStore', () => new EnvStore(), { key: 'envStore' }),
  row('benchStore', () => new BenchStore(), {
    key: 'benchModuleStore',
    async followUp({ benchStore, distantConfigStore, kaleon }) {
      benchStore.updateLocalConst();
      await hydrate('distantConfigStore', distantConfigStore, kaleon);
      distantConfigStore.fetch();
      distantConfigStore.isHydrated = true;
    },
  }),
  row('distantConfigStore', ({ kaleon, httpClient }) => new DistantConfigStore(kaleon, httpClient)),
  row('lineSelectoreStore', (root) => createLineSelectorStore(root), {
    key: 'lineSelectorStore',
    followUp({ lineSelectoreStore }) {
      const [first] = lineSelectoreStore.lineSelectorList;
      if (first) lineSelectoreStore.currentContractId = first.id;
    },
  }),
  late(
    'uberizationStore',
    ({ UberizationStore }, root) => new UberizationStore(root, root.kaleon, root.httpClient),
    { key: 'uberizationModuleStore' },
  ),
  late(
    'invoicesStore',
    ({ InvoicesStore }, root) => new InvoicesStore(root.kaleon, () => root.authStore.idPerson),
    { key: 'Invoice rootStore' },
  ),
  late('orderPaymentsStore', ({ orderPayments }) => orderPayments, { key: 'orderPaymentsStore' }),
  late('sentRecordsStore', ({ sentRecords }) => sentRecords, { key: 'sentRecords' }),
  row('webviewStore', ({ kaleon }) => new WebviewStore(kaleon)),
];
