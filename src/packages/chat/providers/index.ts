export { ChatOpener, KaleonProvider } from './frames';
export { IsLastMessageProvider, useIsLastMessage } from './IsLastMessageProvider';
export { NavigationProvider, useNavigation } from './NavigationProvider';
export { PollingContext, PollingProvider } from './PollingProvider';
export { SizeProvider, useSize } from './SizeProvider';
export { StoreContext, useStores } from './StoreContext';
