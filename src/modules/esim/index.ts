export { eSimStatus, esimStatusPublished, esimType, platformState } from './enums';
export { isReadyToInstall } from './rules';
export { useEsim } from './useEsim';
export { useEsimEligibity } from './useEsimEligibity';
export { useEsimNavigation } from './useEsimNavigation';
