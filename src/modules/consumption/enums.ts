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

/** The gateway's names of the figures that a carbon footprint is compared with. */
export enum CarbonImpactCode {
  CAR_DISTANCE = 'DISTANCE_VOITURE',
  AVERAGE_MONTHLY_CUSTOMER_MOBILE = 'MOYENNE_MENSUELLE_CLIENT_MOBILE',
  AVERAGE_MONTHLY_CUSTOMER_BOX4G = 'MOYENNE_MENSUELLE_CLIENT_BOX4G',
  AVERAGE_MONTHLY_CUSTOMER_BOX5G = 'MOYENNE_MENSUELLE_CLIENT_BOX5G',
  AVERAGE_MONTHLY_CUSTOMER_GALET = 'MOYENNE_MENSUELLE_CLIENT_GALET',
  AVERAGE_MONTHLY_CUSTOMER_FAI = 'MOYENNE_MENSUELLE_CLIENT_FAI',
  AVERAGE_MONTHLY_CUSTOMER_FAI_DATA = 'MOYENNE_MENSUELLE_CLIENT_FAI_DATA',
}

/** What a box's consumption may be opened on. */
export const dataType = { VOD: 'VOD' } as const;
