import 'expo';
import { AppRegistry, LogBox } from 'react-native';

import type { RegisterRoot } from './types';

export const registerRoot: RegisterRoot = (name, component) => {
  AppRegistry.registerComponent(name, () => component);
  // The developer's overlay would cover the screens; the log itself stays.
  LogBox.ignoreAllLogs();
};
