import type { ImageSource } from './components/BackgroundImage';

/** The picture behind the title of a welcoming page; white texts can be read on all of it. */
export const nerioBackground = require('@/assets/backgrounds/nerio.jpg') as ImageSource;

/** The picture behind a whole page that has little to say, in white. */
export const gigaGiftBackground = require('@/assets/backgrounds/gigaGift.jpg') as ImageSource;
