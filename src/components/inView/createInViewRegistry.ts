import memoize from 'lodash/memoize';
import { observable, runInAction } from 'mobx';
import type { RefCallback } from 'react';
import { Dimensions } from 'react-native';
import type { View } from 'react-native';

export interface InViewRegistry {
  /** The reference for the view that is to be followed under this key. */
  getRef(key: string): RefCallback<View>;
  /** Measures every followed view. Screens call it when they scroll and when they are laid out. */
  checkAllInView(): void;
  /** Whether the customer can see the view. An observing component draws again when that changes. */
  isInView(key: string): boolean;
}

/** Whether half of a stretch shows, or of the room that there is for it. */
function isShown(start: number, length: number, room: number): boolean {
  const shown = Math.min(start + length, room) - Math.max(start, 0);
  return length > 0 && shown >= Math.min(length, room) / 2;
}

export function createInViewRegistry(): InViewRegistry {
  const views = new Map<string, View>();
  const shown = observable(new Set<string>());

  const note = (key: string, isInView: boolean) =>
    runInAction(() => (isInView ? shown.add(key) : shown.delete(key)));

  function follow(key: string, view: View) {
    views.set(key, view);
    return () => {
      if (views.get(key) !== view) return;
      views.delete(key);
      note(key, false);
    };
  }

  return {
    getRef: memoize(
      (key: string): RefCallback<View> =>
        (view) =>
          view ? follow(key, view) : undefined,
    ),
    checkAllInView() {
      const room = Dimensions.get('window');
      for (const [key, view] of views) {
        view.measureInWindow((x, y, width, height) => {
          // The answer may come after the view has gone.
          if (views.get(key) === view) {
            note(key, isShown(y, height, room.height) && isShown(x, width, room.width));
          }
        });
      }
    },
    isInView: (key) => shown.has(key),
  };
}
