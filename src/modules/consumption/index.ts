export { BoostDataCard } from './cockpit/BoostDataCard';
export { MainConsumptionCounter } from './cockpit/MainConsumptionCounter';
export { ConsumptionProgressView } from './components/ConsumptionProgressView';
export { ConsumptionScreens } from './routeNames';
export { useLazyInit } from './hooks/useLazyInit';
export { Main } from './Main';
export { ConsumptionScreen } from './screens';
