import { PricingPlanSticker } from '../../components/PricingPlan';
import { renamed } from '../../renamed';

/** The sticker under the name by which the earlier editions show it to tools. */
export const PricingPlanStickerNative = renamed(PricingPlanSticker, {}, 'PricingPlanStickerNative');
