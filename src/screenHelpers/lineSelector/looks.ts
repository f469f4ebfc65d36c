import type { Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import { getBoxInfo } from '@/core/utils/boxes';
import type { BoxInfo } from '@/core/utils/boxes';
import { is4GBox, is4GOr5GBox, is4Gor5GKey, is5GBox, isMobile } from '@/core/utils/lineTypes';
import type { LineDevice } from '@/core/utils/lineTypes';
import { isPhoneNumber, normalize } from '@/core/utils/phoneNumbers';
import { IconName } from '@/design/icons/iconNames';

export function getBoxInfoFromContract(contract: Maybe<Contract>): BoxInfo {
  if (is4GBox(contract)) return getBoxInfo(['4G']);
  if (is5GBox(contract)) return getBoxInfo(['5G']);
  return getBoxInfo(contract?.abonnement?.offre?.famillesOffre?.map((family) => family?.idFamilleOffre));
}

/** What is drawn for a box or a key that has no photo. */
export const deviceIcons: Record<LineDevice, IconName> = {
  phone: IconName.BOX,
  key: IconName.HOTSPOT,
  homeBox: IconName.BOX,
  wirelessBox: IconName.BOX_4G,
  unknown: IconName.BOX,
};

/** The icon of a line: by its contract, else by what the network says of the line, else by its number alone. */
export function iconOf(number: string, contract: Maybe<Contract>, typeOfLine?: Maybe<string>): IconName {
  if (isMobile(contract)) return is4Gor5GKey(contract) ? IconName.HOTSPOT : IconName.MOBILE;
  if (contract && getBoxInfoFromContract(contract).isZolv) return IconName.BOX_ZOLV;
  if (is4GOr5GBox(contract)) return IconName.BOX_4G;
  const hasMobileLine = !contract && typeOfLine === 'LIGNE_MOBILE';
  return hasMobileLine || isPhoneNumber(normalize(number), 'mobile') ? IconName.MOBILE : IconName.BOX;
}
