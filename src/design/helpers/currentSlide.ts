interface ScrollState {
  /** How far the slides are scrolled, and what is seen of them. */
  offset: number;
  visible: number;
  content: number;
  /** The width of a slide. */
  width: number;
  count: number;
}

/** The first slide in view; at the end of the way it is the last one, even if others are still seen before it. */
export function currentSlide({ offset, visible, content, width, count }: ScrollState): number {
  const last = Math.max(0, count - 1);
  const isAtEnd = offset > 0 && offset + visible >= content - 1;
  return isAtEnd ? last : Math.min(last, Math.max(0, Math.round(offset / width)));
}
