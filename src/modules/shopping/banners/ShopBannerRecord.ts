import { isRecord } from '@/core/persistence/readRecord';

import type { SegmentId } from '../types';

const textFields = [
  'cta_url',
  'cta_tracking',
  'background_choice',
  'background_choice_img_kv',
  'background_img',
  'background_app',
  'background_color',
  'title',
  'title_logo',
  'title_choice_icon',
  'image_location',
  'image_src',
  'icon',
  'sticker_value',
  'sticker_value_mobile',
  'sticker_color',
  'subtitle_choice_icon',
  'subtitle',
  'subtitle_logo',
  'price_type',
  'price_period',
  'price_value_mention',
  'price_suptitle',
  'price_discount_value',
  'price_discount_text',
  'price_logo_src',
  'price_stamp_src',
  'price_description',
  'mentions',
] as const;

const amountFields = ['price_value', 'price_striked_value'] as const;

/** One banner. Its names and values are shared with the content editor, in which it is filled in. */
export type ShopBannerRecord = Partial<
  Record<(typeof textFields)[number], string> &
    Record<(typeof amountFields)[number], number> & {
      id: string | number;
      inverted_content_mobile: boolean;
      /** Whom it is for. An audience without an id is everybody. */
      audiences_mics: { items: { id?: SegmentId }[] };
    }
>;

const isScalar = (value: unknown): value is string | number =>
  typeof value === 'string' || typeof value === 'number';

/** An amount as the editor's people type it: a number, or its text with a point or a comma. */
export function readAmount(value: unknown): number | undefined {
  const amount = isScalar(value) && value !== '' ? Number(String(value).replace(',', '.')) : NaN;
  return Number.isFinite(amount) ? amount : undefined;
}

function readAudiences(audiences: unknown): { id?: SegmentId }[] {
  const items: unknown[] = isRecord(audiences) && Array.isArray(audiences.items) ? audiences.items : [];
  return items.filter(isRecord).map(({ id }) => (isScalar(id) ? { id } : {}));
}

/** Takes from a record of the feed what the template can draw, and nothing else. */
export function readBanner(record: Record<string, unknown>): ShopBannerRecord {
  const banner: ShopBannerRecord = {
    id: isScalar(record.id) ? record.id : undefined,
    inverted_content_mobile: record.inverted_content_mobile === true,
    audiences_mics: { items: readAudiences(record.audiences_mics) },
  };
  for (const name of textFields) {
    const value = record[name];
    if (typeof value === 'string') banner[name] = value;
    else if (typeof value === 'number' && value !== 0) banner[name] = String(value).replace('.', ',');
  }
  for (const name of amountFields) banner[name] = readAmount(record[name]);
  return banner;
}

export function isForAudience({ audiences_mics }: ShopBannerRecord, segmentIds: SegmentId[]): boolean {
  const audiences = audiences_mics?.items ?? [];
  return audiences.length === 0 || audiences.some(({ id }) => !id || segmentIds.includes(id));
}
