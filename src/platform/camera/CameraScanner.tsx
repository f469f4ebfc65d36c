import { CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';

import type { BarcodeScannerProps } from './types';

export function CameraScanner({ onCode, onError }: BarcodeScannerProps) {
  return (
    <CameraView
      mute
      facing="back"
      style={styles.whole}
      barcodeScannerSettings={{ barcodeTypes: ['code128'] }}
      onBarcodeScanned={({ data }) => onCode(data)}
      onMountError={({ message }) => onError(new Error(message))}
    />
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
