export { AssuranceIdentifiant, AssuranceType, RenewalStatus, TypeOffre } from './enums';
export { getAdditionnalOffersByContract } from './helpers/byContract';
export { Contract } from './models/Contract';
export { Equipment } from './models/Equipment';
export { EnumPricePackage, myLineNavigationScreenList, MyLinesRouteName } from './routeNames';
export { OfferScreen, OptionsScreen } from './screens';
export type { FetchedAdvantagesEntry, OptionItem } from './store/RecommandedOptionsStore';
export type * from './types';
export { useLineDetails } from './useLineDetails';
