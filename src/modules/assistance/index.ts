export {
  contentTypes,
  getTypeLinesData,
  TypeLineAssistanceContent,
  TypeLineIcon,
  TypeLineLabel,
} from './contents';
export type { AssistanceContent, ContentType } from './contents';
export { assistanceNavigationScreenList } from './routeNames';
export { IMComponent } from './components/IMComponent';
