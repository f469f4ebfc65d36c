/** The back camera, looking for bar codes of type Code 128. It needs the permission `camera`, and records no sound. */
export interface BarcodeScannerProps {
  /** A code that stays in view is told again and again. */
  onCode: (value: string) => void;
  /** There is no back camera, or it would not start. */
  onError: (error: Error) => void;
  /** The camera shows nothing yet, mostly because another application holds it; or it does at last. */
  onWait: (isWaiting: boolean) => void;
}
