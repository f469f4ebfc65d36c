export { CustomizeMyLinesBox } from './components/CustomizeMyLinesBox';
export { useRedirectToLines, useRedirectToRenameMyLine } from './redirects';
export { customizeLinesScreen } from './routeNames';
export { RenameAllLinesScreen } from './screens';
