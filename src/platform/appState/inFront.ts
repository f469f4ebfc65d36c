import { AppState } from 'react-native';

/** Waits until the application is in front: Android opens no page and shows no prompt of its own before. */
export const inFront = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState === 'active') return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });
