export { boxHandlerScreenList } from './boxHandlerScreenList';
export { BoxFeatures } from './cockpit/BoxFeatures';
export { useBoxHandler } from './cockpit/useBoxHandler';
export { MenuBoxHandler } from './components/MenuBoxHandler';
export { OnboardingFixe } from './routes';
