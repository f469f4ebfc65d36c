import type { Stores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import { isMobile } from '@/core/utils/lineTypes';

import { showLine } from './showLine';

/** What the rules below ask about the customer. */
export interface LinkFacts {
  currentContractId: Maybe<string>;
  /** The line whose eSIM waits to be installed. */
  esimContractId: Maybe<string>;
  /** A boost of mobile data can be bought for the current line. */
  isBoostDataEnabled: boolean;
  isCurrentContractMobile: boolean;
  isFirstLaunch: boolean;
  isHolder: boolean;
  /** The home box can be reached, at home or remotely. */
  isKuboAvailable: boolean;
  lineSelectoreStore: Stores['lineSelectoreStore'];
  /** False once all lines are known, and none of them is a home box. */
  mayHaveKubo: boolean;
  mobileContractId: Maybe<string>;
}

type FactName = keyof LinkFacts;

interface FallbackRule {
  /** The facts that the handler is given, in this order. */
  args: readonly FactName[];
  /** Returns the whole link to follow instead, or nothing to follow the link as it came. */
  handler(...facts: readonly unknown[]): string | undefined;
}

const rule = <const Names extends readonly FactName[]>(
  args: Names,
  handler: (...facts: { [Place in keyof Names]: LinkFacts[Names[Place]] }) => string | undefined,
): FallbackRule => ({ args, handler });

const home = 'zuvep://home';

const ifHolder = (link: string, otherwise = home) =>
  rule(['isHolder'], (isHolder) => (isHolder ? link : otherwise));

/** The screen that connects to the box stands in for one that needs the connection. */
const ifBoxIsThere = (link: string) =>
  rule(['isKuboAvailable'], (isKuboAvailable) => (isKuboAvailable ? link : 'zuvep://gestion-kubo'));

/**
 * Links that make sense for some customers only, by how they begin, and where they lead everybody. What a rule gives may
 * have a rule of its own.
 */
export const deepLinkFallbackConfig: Record<string, FallbackRule> = {
  'zuvep://auth/premiere-connexion': rule(['isFirstLaunch'], (isFirstLaunch) =>
    isFirstLaunch ? 'zuvep://auth/premiere-connexion' : 'zuvep://interstitiel',
  ),
  'zuvep://boost-data': rule(['isCurrentContractMobile'], (isMobile) =>
    isMobile ? 'zuvep://boost-data' : home,
  ),
  'zuvep://depassement-forfait': rule(['isCurrentContractMobile', 'currentContractId'], (isMobile, id) =>
    isMobile ? `zuvep://depassement-forfait/${id}` : home,
  ),
  // Without an eSIM that waits, there is its order to look at, or the SIM card that the phone has.
  'zuvep://esim-install': rule(
    ['lineSelectoreStore', 'esimContractId', 'isHolder'],
    (lines, id, isHolder) => {
      showLine(lines, id);
      if (id) return undefined;
      const hasOrdered = isHolder && lines.contracts?.some((line) => isMobile(line) && !line.numeroTel);
      if (hasOrdered) return 'zuvep://mes-commandes';
      if (!isMobile(lines.currentContract)) showLine(lines, lines.mobileContractId);
      return 'zuvep://mes-equipements';
    },
  ),
  'zuvep://forfait': rule(['mobileContractId'], (id) => (id ? `zuvep://offres/${id}/OfferScreen` : home)),
  'zuvep://gerer-les-pauses': ifBoxIsThere('zuvep://gerer-les-pauses'),
  'zuvep://gestion-kubo': rule(['mayHaveKubo'], (mayHaveKubo) => (mayHaveKubo ? undefined : home)),
  'zuvep://modifier-mdp-wifi': ifBoxIsThere('zuvep://modifier-mdp-wifi'),
  'zuvep://options-FAI': rule(['lineSelectoreStore'], (lines) => {
    if (!lines.faiContractId) return home;
    showLine(lines, lines.faiContractId);
    return 'zuvep://options';
  }),
  'zuvep://rattacher-ma-ligne': ifHolder('zuvep://rattacher-ma-ligne'),
  'zuvep://renommer-ma-ligne': rule(['isHolder'], (isHolder) =>
    isHolder ? undefined : 'zuvep://mes-lignes-solvanta',
  ),
  'zuvep://renommer-mes-lignes': ifHolder('zuvep://renommer-mes-lignes', 'zuvep://mes-lignes-solvanta'),
  'zuvep://voir-mes-equipements': ifBoxIsThere('zuvep://voir-mes-equipements'),
};

/** The rule that a link has, if it has one. */
export const ruleOf = (link: string): FallbackRule | undefined =>
  Object.entries(deepLinkFallbackConfig).find(([prefix]) => link.startsWith(prefix))?.[1];
