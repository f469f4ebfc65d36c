import { DravellePageVarianteEnum as Variant } from './enums';

/** The ends of the keys of a title and of its description. Remote texts name them, however they are spelt. */
export type Texts = [title: string, description: string];

export interface ZoneCase {
  variant: Variant;
  blocked: Texts;
  throttled: Texts;
}

/** The alerts about France and Europe, by the kind of offer. */
export interface ZoneCases {
  /** The main counter holds abroad too. */
  mixedUsedUp: ZoneCase;
  mixed: ZoneCase;
  /** It holds in France alone and is used up; some uses then stay unlimited, or none. */
  franceUnlimited: ZoneCase;
  france: ZoneCase;
}

/** Data is being used outside the plan. */
export const inProgress: ZoneCases = {
  mixedUsedUp: {
    variant: Variant.OFFER_MIXED_DATA_PRINCIPAL_REACHED,
    blocked: ['BandeauLabelHfFranceEuropeDom', 'BandeauLabelHfBloquee'],
    throttled: ['BandeauLabelHfFranceEuropeDom', 'BandeauLabelHfBridee'],
  },
  mixed: {
    variant: Variant.OFFER_MIXED_DATA_PRINCIPAL_UNREACHED,
    blocked: ['BandeauLabelHfEuropeDom', 'BandeauLabelHfBloqueeEurDom'],
    throttled: ['BandeauLabelHfEuropeDom', 'BandeauLabelHfBrideeEurDom'],
  },
  franceUnlimited: {
    variant: Variant.OFFER_VARDEL_IN_PROGRESS,
    blocked: ['BandeauLabelHfEuropeDomHorsUsageIllimite', 'BandeauLabelHfBloquee'],
    throttled: ['BandeauLabelHfEuropeDom', 'BandeauLabelHfBridee'],
  },
  france: {
    variant: Variant.OFFER_WITHOUT_ROAMING_IN_PROGRESS,
    blocked: ['BandeauLabelHfFranceMetropolitaine', 'BandeauLabelHfBloquee'],
    throttled: ['BandeauLabelHfFranceMetropolitaine', 'BandeauLabelHfBridee'],
  },
};

/** A title and a description whose keys end alike. */
const both = (end: string): Texts => [`BandeauLabel${end}`, `BandeauDesc${end}`];

/** A threshold is reached. */
export const reached: ZoneCases = {
  mixedUsedUp: {
    variant: Variant.OFFER_MIXED_DATA_PRINCIPAL_EUR_REACHED,
    blocked: both('SeuilAtteintBloquee1'),
    throttled: both('SeuilAtteintBridee1'),
  },
  mixed: {
    variant: Variant.OFFER_MIXED_DATA_PRINCIPAL_EUR_UNREACHED,
    blocked: both('SeuilAtteintBloqueeEurDom'),
    throttled: both('SeuilAtteintBridee1EurDom'),
  },
  franceUnlimited: {
    variant: Variant.OFFER_VARDEL_EUR_REACHED,
    blocked: both('SeuilAtteintBloquee1FranceHorsUsageIllimite'),
    throttled: both('SeuilAtteintBridee1FranceHorsUsageIllimite'),
  },
  france: {
    variant: Variant.OFFER_WITHOUT_ROAMING_EUR_REACHED,
    blocked: both('SeuilAtteintbloquee1France'),
    throttled: both('SeuilAtteintBridee1France'),
  },
};

/** A threshold is reached, and data was unblocked as often as it may be. */
export const reachedForGood: ZoneCases = {
  mixedUsedUp: {
    variant: Variant.OFFER_MIXED_DATA_PRINCIPAL_EUR_REACHED,
    blocked: ['BandeauLabelSeuilAtteint', 'BandeauLabelSeuilAtteintBloqueeMax'],
    throttled: ['BandeauLabelSeuilAtteint', 'BbandeauLabelSeuilAtteintBrideeMax'],
  },
  mixed: {
    variant: Variant.OFFER_MIXED_DATA_PRINCIPAL_EUR_UNREACHED,
    blocked: ['BandeauLabelSeuilAtteintEurDom', 'BandeauLabelSeuilAtteintBloqueeMaxEurDom'],
    throttled: ['BandeauLabelSeuilAtteintEurDom', 'BandeauLabelSeuilAtteintBrideeMaxEurDom'],
  },
  franceUnlimited: {
    variant: Variant.OFFER_VARDEL_EUR_REACHED,
    blocked: both('RdmSeuilAtteintMsgMaxAtteintHorsUsageIllimite'),
    throttled: both('SeuilAtteintBrideeMaxAtteintHorsUsageIllimite'),
  },
  france: {
    variant: Variant.OFFER_WITHOUT_ROAMING_EUR_REACHED,
    blocked: both('RdmSeuilAtteintMsgMaxAtteint'),
    throttled: both('SeuilAtteintBrideeMaxAtteint'),
  },
};
