/** Ends the care for the last screen's title. */
let care: AbortController | undefined;

/** A field that asked for the focus, a tab among tabs, or anything in a dialog. */
const keepsFocus = (element: Element | null) =>
  !!element?.closest('input, textarea, [role=tab], [aria-modal], dialog') && element.checkVisibility();

/** What had it is gone, or out of sight. */
const isLost = (element: Element | null) =>
  !element || element === document.body || !element.checkVisibility({ visibilityProperty: true });

/** Tells whether there is a title, or something better. */
function moveFocus(): boolean {
  if (keepsFocus(document.activeElement)) return true;
  // Screens that lie under others aren't displayed.
  const title = [...document.querySelectorAll<HTMLElement>('#root [role=heading]')].find((heading) =>
    heading.checkVisibility({ visibilityProperty: true }),
  );
  if (!title) return false;
  // An outcome is said by itself.
  if (title.closest('[role=alert]')) return true;
  title.tabIndex = -1;
  title.focus({ preventScroll: true });
  return true;
}

/**
 * Moves a browser's focus to the title of the screen on view, so that it is read aloud and the keyboard starts there.
 * A title may come late, or be replaced once its screen has loaded: it is followed until the person acts. A screen
 * reader takes the focus along without any key, and keeps it.
 */
export function focusTitle(): void {
  care?.abort();
  const controller = (care = new AbortController());
  const { signal } = controller;
  let hasTitle = false;
  const changes = new MutationObserver(() => {
    if (!hasTitle || isLost(document.activeElement)) hasTitle = moveFocus();
  });
  changes.observe(document.body, { childList: true, subtree: true });
  signal.addEventListener('abort', () => changes.disconnect());
  for (const type of ['keydown', 'pointerdown']) {
    addEventListener(type, () => controller.abort(), { capture: true, signal });
  }
  hasTitle = moveFocus();
}
