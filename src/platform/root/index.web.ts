// Fetches the code that an `import()` asks for.
import 'expo/src/async-require';
// Shows changes as they are saved. It belongs before React, and is empty in the built application.
import 'expo/src/async-require/setup';
import { AppRegistry } from 'react-native';

import type { RegisterRoot } from './types';

declare global {
  interface Window {
    /** The import above brings sources, and these read a member that only other modules declare. */
    $$EXPO_INITIAL_PROPS?: unknown;
  }
}

export const registerRoot: RegisterRoot = (name, component) => {
  AppRegistry.registerComponent(name, () => component);
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
};
