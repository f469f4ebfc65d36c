/** The width of a chip, and the diameter of the circles of the box and of a repeater. */
export const chipWidth = 120;

/** How far a repeater's circle and its count reach below its place. */
export const repeaterDepth = 80;

const placesPerRing = 8;

/** How far to the side the middles of the nearest chips stand. */
const nearest = 115;

/** Around the box: how far to the side, and which share of the vertical reach. What a phone shows comes first. */
const innerRing = [
  [-nearest, -0.55],
  [nearest, -0.55],
  [-nearest, 0.55],
  [nearest, 0.55],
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

/** What is left between the nearest chips and the edges of a narrow window. */
const edge = 6;

/**
 * The top left corner of a device's chip. A repeater's circle is centred on the middle of that chip's top edge. In a
 * narrow window the nearest chips stand closer to the box, and therefore higher and lower.
 */
export function getPosition(index: number, cx: number, cy: number, height: number, windowWidth = Infinity) {
  const [aside, share] = offsetOf(index);
  const room = windowWidth / 2 - chipWidth / 2 - edge;
  const isNarrow = room < nearest;
  const reach = Math.max(height / 2 - 70, isNarrow ? 180 : 140);
  const left = Math.abs(aside) === nearest && isNarrow ? Math.sign(aside) * room : aside;
  return { left: cx + left - chipWidth / 2, top: cy + share * reach };
}
