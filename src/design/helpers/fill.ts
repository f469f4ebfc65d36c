import { StyleSheet, type ViewStyle } from 'react-native';

import { getColorStyle, type ColorToken } from '../theme';

const fills = new Map<ColorToken, ViewStyle>();

/** The background of a colour token, as one registered style for all who ask. */
export function fill(token: ColorToken | undefined): ViewStyle | undefined {
  if (!token) return undefined;
  const known = fills.get(token);
  if (known) return known;
  const { made } = StyleSheet.create({ made: { backgroundColor: getColorStyle(token) } });
  fills.set(token, made);
  return made;
}
