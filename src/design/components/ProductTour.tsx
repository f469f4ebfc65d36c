/*
 * Shows a bubble with optional tip, avatar and closing cross, and renders nothing while it is
 * hidden. Visibility lives in `useFollowed`, which starts from `active` and which the cross sets
 * to false. The arrow direction decides the layout: it is looked up as a flex direction, so the
 * tip can stay the first child and still appear on any of the four sides. The arrow alignment then
 * places the tip along that side.
 */
import { Image, StyleSheet, View, type FlexAlignType, type ViewProps, type ViewStyle } from 'react-native';

import { asText } from '../helpers/asText';
import { useFollowed } from '../helpers/useFollowed';
import { IconName } from '../icons/iconNames';
import { getColorStyle } from '../theme';
import { t } from '../wording.fr';
import { imageSource, type ImageSource } from './BackgroundImage';
import { Icon } from './Icon';
import { Tip, type TipDirection } from './Tip';

/**
 * The values of these constants are plain strings, and the props below take their union types from
 * them, so a caller may pass `ArrowAlign.END` or `'end'` alike.
 */
export const ArrowDirection = { UP: 'up', DOWN: 'down', LEFT: 'left', RIGHT: 'right' } as const;
export const ArrowAlign = { START: 'start', CENTER: 'center', END: 'end' } as const;
export const AvatarDirection = { LEFT: 'left', RIGHT: 'right' } as const;

interface ProductTourProps extends ViewProps {
  /** A later change of it shows again what was closed. */
  active?: boolean;
  /** Gives it a cross, which hides it. */
  closeable?: boolean;
  /** Where its tip points, and where that stands along its side. */
  arrowDirection?: TipDirection;
  arrowAlign?: (typeof ArrowAlign)[keyof typeof ArrowAlign];
  avatarSrc?: ImageSource;
  avatarDirection?: (typeof AvatarDirection)[keyof typeof AvatarDirection];
}

/** In which direction the bubble follows its tip. */
const flows = new Map<string | undefined, ViewStyle['flexDirection']>([
  ['up', 'column'],
  ['down', 'column-reverse'],
  ['left', 'row'],
  ['right', 'row-reverse'],
]);

/**
 * `'center'` has no entry here: it falls back to centre where the tip is drawn, as a missing
 * alignment does.
 */
const places = new Map<string | undefined, FlexAlignType>([
  ['start', 'flex-start'],
  ['end', 'flex-end'],
]);

/** One stop of a guided tour: a bubble that points at what it explains. */
export function ProductTour({ children, active = false, closeable, ...props }: ProductTourProps) {
  // Taken out of the props so that these four don't reach the native view with the rest.
  const { arrowDirection, arrowAlign, avatarSrc, avatarDirection, ...rest } = props;
  // This hook has to run before the early return below, because React needs the same hooks on each
  // render.
  const [shown, setShown] = useFollowed(active);
  if (!shown) return null;
  // Undefined without an arrow direction, in which case no tip is drawn either. With `'down'` it
  // is `'column-reverse'`, which puts the tip, first in the markup, below the bubble.
  const flexDirection = flows.get(arrowDirection);
  // In a row the bubble must grow to take the width the tip leaves, and the tip's margin keeps it
  // off the corners vertically instead of horizontally.
  const beside = arrowDirection === 'left' || arrowDirection === 'right';
  return (
    <View style={[styles.tour, { flexDirection }]} {...rest}>
      {arrowDirection && flexDirection ? (
        <Tip
          points={arrowDirection}
          style={[
            beside ? styles.tipBeside : styles.tipAcross,
            { alignSelf: places.get(arrowAlign) ?? 'center' },
          ]}
        />
      ) : null}
      <View style={[styles.bubble, beside && styles.growing]}>
        <View style={[styles.growing, styles.message, avatarDirection === 'right' && styles.reversed]}>
          {!!avatarSrc && <Image source={imageSource(avatarSrc)} aria-hidden style={styles.avatar} />}
          <View style={styles.growing}>{asText(children)}</View>
        </View>
        {!!closeable && (
          <Icon
            name={IconName.TIMES}
            accessibilityLabel={t('common.close')}
            onClick={() => setShown(false)}
          />
        )}
      </View>
    </View>
  );
}

ProductTour.displayName = 'ProductTour';

const styles = StyleSheet.create({
  tour: { width: '100%' },
  // It stays light, as what stands in it is written for a light page.
  bubble: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    padding: 16,
    borderWidth: 2,
    borderRadius: 6,
    borderColor: getColorStyle('TERTIARY'),
    backgroundColor: getColorStyle('WHITE'),
  },
  growing: { flex: 1 },
  message: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  reversed: { flexDirection: 'row-reverse' },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  tipAcross: { marginHorizontal: 16 },
  tipBeside: { marginVertical: 12 },
});
