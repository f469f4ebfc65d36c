import type { DrawingProps } from './Drawing';

/** The browser draws by itself. */
export function Drawing({ size, viewBox, shapes }: DrawingProps) {
  return (
    <svg aria-hidden width={size} height={size} viewBox={viewBox} style={{ display: 'block' }}>
      {shapes.map((shape) => (
        <path key={JSON.stringify(shape)} fill="none" {...shape} />
      ))}
    </svg>
  );
}
