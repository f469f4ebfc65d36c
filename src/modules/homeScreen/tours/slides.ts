import type { ImageSource } from '@/design/components/BackgroundImage';

export interface Slide {
  /** Where its texts stand among those of its tour. */
  keyPrefix: string;
  image: ImageSource;
}

const slide = (keyPrefix: string, image: unknown): Slide => ({ keyPrefix, image: image as ImageSource });

export const tourScreensConfig = [
  slide('first', require('@/assets/productTourSolvanta/product-tour-first-img.webp')),
  slide('second', require('@/assets/productTourSolvanta/product-tour-second-img.webp')),
  slide('third', require('@/assets/productTourSolvanta/product-tour-third-img.webp')),
  slide('last', require('@/assets/productTourSolvanta/product-tour-last-img.webp')),
];

export const tourScreensConfigShop = [
  slide('first', require('@/assets/productTourShop/product-tour-shop-first-img.webp')),
  slide('second', require('@/assets/productTourShop/product-tour-shop-second-img.webp')),
  slide('last', require('@/assets/productTourShop/product-tour-shop-last-img.webp')),
];
