import type { Android } from '../android/Android';
import type { View } from '../android/Views';

/** expo-camera. No picture is taken: a walk holds a bar code in front of it. */
export function camera(android: Android) {
  let preview: View | undefined;
  let isTaken = false;
  const open = () => !isTaken && preview && android.views.send(preview, 'topCameraReady');

  android.expoModule('ExpoCamera', () => ({
    isModernBarcodeScannerAvailable: true,
    toggleRecordingAsyncAvailable: true,
  }));
  android.view('ViewManagerAdapter_ExpoCamera', {
    declares: {
      props: ['facing', 'mute', 'barcodeScannerEnabled', 'barcodeScannerSettings'],
      events: ['onBarcodeScanned', 'onCameraReady', 'onMountError'],
    },
    onCommit(view) {
      if (!android.grantedPermissions.has('android.permission.CAMERA'))
        android.fault('The camera is not allowed');
      if (view.tag !== preview?.tag) android.clock.after(300, open);
      preview = view;
    },
  });

  return {
    /** Another application holds the camera. Without a word, it opens once that one lets go of it. */
    take(byOther: boolean) {
      isTaken = byOther;
      open();
    },
    /** Of several codes in view, the library tells the first alone. */
    show(...[data]: string[]) {
      const type = 'code128';
      const { barcodeTypes = [] } = (preview?.props.barcodeScannerSettings ?? {}) as {
        barcodeTypes?: string[];
      };
      if (!isTaken && preview?.props.barcodeScannerEnabled && barcodeTypes.includes(type)) {
        android.views.send(preview, 'topBarcodeScanned', { type, data });
      }
    },
  };
}
