const smallestTouchArea = 44;

/** How far the touch area of something this small reaches beyond each of its edges. */
export const slopFor = (size: number) => Math.max(0, (smallestTouchArea - size) / 2);
