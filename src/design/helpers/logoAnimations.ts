/** A value at some frames: it moves evenly between them, and rests before the first and after the last. */
export type Track = Record<number, number>;

/** How the house's mark moves while something loads. What has no track rests at 1. */
export interface LogoAnimation {
  /** The length of one turn, at `framesPerSecond`. */
  frames: number;
  /** The size of the mark, and how far its feet stand apart. */
  beat: Track;
  spread?: Track;
  /** The size of the dot between the feet. */
  dot: Track;
  markOpacity?: Track;
  dotOpacity?: Track;
  nameOpacity?: Track;
}

export const framesPerSecond = 25;

/** The mark beats twice and never leaves. */
export const steadyLogoAnimation: LogoAnimation = {
  frames: 60,
  beat: { 0: 1, 6: 1.1, 12: 1, 18: 1.1, 27: 1 },
  dot: { 24: 0, 33: 1.4, 39: 1, 54: 1, 60: 0 },
};

/** The mark grows, beats once, opens for its dot, and fades. */
export const loaderLogoAnimationNoText: LogoAnimation = {
  frames: 75,
  beat: { 0: 0, 6: 0.3, 15: 1, 20: 1, 24: 1.15, 26: 1.15, 30: 1 },
  spread: { 28: 0.8, 35: 1.04, 40: 1 },
  dot: { 23: 0, 35: 1 },
  dotOpacity: { 64: 1, 69: 0 },
  markOpacity: { 69: 1, 74: 0 },
};

export const loaderLogoAnimation: LogoAnimation = {
  ...loaderLogoAnimationNoText,
  frames: 76,
  nameOpacity: { 35: 0, 41: 1, 63: 1, 68: 0 },
};
