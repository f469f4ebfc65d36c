import { endPushes } from '@/auth/subscribe';
import { resetWebViewCookie } from '@/auth/webviewCookies';
import { packageSession } from '@/core/session/packageSession';
import type { Departure, RootStore } from '@/core/stores';
import { forgetChat } from '@/modules/chat';
import { forgetInvoices } from '@/modules/invoices';
import { files } from '@/platform/files';
import { notices } from '@/platform/notices';
import { push } from '@/platform/push';
import { webStorage } from '@/platform/webStorage';

/** A step that gives back a promise is waited for. */
type Reset = (root: RootStore, departure: Departure) => void | Promise<unknown>;

/**
 * What makes the application forget a person, in this order. A feature adds its steps in their place:
 * `resets.test.ts` fails for every field of a store that keeps something, unless it is named there with a reason.
 */
const resets: Reset[] = [
  () => packageSession.end(),
  // A link belongs to whoever was signed in when it came. If nobody was, it is the newcomer's.
  ({ authStore, deepLinkStore }) => {
    if (authStore.isAuthent) deepLinkStore.resetLinks();
  },
  endPushes,
  // First what lets the person in, all at once. This alone decides what becomes of the keychain.
  ({ biometryStore }, { isForGood, isRefused }) => {
    if (isForGood || isRefused || !biometryStore.isProtected) biometryStore.reset();
  },
  ({ appFlowStore }) => appFlowStore.reset(),
  ({ authStore }) => authStore.resetAuthInfo(),
  ({ kaleon }) => kaleon.reset(),
  ({ webviewStore }) => webviewStore.reset(),
  () => resetWebViewCookie(),
  () => webStorage.clear(),
  () => files.removeAll(),
  // They speak of the person's invoices and orders, and stand on the lock screen too.
  () => notices.removeAll(),
  forgetChat,
  ({ boxLoginStore }) => boxLoginStore.reset(),
  ({ dataStore }) => dataStore.reset(),
  ({ wirelessStore }) => wirelessStore.reset(),
  ({ consumptionStore }) => consumptionStore.reset(),
  ({ listePeriodesConsoFixeStore }) => listePeriodesConsoFixeStore.reset(),
  ({ eligibiliteDeblocageStore }) => eligibiliteDeblocageStore.reset(),
  ({ uniqueIdStore }) => uniqueIdStore.reset(),
  ({ shoppingStore }) => shoppingStore.reset(),
  forgetInvoices,
  ({ recommandedOptionsStore }) => recommandedOptionsStore.reset(),
  ({ invoicesStore }) => invoicesStore.resetUserInfo(),
  // What was paid stays for its person, who may be back before the operator has booked it.
  ({ invoicesStore, orderPaymentsStore }, { isForGood }) => {
    if (isForGood)
      [invoicesStore.cardPayments.forms, orderPaymentsStore].forEach((payments) => payments.reset());
  },
  // After a sign-out that was cut short, it has its record back only now.
  ({ sentRecordsStore }) => sentRecordsStore.reset(),
  ({ cancelledCustomersStore }) => cancelledCustomersStore.reset(),
  ({ interactionStudioStore }) => interactionStudioStore.reset(),
  ({ consumptionHorsForfaitStore }) => consumptionHorsForfaitStore.reset(),
  ({ envStore }) => envStore.reset(),
  // The toggles in force stay until the next person's come, which are asked for once.
  ({ distantConfigStore }) => void (distantConfigStore.isFetchedData = false),
  () => push.setNamedUser(''),
  ({ homeStore }) => homeStore.reset(),
  ({ uberizationStore }) => uberizationStore.reset(),
  ({ assistanceStore }) => assistanceStore.reset(),
  ({ meiliSearchStore }) => meiliSearchStore.reset(),
  ({ gigaDonStore }) => gigaDonStore.reset(),
  ({ globalDataStore }) => globalDataStore.reset(),
  ({ lineSelectoreStore }) => lineSelectoreStore.reset(),
  ({ notificationsStore }) => notificationsStore.reset(),
  ({ myLinesStore }) => myLinesStore.reset(),
  ({ myAccountStore }) => myAccountStore.reset(),
  ({ favoriteShopStore }) => favoriteShopStore.reset(),
  // If Android ends the application before, the next start has to begin anew.
  ({ biometryStore }) => biometryStore.settled(),
];

/** Takes every step, also after one that failed: a sign-out leaves nothing behind. */
export async function resetUserInfo(
  root: RootStore,
  departure: Departure = {},
  steps = resets,
): Promise<void> {
  for (const step of steps) {
    try {
      const waiting = step(root, departure);
      if (waiting) await waiting;
    } catch (error) {
      root.kaleon.traceError(error, 'resetUserInfo');
    }
  }
}
