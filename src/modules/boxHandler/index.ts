export { BOX_ROUTES } from './api/addresses';
export { updateBaseURL } from './api/apiClient';
export { boxHandlerScreenList } from './boxHandlerScreenList';
export { BoxFeatures } from './cockpit/BoxFeatures';
export { useBoxHandler } from './cockpit/useBoxHandler';
export { OnboardingFixe } from './routes';
