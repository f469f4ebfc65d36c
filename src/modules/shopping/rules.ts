import { getConfigShopping } from '@/core/config/appConfig';
import { buildSettings } from '@/core/config/buildSettings';
import type { ShoppingAccess } from '@/core/config/featureSections';
import type { UriKey } from '@/core/config/tables/uri';
import { TypeLines } from '@/core/enums';
import type { Contract } from '@/core/types/contract';
import { is4GOr5GBox } from '@/core/utils/lineTypes';

/** Where the pictures of banners and accessories are. */
export const publicWebSiteBaseUrl = `${buildSettings.WEB_URL}/`;

export const uriKeyOptions = { FAI: 'faiOptions', MOBILE: 'mobileOptions' } satisfies Record<string, UriKey>;

const hasBox = (type?: TypeLines) => type === TypeLines.FAI || type === TypeLines.CONVERGENT;

/** A 4G or 5G box that is somebody's only contract has the shop of a mobile line. */
export const getTypeLine4GOr5GBox = (contracts: Contract[]): TypeLines | undefined =>
  contracts.length === 1 && is4GOr5GBox(contracts[0]) ? TypeLines.XGBOX : undefined;

export const getOptionsUriKey = (accessType?: TypeLines): UriKey =>
  hasBox(accessType) ? uriKeyOptions.FAI : uriKeyOptions.MOBILE;

export function getShoppingAccessData(accessType?: TypeLines): ShoppingAccess[] {
  const { convergentOrder, fixeOrder, mobileOrder } = getConfigShopping()?.header ?? {};
  const withBox = accessType === TypeLines.CONVERGENT ? convergentOrder : fixeOrder;
  const items = (hasBox(accessType) ? withBox : mobileOrder) ?? [];
  return items.map((item) =>
    item.title === 'Options' ? { ...item, uriKey: getOptionsUriKey(accessType) } : item,
  );
}

/** The contract that the shop's pages are about: the wired box where there is one. */
export const getTypelineContractId = (
  accountType: TypeLines | undefined,
  faiContractId: string,
  currentContractId: string,
): string => (hasBox(accountType) && faiContractId) || currentContractId;

/** What the page tag says of the customer. */
export const getTargettedItem = (criteria: string[]) => ({ targets: criteria });
