/*
 * Turns the editor's background and sticker choices into an image address, a colour and a sticker
 * variant. Image and colour are decided apart from the same fields, so a new background choice has
 * to be considered in both functions.
 */
import { VariantState } from '@/design/editions/shopBanner';

import { publicWebSiteBaseUrl } from '../../rules';
import type { ShopBannerRecord } from '../ShopBannerRecord';

const grey = '#F4F4F4';

/** What a banner takes at least. */
export const bannerHeight = 390;

export const mediaFile = (name: string): string => `${publicWebSiteBaseUrl}static/wbm/media/banners/${name}`;

function backgroundStem({
  background_choice_img_kv: visual,
  background_app,
  background_img,
}: ShopBannerRecord) {
  // Without a named visual, the record's own picture counts only if background_app asks for an
  // image.
  if (!visual) return background_app === 'image' ? background_img : undefined;
  if (visual === 'background_choice_kv_blue') return 'kv-blue';
  if (visual === 'background_choice_kv_grey') return 'kv-grey';
  // Any other name is itself the stem: 'summer' leads to summer-background_app.webp.
  return visual === 'background_choice_kv_other' ? background_img : visual;
}

export function backgroundImageOf(data: ShopBannerRecord): string | undefined {
  const choice = data.background_choice;
  const hasImage = choice === 'background_choice_img' || choice === 'background_choice_img_color';
  const stem = hasImage && backgroundStem(data);
  return stem ? mediaFile(`${stem}-background_app.webp`) : undefined;
}

export function backgroundColorOf(data: ShopBannerRecord): string | undefined {
  const own = data.background_color || grey;
  if (data.background_choice === 'background_choice_color') return own;
  if (data.background_choice !== 'background_choice_img_color') return grey;
  // Undefined leaves the area unpainted behind its picture. Unknown or missing choices have
  // already got grey above.
  return data.background_app === 'color' ? own : undefined;
}

export function stickerVariantOf({ sticker_color }: ShopBannerRecord): VariantState {
  if (sticker_color === 'is-tertiary') return VariantState.TERTIARY;
  return sticker_color === 'is-secondary' ? VariantState.SECONDARY : VariantState.PRIMARY;
}
