import { createMemoryHistory } from './memoryHistory';
import type { PageHistory } from './types';

function change(method: 'pushState' | 'replaceState', address: string) {
  history[method](null, '', address);
  // A browser tells only of its own back and forward buttons.
  dispatchEvent(new PopStateEvent('popstate'));
}

const browserHistory: PageHistory = {
  path: () => location.pathname,
  push: (address) => change('pushState', address),
  replace: (address) => change('replaceState', address),
  back: () => history.back(),
  subscribe(onChange) {
    addEventListener('popstate', onChange);
    return () => removeEventListener('popstate', onChange);
  },
};

export const pageHistory = 'history' in globalThis ? browserHistory : createMemoryHistory();
