import type { DrawingProps } from './Drawing';

/** The browser draws by itself. */
export function Drawing({ size, viewBox, shapes }: DrawingProps) {
  return (
    <svg aria-hidden width={size} height={size} viewBox={viewBox} style={{ display: 'block' }}>
      {shapes.map((shape, index) =>
        'href' in shape ? <image key={index} {...shape} /> : <path key={index} fill="none" {...shape} />,
      )}
    </svg>
  );
}
