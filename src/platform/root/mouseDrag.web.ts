/** A mouse that has moved less than this is still clicking. */
const clickRadius = 6;

const scrollsSideways = (element: HTMLElement) =>
  element.scrollWidth > element.clientWidth && /auto|scroll/.test(getComputedStyle(element).overflowX);

function rowAround(element: HTMLElement | null): HTMLElement | null {
  if (!element || element.matches('input, textarea, [role=slider]')) return null;
  return scrollsSideways(element) ? element : rowAround(element.parentElement);
}

/** Lets the row glide to the slide that it was heading for. The browser knows where slides stop. */
function release(row: HTMLElement, direction: number) {
  const reached = row.scrollLeft;
  row.toggleAttribute('data-dragged', false);
  if (getComputedStyle(row).scrollSnapType === 'none') return;
  row.scrollLeft = reached + (direction * row.clientWidth) / 4;
  const stop = row.scrollLeft;
  if (stop === reached) return;
  row.toggleAttribute('data-dragged', true);
  row.scrollLeft = reached;
  row.onscrollend = () => row.scrollLeft === stop && row.toggleAttribute('data-dragged', false);
  // React Native Web replaces `scrollTo` with its own.
  row.scroll({ left: stop, behavior: 'smooth' });
}

function follow(row: HTMLElement, startX: number) {
  row.onscrollend = null;
  const startOffset = row.scrollLeft;
  const drag = new AbortController();
  const listening = { capture: true, signal: drag.signal };
  let isDragged = false;

  function move({ clientX }: MouseEvent) {
    isDragged ||= Math.abs(clientX - startX) > clickRadius;
    if (!isDragged) return;
    row.toggleAttribute('data-dragged', true);
    getSelection()?.removeAllRanges();
    row.scrollLeft = startOffset + startX - clientX;
  }

  function end({ clientX }: MouseEvent) {
    if (isDragged) release(row, Math.sign(startX - clientX));
    // After the click that follows, which presses nothing if the row has moved.
    setTimeout(() => drag.abort());
  }

  addEventListener('mousemove', move, listening);
  addEventListener('mouseup', end, listening);
  addEventListener('click', (event) => isDragged && event.stopPropagation(), listening);
  addEventListener('dragstart', (event) => event.preventDefault(), listening);
}

/** The mouse moves sliders, and every other row that scrolls sideways, as a finger does. */
export function dragRowsByMouse(): void {
  globalThis.document?.addEventListener('pointerdown', ({ pointerType, button, target, clientX }) => {
    const row = pointerType === 'mouse' && button === 0 && rowAround(target as HTMLElement);
    if (row) follow(row, clientX);
  });
}
