import { Constants, IDOFFRE, TypeLine } from '@/core/enums';
import type { LineKind } from '@/core/enums';
import type { Maybe } from '@/core/types/Answered';
import type { Contract, Subscription } from '@/core/types/contract';

type Test = (contract: Maybe<Contract>) => boolean;

const namesNetwork = (subscription: Maybe<Subscription>, network: '4G' | '5G') =>
  subscription?.offreData?.includes(network) ?? false;

export const isMobile: Test = (contract) => contract?.typeLigne === 'MOBILE';

/** Any fixed line, whatever its offer. */
export const isBox: Test = (contract) => contract?.typeLigne === 'FIXE';

/** A plain home box, on the telephone line or on fibre. */
export const isKubo: Test = (contract) =>
  isBox(contract) && !contract?.abonnement?.offreData && !contract?.abonnement?.offreKelmar;

export const is4GBox: Test = (contract) => isBox(contract) && namesNetwork(contract?.abonnement, '4G');

export const is5GBox: Test = (contract) => isBox(contract) && namesNetwork(contract?.abonnement, '5G');

export const is4GOr5GBox: Test = (contract) => is4GBox(contract) || is5GBox(contract);

export const isMobileDataFixe: Test = (contract) => isBox(contract) && !!contract?.abonnement?.offreData;

export const is4Gor5GKey: Test = (contract) => isMobile(contract) && !!contract?.abonnement?.offreDataMobile;

export const isMobileBloqued: Test = (contract) =>
  isMobile(contract) &&
  !!contract?.offresAdditionnelles?.offresAdditionnelles?.some(
    // After a partial failure, the gateway's lists hold nulls.
    (offer) => offer?.idOffre === IDOFFRE.MOBILEBLOQUED,
  );

export const isMobileNotBloqued: Test = (contract) => isMobile(contract) && !isMobileBloqued(contract);

export const isXGBox = (subscription: Maybe<Subscription>): boolean =>
  !!subscription?.offreDataMobile && (!!subscription.offreKelmar || namesNetwork(subscription, '5G'));

export const is4GBonus = (subscription: Maybe<Subscription>): boolean =>
  subscription?.idOffre === Constants.BONUS_4G_OFFER_BONUS && !subscription.offreKelmar;

/** An offer that keeps its customer connected during a breakdown. */
export const isServiceContinuity = (subscription: Maybe<Subscription>): boolean => {
  const families: readonly Maybe<string>[] = Constants.SALE_FAMILY_IDS;
  return (
    !subscription?.offreKelmar &&
    !!subscription?.offre?.famillesVente?.some((family) => families.includes(family?.idFamilleVente))
  );
};

export const isEmergencyKey4G = (subscription: Maybe<Subscription>): boolean =>
  is4GBonus(subscription) || isServiceContinuity(subscription);

/** The first test that holds gives a contract's kind. */
const kinds: [Test, LineKind][] = [
  [is4Gor5GKey, TypeLine.CLE4G],
  [isMobile, TypeLine.MOBILE],
  [is4GBox, TypeLine.KUBO4G],
  [is5GBox, TypeLine.KUBO5G],
  [isKubo, TypeLine.FIXE],
  [isMobileDataFixe, TypeLine.MOBILE_DATA_FIXE],
];

export const getTypeLine = (contract: Maybe<Contract>): LineKind =>
  kinds.find(([holds]) => holds(contract))?.[1] ?? TypeLine.NONE;

/** The device with which a line is used. A wireless box is one on the mobile network. */
export type LineDevice = 'phone' | 'key' | 'homeBox' | 'wirelessBox' | 'unknown';

const devices: Record<LineKind, LineDevice> = {
  [TypeLine.MOBILE]: 'phone',
  [TypeLine.CLE4G]: 'key',
  [TypeLine.CLE5G]: 'key',
  [TypeLine.FIXE]: 'homeBox',
  [TypeLine.KUBO4G]: 'wirelessBox',
  [TypeLine.KUBO5G]: 'wirelessBox',
  [TypeLine.MOBILE_DATA_FIXE]: 'unknown',
  [TypeLine.NONE]: 'unknown',
};

export const deviceOf = (type: LineKind): LineDevice => devices[type];

export const isKey4GOrBox4G = (type: LineKind): boolean =>
  devices[type] === 'key' || devices[type] === 'wirelessBox';

const ranks: Record<LineKind, number> = {
  [TypeLine.MOBILE_DATA_FIXE]: 0,
  [TypeLine.NONE]: 0,
  [TypeLine.FIXE]: 1,
  [TypeLine.KUBO4G]: 2,
  [TypeLine.KUBO5G]: 3,
  [TypeLine.MOBILE]: 4,
  [TypeLine.CLE4G]: 5,
  [TypeLine.CLE5G]: 6,
};

/** Compares two kinds for sorting; those without a name for customers come first. */
export const sortTypeLine = (a: LineKind, b: LineKind): number => ranks[a] - ranks[b];

export const getUniqueTypeLigneValues = (contracts: Maybe<Contract[]>): LineKind[] => [
  ...new Set(contracts?.map(getTypeLine).filter((type) => type !== TypeLine.NONE)),
];

export const isMobileOnly = (contracts: Maybe<Contract[]>): boolean =>
  contracts?.every((contract) => getTypeLine(contract) === TypeLine.MOBILE) ?? false;
