import Svg, { Path } from 'react-native-svg';

interface Shape {
  d: string;
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
  strokeDasharray?: string;
}

export interface DrawingProps {
  size: number;
  viewBox: string;
  shapes: Shape[];
}

/** A square picture made of paths, for those who do not draw an icon. */
export function Drawing({ size, viewBox, shapes }: DrawingProps) {
  return (
    <Svg width={size} height={size} viewBox={viewBox}>
      {shapes.map((shape) => (
        <Path key={JSON.stringify(shape)} fill="none" {...shape} />
      ))}
    </Svg>
  );
}
