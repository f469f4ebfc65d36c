/** Closes the played system's dialog, or asks the application's to close. False when none is open. */
export function closeDialog(): boolean {
  if (!globalThis.document) return false;
  const ofSystem = [...document.querySelectorAll<HTMLDialogElement>('dialog[open]')].at(-1);
  if (ofSystem) {
    ofSystem.close();
    return true;
  }
  // React Native Web puts modals beside the root. The topmost one takes the release of Escape for the back key.
  if (!document.querySelector('body > :not(#root) [aria-modal]')) return false;
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return true;
}

/** Takes the key from the browser and from modals, so that one press closes one thing. */
export function onEscape(press: () => void): void {
  function keyDown(event: KeyboardEvent) {
    if (event.key !== 'Escape') return;
    event.preventDefault();
    if (!event.repeat) press();
  }
  function keyUp(event: KeyboardEvent) {
    if (event.key === 'Escape' && event.isTrusted) event.stopPropagation();
  }
  addEventListener('keydown', keyDown, true);
  addEventListener('keyup', keyUp, true);
}

const inFront = 'in front';

/**
 * The page stands twice in the browser's history, at one address. Back leads to the first entry, and from there the
 * page returns to the second. If nothing took the press it goes on, out of the application, as Android does.
 */
export function onBrowserBack(press: () => boolean): void {
  const comeToFront = () => history.state !== inFront && history.pushState(inFront, '');
  addEventListener('popstate', ({ state }) => {
    // Not a new entry: browsers skip those that a page adds without a click.
    if (state !== inFront) history.go(press() ? 1 : -1);
  });
  // Also for whoever is still here after that, having had nowhere to go.
  for (const type of ['pageshow', 'click']) addEventListener(type, comeToFront, true);
  comeToFront();
}
