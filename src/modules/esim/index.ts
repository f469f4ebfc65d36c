export { EsimCard, getEsimCardInfos } from './components/EsimCard';
export {
  eSimChoice,
  eSimList,
  eSimScreen,
  eSimStatus,
  esimStatusPublished,
  esimType,
  installMode,
  platformState,
} from './enums';
export { findLineWithEsim, loadSimCards } from './findLineWithEsim';
export { isReadyToInstall } from './rules';
export { useEsim } from './useEsim';
export { useEsimEligibity } from './useEsimEligibity';
export { useEsimNavigation } from './useEsimNavigation';
