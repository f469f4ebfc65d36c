import type { Android } from '../android/Android';
import type { View } from '../android/Views';

/** expo-camera. No picture is taken: a walk holds a bar code in front of it. */
export function camera(android: Android) {
  let preview: View | undefined;

  android.expoModule('ExpoCamera', () => ({
    isModernBarcodeScannerAvailable: true,
    toggleRecordingAsyncAvailable: true,
  }));
  android.view('ViewManagerAdapter_ExpoCamera', {
    declares: {
      props: ['facing', 'mute', 'barcodeScannerEnabled', 'barcodeScannerSettings'],
      events: ['onBarcodeScanned', 'onMountError'],
    },
    onCommit(view) {
      if (!android.grantedPermissions.has('android.permission.CAMERA'))
        android.fault('The camera is not allowed');
      preview = view;
    },
  });

  return {
    /** Of several codes in view, the library tells the first alone. */
    show(...[data]: string[]) {
      const type = 'code128';
      const { barcodeTypes = [] } = (preview?.props.barcodeScannerSettings ?? {}) as {
        barcodeTypes?: string[];
      };
      if (preview?.props.barcodeScannerEnabled && barcodeTypes.includes(type)) {
        android.views.send(preview, 'topBarcodeScanned', { type, data });
      }
    },
  };
}
