import { getBoxList } from '@/core/config/appConfig';
import type { Maybe } from '@/core/types/Answered';
import type { Equipment } from '@/core/types/contract';

export interface BoxInfo {
  isZolv: boolean;
  name: string;
}

const families = ['zolv', 'other', 'mobile'] as const;

/** The model of a box: by its offer families, or by "4G" or "5G" when it stands on the mobile network. */
export const getBoxInfo = (keys: Maybe<Maybe<string>[]>): BoxInfo => {
  const boxes = getBoxList();
  for (const family of families) {
    const model = Object.entries(boxes?.[family] ?? {}).find(([key]) => keys?.includes(key));
    if (model) return { isZolv: family === 'zolv', name: model[1] };
  }
  return { isZolv: false, name: 'Kubo' };
};

/** Where the box stands among a contract's equipment: the one that was shipped, else the first one. */
export const findIndexBox = (equipment: Maybe<Equipment[]>): number => {
  const shipped = equipment?.findIndex(
    ({ type, statut }) => type === 'IADONT' && statut === 'EXPEDITION_CONFIRMEE',
  );
  if (shipped !== undefined && shipped >= 0) return shipped;
  return equipment?.findIndex(({ type }) => type === 'BOX') ?? -1;
};
