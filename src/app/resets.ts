import { Role, subscribe } from '@/auth/subscribe';
import { resetWebViewCookie } from '@/auth/webviewCookies';
import { packageSession } from '@/core/session/packageSession';
import type { RootStore } from '@/core/stores';
import { forgetChat } from '@/modules/chat';
import { forgetInvoices } from '@/modules/invoices';
import { files } from '@/platform/files';
import { notices } from '@/platform/notices';
import { push } from '@/platform/push';

/** A step that gives back a promise is waited for. */
type Reset = (root: RootStore) => void | Promise<unknown>;

/**
 * What makes the application forget a person, in this order. A feature adds its steps in their place:
 * `resets.test.ts` fails for a store that has none, unless it is named there with a reason.
 */
export const resets: Reset[] = [
  () => packageSession.end(),
  // While the operator still knows who asks. It may know the phone from an earlier run alone.
  (rootStore) => {
    const { token, oldToken } = rootStore.deepLinkStore;
    return subscribe({ role: Role.UNSUBSCRIBE, token: token || oldToken, rootStore });
  },
  ({ kaleon }) => kaleon.reset(),
  ({ webviewStore }) => webviewStore.reset(),
  ({ authStore }) => authStore.resetAuthInfo(),
  () => resetWebViewCookie(),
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
  ({ appFlowStore }) => appFlowStore.reset(),
  ({ recommandedOptionsStore }) => recommandedOptionsStore.reset(),
  ({ invoicesStore }) => invoicesStore.resetUserInfo(),
  ({ cancelledCustomersStore }) => cancelledCustomersStore.reset(),
  ({ interactionStudioStore }) => interactionStudioStore.reset(),
  ({ consumptionHorsForfaitStore }) => consumptionHorsForfaitStore.reset(),
  ({ deepLinkStore }) => deepLinkStore.reset(),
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
];

/** Takes every step, also after one that failed: a sign-out leaves nothing behind. */
export async function resetUserInfo(root: RootStore, steps = resets): Promise<void> {
  for (const step of steps) {
    try {
      const waiting = step(root);
      if (waiting) await waiting;
    } catch (error) {
      root.kaleon.traceError(error, 'resetUserInfo');
    }
  }
}
