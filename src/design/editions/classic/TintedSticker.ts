import { preset } from '../../preset';
import { Sticker } from './Sticker';

/** White stickers keep their colour in text and border. */
export const TintedSticker = preset(Sticker, { tinted: true });
