import { CameraView } from 'expo-camera';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

import type { BarcodeScannerProps } from './types';

/** In milliseconds. */
const openingTime = 3000;

export function CameraScanner({ onCode, onError, onWait }: BarcodeScannerProps) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    timer.current = setTimeout(() => onWait(true), openingTime);
    return () => clearTimeout(timer.current);
  }, [onWait]);

  function noteOpen() {
    clearTimeout(timer.current);
    onWait(false);
  }

  return (
    <CameraView
      mute
      facing="back"
      style={styles.whole}
      barcodeScannerSettings={{ barcodeTypes: ['code128'] }}
      onBarcodeScanned={({ data }) => onCode(data)}
      onCameraReady={noteOpen}
      onMountError={({ message }) => onError(new Error(message))}
    />
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
