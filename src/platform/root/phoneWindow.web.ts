import { UIManager } from 'react-native';

/**
 * In a desktop's window the page's body is the phone (see `public/index.html`). React Native Web takes the window's
 * size from the visual viewport and a view's place from the browser: both are made to speak of the body.
 */
export function measureFromPhone(): void {
  const viewport = globalThis.visualViewport;
  if (!viewport) return;
  Object.defineProperty(viewport, 'width', { get: () => document.body.clientWidth / viewport.scale });

  const measureInBrowser = UIManager.measureInWindow.bind(UIManager);
  UIManager.measureInWindow = (view, callback) =>
    measureInBrowser(view, (x, ...rest) => callback(x - document.body.getBoundingClientRect().left, ...rest));
}
