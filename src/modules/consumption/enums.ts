/** What a counter does when its allowance is used up, as far as that makes it unlimited. */
export const TypeBlocage = { UNLIMITED: 'ILLIMITE', UNLIMITED_SHOWN: 'ILLIMITE_AFFICHE' } as const;

export enum CompteurConsoMobileDataType {
  PRINCIPALE = 'PRINCIPALE',
  RECHARGE = 'RECHARGE',
}

/** Stands for the product code of boxes on the mobile network, which have none. */
export enum MobileType {
  IS_MOBILE_BOX_4G = 'IS_MOBILE_BOX_4G',
  IS_MOBILE_BOX_5G = 'IS_MOBILE_BOX_5G',
}
