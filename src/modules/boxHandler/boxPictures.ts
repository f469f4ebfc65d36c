import type { ImageSource } from '@/design/components/BackgroundImage';

import { boxTypes } from './types';

export const boxPictures: Record<boxTypes, { front: ImageSource; back: ImageSource }> = {
  [boxTypes.zolv]: {
    front: require('@/assets/kuboConnection/zolv.webp') as ImageSource,
    back: require('@/assets/deviceMap/zolv-back-wiring.webp') as ImageSource,
  },
  [boxTypes.corandel]: {
    front: require('@/assets/kuboConnection/corandel.webp') as ImageSource,
    back: require('@/assets/deviceMap/corandel-back-wiring.webp') as ImageSource,
  },
  [boxTypes.other]: {
    front: require('@/assets/kuboGate/box.webp') as ImageSource,
    back: require('@/assets/deviceMap/oxmira-back-wiring.webp') as ImageSource,
  },
};
