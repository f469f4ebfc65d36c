import { StyleSheet, type ViewProps } from 'react-native';

import { Sticker as Shared } from '../../components/Sticker';
import { getColorStyle, type ColorToken } from '../../theme';
import type { AlertState } from './alerts';
import type { VariantState } from './variants';

export { VariantState as StickerVariant } from './variants';

interface StickerProps extends ViewProps {
  /** Its colour, unless both are set: then neither counts. */
  variant?: VariantState;
  alert?: AlertState;
  small?: boolean;
  /** A band as wide as its parent. */
  stretched?: boolean;
  /** It sits on the upper edge of what follows. */
  hat?: boolean;
  /** Only its upper right corner is round. */
  flag?: boolean;
  /** Both are white; the second has a border. */
  inverted?: boolean;
  outlined?: boolean;
  /** A white sticker is written and framed in its colour. */
  tinted?: boolean;
}

export function Sticker({ children, variant, alert, tinted, ...props }: StickerProps) {
  const { small, stretched, hat, flag, inverted, outlined, style, ...rest } = props;
  const band = stretched && !small;
  const undecided = !tinted && variant && alert;
  const color: ColorToken = undecided ? 'TERTIARY' : (variant ?? alert ?? 'TERTIARY');
  const white = (inverted || outlined) && !band;
  const front = !white ? 'WHITE' : tinted ? color : 'TERTIARY';
  return (
    <Shared
      label={children}
      variant={white ? 'WHITE' : color}
      front={front}
      small={small}
      style={[
        flag && styles.flag,
        hat && [styles.hat, !small && styles.largeHat],
        outlined && { borderWidth: 2, borderColor: getColorStyle(front) },
        band && styles.band,
        style,
      ]}
      {...rest}
    />
  );
}

Sticker.displayName = 'Sticker';

const styles = StyleSheet.create({
  flag: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  hat: { alignSelf: 'auto', top: 4, marginTop: -35, borderTopLeftRadius: 8 },
  largeHat: { borderTopRightRadius: 8, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  band: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    height: 35,
    padding: 0,
    paddingVertical: 0,
    paddingHorizontal: 0,
    borderWidth: 0,
    borderRadius: 0,
  },
});
