import type { Android } from '../android/Android';

const elements = `SvgViewAndroid Group Path Rect Circle Ellipse Line Text TSpan Image Use Defs ClipPath Mask
  LinearGradient RadialGradient TextPath Symbol Pattern ForeignObject Marker Filter FeBlend FeColorMatrix FeComposite
  FeFlood FeGaussianBlur FeMerge FeOffset`.split(/\s+/);

/** react-native-svg. Nothing is painted. */
export function svg(android: Android) {
  android.turboModule('RNSVGRenderableModule', () => ({}));
  android.turboModule('RNSVGSvgViewModule', () => ({}));
  for (const element of elements) android.view(`RNSVG${element}`);
}
