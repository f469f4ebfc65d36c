import type { UriKey } from '@/core/config/tables/uri';
import { ContractStatus } from '@/core/enums';
import type { LineKind } from '@/core/enums';
import type { Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import { UserRight } from '@/core/UserRight';
import { deviceOf, is4GBox, is5GBox, isKubo, isMobile } from '@/core/utils/lineTypes';
import { getUserRight } from '@/core/utils/userRights';

export const getWebviewParams = (uriKey: UriKey, id: Maybe<string>) => ({
  uriKey,
  uriParams: { id: id ?? '' },
});

const isPackageAdapterEnabled = ({ statut, utilisateur }: Contract) =>
  statut !== ContractStatus.SUSPENDU && getUserRight(utilisateur?.profilDroits) !== UserRight.RESTRICTED;

function pageFor(contract: Contract, typeLine: LineKind): UriKey | undefined {
  if (is4GBox(contract)) return 'changePackage4gBox';
  if (is5GBox(contract)) return 'changePackage5gBox';
  if (isKubo(contract)) return 'changePackageBox';
  if (!isMobile(contract)) return undefined;
  return deviceOf(typeLine) === 'key' ? 'changePackageKey4Gor5G' : 'changePackageMobile';
}

/** The page on which the line's plan is changed; null when the person can't change it. */
export function getPackageAdapterUrl(contract: Contract, typeLine: LineKind) {
  const uriKey = isPackageAdapterEnabled(contract) && pageFor(contract, typeLine);
  return uriKey ? getWebviewParams(uriKey, contract.id) : null;
}
