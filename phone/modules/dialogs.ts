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

/** `Alert`. A new dialog takes the place of the one that is open. */
export function dialogs(android: Android) {
  let open: { alert: Alert; onAction: OnAction } | undefined;

  function close(action: string, button?: number) {
    if (open) android.callBack(open.onAction, action, button);
    open = undefined;
  }

  android.turboModule('DialogManagerAndroid', () => ({
    getConstants: () => ({ buttonClicked: 'buttonClicked', dismissed: 'dismissed', ...buttons }),
    showAlert(alert: Alert, _onError: unknown, onAction: OnAction) {
      close('dismissed');
      open = { alert, onAction };
    },
  }));

  return {
    shown: () => open?.alert,
    /** Presses the button with this label, or else the positive one. */
    choose(label?: string) {
      const place = label ? places.find((key) => open?.alert[key] === label) : 'buttonPositive';
      if (!open || !place) throw new Error(`No dialog has a button "${label}"`);
      close('buttonClicked', buttons[place]);
    },
  };
}
