/** The width of a chip, and the diameter of the circles of the box and of a repeater. */
export const chipWidth = 120;

/** How far a repeater's circle and its count reach below its place. */
export const repeaterDepth = 80;

const placesPerRing = 8;

/** Around the box: how far to the side, and which share of the vertical reach. What a phone shows comes first. */
const innerRing = [
  [-115, -0.55],
  [115, -0.55],
  [-115, 0.55],
  [115, 0.55],
  [0, 1],
  [0, -1],
  [-220, 0],
  [220, 0],
] as const;

/** The place right above the centre, which the box takes while a repeater is open. */
export const topPlace = 5;
export const bottomPlace = 4;

/** Further chips stand in columns of four, on the left and on the right in turn. */
function offsetOf(index: number): readonly [number, number] {
  const inner = innerRing[index];
  if (inner) return inner;
  const side = index % 2 === 0 ? -1 : 1;
  const row = Math.floor((index % placesPerRing) / 2);
  return [side * (220 + chipWidth * Math.floor(index / placesPerRing)), (row * 2) / 3 - 1];
}

export const mapWidthFor = (windowWidth: number, deviceCount: number): number =>
  windowWidth + 2 * chipWidth * (Math.floor(deviceCount / placesPerRing) + 1);

/** The top left corner of a device's chip. A repeater's circle is centred on the middle of that chip's top edge. */
export function getPosition(index: number, cx: number, cy: number, height: number) {
  const [aside, share] = offsetOf(index);
  const reach = Math.max(height / 2 - 70, 140);
  return { left: cx + aside - chipWidth / 2, top: cy + share * reach };
}
