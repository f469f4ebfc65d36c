/*
 * Plays the application's state in a browser. It starts from the page's visibility, then follows
 * that and two commands offered from outside; each goes through become, which updates the shared
 * state.
 */
import { createListeners } from '../standIn/listeners';
import { note, offer } from '../standIn/outsideWorld';
import type { ApplicationState, AppState } from './types';

const changes = createListeners<ApplicationState>();

/**
 * Without a document the state counts as active.
 */
const ofPage = (): ApplicationState =>
  globalThis.document?.visibilityState === 'hidden' ? 'background' : 'active';

let state = ofPage();

/**
 * A repeated state is dropped, so listeners hear only real changes. The state is stored before
 * they are told, so current() already agrees with what they hear.
 */
function become(next: ApplicationState) {
  if (next === state) return;
  note('appState', next);
  state = next;
  changes.tell(next);
}

export const appState: AppState = {
  current: () => state,
  onChange: (listener) => changes.add(listener),
};

globalThis.document?.addEventListener('visibilitychange', () => become(ofPage()));

/** The person turns to another application, or comes back. */
offer('toBackground', () => become('background'));
offer('toForeground', () => become('active'));
