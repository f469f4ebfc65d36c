import {
  Image as NativeImage,
  type DimensionValue,
  type GestureResponderEvent,
  type ImageProps as NativeImageProps,
} from 'react-native';

import { alignSelf, type Alignable } from '../helpers/alignment';
import { imageSource, type ImageSource } from './BackgroundImage';
import { Pressable } from './Pressable';

export interface ImageProps extends Omit<NativeImageProps, 'src' | 'source' | 'width' | 'height'> {
  src: ImageSource;
  width?: DimensionValue;
  height?: number;
  align?: Alignable;
  /** Where the picture stands beside taller things. */
  verticalAlign?: Alignable;
  onClick?: (event: GestureResponderEvent) => void;
  /** What the picture shows; without it, it is decoration. */
  alt?: string;
}

export function Image({
  src,
  width,
  height,
  align,
  verticalAlign,
  onClick,
  alt,
  style,
  ...rest
}: ImageProps) {
  const place = alignSelf(align ?? verticalAlign);
  const picture = (
    <NativeImage
      source={imageSource(src)}
      alt={alt}
      // Browsers get their text by this one.
      aria-label={onClick ? undefined : alt}
      aria-hidden={alt ? undefined : true}
      resizeMode="contain"
      style={[{ width, height }, !onClick && place, style]}
      {...rest}
    />
  );
  if (!onClick) return picture;
  return (
    <Pressable onClick={onClick} aria-label={alt} style={place}>
      {picture}
    </Pressable>
  );
}

Image.displayName = 'Image';
