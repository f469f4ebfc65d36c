import { StatusBar as NativeStatusBar } from 'react-native';

import type { StatusBar } from './types';

export const statusBar: StatusBar = {
  lighten() {
    const entry = NativeStatusBar.pushStackEntry({ barStyle: 'light-content' });
    return () => NativeStatusBar.popStackEntry(entry);
  },
};
