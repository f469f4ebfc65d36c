import type { Android } from '../android/Android';

interface Alert {
  title?: string;
  message?: string;
  buttonPositive?: string;
  buttonNegative?: string;
  buttonNeutral?: string;
  cancelable?: boolean;
}

type OnAction = (action: string, button?: number) => void;

const buttons = { buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 };
const places = Object.keys(buttons) as (keyof typeof buttons)[];

/** `Alert`. A new dialog takes the place of the one that is open, and shows only while the activity is in front. */
export function dialogs(android: Android) {
  let open: { alert: Alert; onAction: OnAction } | undefined;

  function close(action: string, ...button: number[]) {
    if (open) android.callBack(open.onAction, action, ...button);
    open = undefined;
  }

  android.turboModule('DialogManagerAndroid', () => ({
    getConstants: () => ({ buttonClicked: 'buttonClicked', dismissed: 'dismissed', ...buttons }),
    showAlert(alert: Alert, onError: (message: string) => void, onAction: OnAction) {
      if (!android.hasActivity) return android.callBack(onError, 'An alert needs an activity');
      // One that still waits for the activity is dropped without a word.
      if (android.isInFront) close('dismissed');
      open = { alert, onAction };
    },
  }));

  return {
    shown: () => (android.isInFront ? open?.alert : undefined),
    /** The back key, or a press beside the dialog. */
    cancel() {
      if (open?.alert.cancelable !== false) close('dismissed');
    },
    /** Presses the button with this label, or else the positive one. */
    choose(label?: string) {
      const place = label ? places.find((key) => open?.alert[key] === label) : 'buttonPositive';
      if (!open || !place) throw new Error(`No dialog has a button "${label}"`);
      close('buttonClicked', buttons[place]);
    },
  };
}
