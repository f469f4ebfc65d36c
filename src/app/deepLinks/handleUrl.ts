import { getConfigParameter } from '@/core/config/appConfig';
import { buildSettings } from '@/core/config/buildSettings';
import { ruleOf } from '@/core/deepLinks/deepLinkFallbackConfig';
import { extractContractIdFromUrl, getUrlFromConfig } from '@/core/deepLinks/getUrlFromConfig';
import type { ConfiguredLink } from '@/core/deepLinks/getUrlFromConfig';
import { readLink, withoutParameters } from '@/core/deepLinks/linkParts';
import { openOutsidePage } from '@/core/deepLinks/openOutsidePage';
import { showLine } from '@/core/deepLinks/showLine';
import {
  getInfoFromWebviewDeeplink,
  isWebview,
  pageAddressOf,
  replaceWebViewDeeplink,
} from '@/core/deepLinks/webviewLinks';
import type { RootStore } from '@/core/stores';
import { createTagSender } from '@/core/tags/createTagSender';
import { ActionClic, TagCoType } from '@/core/tags/enums';
import { links } from '@/platform/links';
import { ownSchemes } from '@/platform/links/types';
import { tagContextOf } from '@/screenHelpers/tags/useTags';

import { isAboutForeignLine, redirectFormerCustomer } from './aboutLine';
import { canFollowLinks } from './canFollowLinks';
import { convertUniversalLink } from './convertUniversalLink';
import { facts } from './facts';
import { isAwaited } from './isAwaited';
import { needs } from './needs';
import { untilKnown } from './untilKnown';

const home = 'zuvep://home';

/** What `useWebView` gives. */
export type OpenPage = (request: { params: { title: string; uri: string } }) => Promise<unknown>;

/** The link that a campaign's message led to counts as a click on the message. */
function countCampaign(stores: RootStore, campaign: string): void {
  const sendTags = createTagSender(stores, tagContextOf(stores));
  const fields = { actionclic: ActionClic.REDIRECTION, categorieclic: 'Airship_messages_in_app' };
  sendTags(TagCoType.CLIC, { ...fields, nomclic: campaign }).catch((error: unknown) =>
    stores.kaleon.traceError(error, 'handleUrl'),
  );
}

/** What the rules have a customer follow in the place of a link; nothing for a link as it came. */
function applyRules(link: string, stores: RootStore, contractId?: string): string | undefined {
  const rule = ruleOf(link);
  const other = rule?.handler(...rule.args.map((name) => facts[name]?.(stores, contractId)));
  return other === undefined || other === link ? other : (applyRules(other, stores, contractId) ?? other);
}

/** Where a link leads whose sense depends on the customer; nothing for every other one. */
function findFallback(link: string, { contractId }: ConfiguredLink, stores: RootStore): string | undefined {
  // The rules ask about the line on view.
  showLine(stores.lineSelectoreStore, contractId);
  const other = applyRules(link, stores, contractId);
  if (!other) return undefined;
  showLine(stores.lineSelectoreStore, contractId ?? extractContractIdFromUrl(other));
  return replaceWebViewDeeplink(getUrlFromConfig(other, stores.distantConfigStore).url);
}

/** Is there what the link needs? Otherwise it leads home. What it brings along is taken from it. */
function targetIfPossible(found: ConfiguredLink, stores: RootStore): string {
  const { deepLinkStore, lineSelectoreStore } = stores;
  if (found.queryParams) deepLinkStore.queryParams = found.queryParams;
  const isMet = (found.needs ?? []).map((need) => needs[need]?.(stores) ?? false).every(Boolean);
  deepLinkStore.isHomeTrackingDisabled = false;
  if (found.campagneAirship) countCampaign(stores, found.campagneAirship);
  deepLinkStore.setUtmParams(found.utmParams);
  showLine(lineSelectoreStore, found.contractId);
  return isMet ? replaceWebViewDeeplink(found.url) : home;
}

/** Where does the link lead this customer? The line that it names is on view then. */
function targetForCustomer(link: string, found: ConfiguredLink, stores: RootStore): string {
  stores.deepLinkStore.lineBefore = stores.lineSelectoreStore.currentContractId ?? '';
  const other = findFallback(link, found, stores);
  const target = redirectFormerCustomer(other ?? targetIfPossible(found, stores), stores);
  if (!isAboutForeignLine(target, found.contractId, stores)) return target;
  // If it comes after all, it would take the place of the line in an open screen.
  stores.lineSelectoreStore.deeplinkContractId = undefined;
  return home;
}

/** Keeps a link until the customer is there. A web page needs no customer, only the screens. */
function wait(link: string, target: string, stores: RootStore, openPage: OpenPage): void {
  const { appFlowStore, deepLinkStore } = stores;
  if (!isWebview(target)) deepLinkStore.setDeepLink(link);
  else if (!appFlowStore.splashHidden) deepLinkStore.setUnAuthenticatedDeepLink(link);
  else {
    const { title, uri } = getInfoFromWebviewDeeplink(target);
    void openPage({ params: { title, uri: withoutParameters(uri, 'adj_fallback', 'adj_redirect') } });
  }
}

/** These lead to the signed-out screens, which are gone once the customer is there. */
const needsNoCustomer = (link: string) =>
  ['zuvep://auth', 'zuvep://interstitial'].some((start) => link.startsWith(start));

/** Can a link of the application be followed now, or does it have to wait? */
async function targetUnlessWaiting(
  link: string,
  found: ConfiguredLink,
  stores: RootStore,
  openPage: OpenPage,
): Promise<string | undefined> {
  const target = replaceWebViewDeeplink(found.url);
  if (!canFollowLinks(stores) && !needsNoCustomer(link)) wait(link, target, stores, openPage);
  else if (!stores.appFlowStore.splashHidden) stores.deepLinkStore.setUnAuthenticatedDeepLink(link);
  else if (needsNoCustomer(link) || (await isAwaited(stores, untilKnown(link, found, stores))))
    return targetForCustomer(link, found, stores);
  return undefined;
}

/**
 * What the sign-on's page leads to comes as a link when the system ended the application meanwhile. It waits for the
 * screen that had opened that page. Tells whether it is a code, which leads nowhere else.
 */
async function takeSignInEnd(link: string, stores: RootStore): Promise<boolean> {
  const signInEnd = getConfigParameter('inappbrowser_authorize_redirect_uri');
  if (!signInEnd || !link.startsWith(signInEnd)) return false;
  const isCode = readLink(link).query.code !== undefined;
  // The stored record would otherwise come later, and say that the browser knows nobody.
  await stores.restored;
  if (isCode) stores.appFlowStore.setInappbrowserLogout(false);
  if (!stores.authStore.isAuthent) stores.deepLinkStore.setSignInEnd(link);
  return isCode;
}

/**
 * The response of the box's sign-in page goes to the federation that waits for it, which checks its state. The page may
 * leave that out: the operator checks it too, when the code is exchanged.
 */
function takeFederationResponse(link: string, stores: RootStore): boolean {
  const federationEnd = getConfigParameter('identityFederationResponse');
  if (!federationEnd || !link.startsWith(federationEnd)) return false;
  const pending = stores.boxLoginStore.state;
  const { code, state = pending } = readLink(link).query;
  if (!code || !pending) return false;
  stores.deepLinkStore.setAccessCode(code, state);
  return true;
}

/** Whose is the link: the sign-on's, the application's, a web page's, or another application's? */
async function targetByOwner(
  link: string,
  stores: RootStore,
  openPage: OpenPage,
): Promise<string | undefined> {
  const signOutEnd = getConfigParameter('inappbrowser_logout_redirect_uri');
  if (signOutEnd && link.startsWith(signOutEnd)) return undefined;
  if (readLink(link).host === buildSettings.ADJUST_LINK_HOST) {
    return handleUrl(convertUniversalLink(link, 'zuvep') ?? '', stores, openPage);
  }
  if (await takeSignInEnd(link, stores)) return undefined;

  const found = getUrlFromConfig(link, stores.distantConfigStore);
  const followOwn = () => targetUnlessWaiting(link, found, stores, openPage);
  if (isWebview(found.url)) return openOutsidePage(pageAddressOf(found.url), followOwn);
  if (ownSchemes.some((scheme) => found.url.startsWith(scheme))) return followOwn();
  await links.open(found.url);
  return undefined;
}

/**
 * Finds out where a link from outside leads this customer. Returns the link to go to, or nothing when it was
 * dropped, has to wait, or is dealt with already. Meanwhile no page or click is counted.
 */
export async function handleUrl(
  link: string,
  stores: RootStore,
  openPage: OpenPage,
): Promise<string | undefined> {
  const { deepLinkStore, webviewStore } = stores;
  if (!link || takeFederationResponse(link, stores)) return undefined;
  if (link !== home) {
    deepLinkStore.isHomeTrackingDisabled = true;
    deepLinkStore.isInteractionStudioHomeBannerDisabled = true;
  }
  webviewStore.close();
  try {
    return await targetByOwner(link, stores, openPage);
  } finally {
    deepLinkStore.isHomeTrackingDisabled = false;
  }
}
