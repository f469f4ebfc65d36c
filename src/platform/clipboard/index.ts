import { Clipboard as NativeClipboard } from 'react-native';

import type { Clipboard } from './types';

export const clipboard: Clipboard = {
  write: async (text) => NativeClipboard.setString(text),
};
