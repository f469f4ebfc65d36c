// Fetches the code that an `import()` asks for.
import 'expo/src/async-require';
// Shows changes as they are saved. It belongs before React, and is empty in the built application.
import 'expo/src/async-require/setup';
import { flushSync } from 'react-dom';
import { AppRegistry } from 'react-native';

import { dragRowsByMouse } from './mouseDrag.web';
import { measureFromPhone } from './phoneWindow.web';
import type { RegisterRoot } from './types';

declare global {
  interface Window {
    /** The import above brings sources, and these read a member that only other modules declare. */
    $$EXPO_INITIAL_PROPS?: unknown;
  }
}

export const registerRoot: RegisterRoot = (name, component) => {
  measureFromPhone();
  dragRowsByMouse();
  AppRegistry.registerComponent(name, () => component);
  // At once, so that the browser spends no frames on the empty page under the splash.
  flushSync(() => AppRegistry.runApplication(name, { rootTag: document.getElementById('root') }));
};
