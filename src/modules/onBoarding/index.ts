export { UpdateNotification } from './components/UpdateNotification';
export { OnboardingNavigator, setUpOnboarding } from './routes';
export { ScreenName } from './ScreenName';
