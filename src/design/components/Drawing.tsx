import Svg, { Image, Path } from 'react-native-svg';

interface Placed {
  transform?: string;
  opacity?: number;
}

interface Outline extends Placed {
  d: string;
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
  strokeDasharray?: string;
}

interface Picture extends Placed {
  href: string;
  width: number;
  height: number;
}

export interface DrawingProps {
  size: number;
  viewBox: string;
  shapes: (Outline | Picture)[];
}

/** A square picture made of paths and pictures, for those who do not draw an icon. */
export function Drawing({ size, viewBox, shapes }: DrawingProps) {
  return (
    <Svg width={size} height={size} viewBox={viewBox}>
      {shapes.map((shape, index) =>
        'href' in shape ? <Image key={index} {...shape} /> : <Path key={index} fill="none" {...shape} />,
      )}
    </Svg>
  );
}
