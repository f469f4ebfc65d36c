/** What feature packages share, so that they behave alike in the application and in the web customer area. */
export { StoreStatus } from '@/core/StoreStatus';
export { UserRight } from '@/core/UserRight';
export { isStatusCodeSuccess } from '@/core/utils/isStatusCodeSuccess';
export { CurrencyPeriod, format, formatOffer } from '@/core/utils/money';
export { isNotNullNorUndefined } from '@/core/utils/values';
export { cleanText } from './cleanText';
export { externalUrls, openExternalUrls } from './externalUrls';
export { formatDate } from './formatDate';
export { getContractIdFromUrl } from './getContractIdFromUrl';
export { getObservableList } from './getObservableList';
export * from './offerEnums';
export { convertToMo, durationString, isDateBefore, shouldDisplayOffer, sumOptionPrices } from './offers';
export { pascalToSnake } from './pascalToSnake';
export { session, SessionKeys } from './session';
export { errorConfig, optionConfig, toasterConfig } from './toasters';
export { t } from './wording.fr';
