/*
 * Draws a row of stars as a radio group and reports the one that is pressed. It keeps no state:
 * the stars change only once the parent passes a new `rate`.
 */
import { StyleSheet, View } from 'react-native';

import { Icon, IconColor, IconName, IconSize } from '@/design/app';
import { Pressable } from '@/design/components/Pressable';

import { t } from '../../wording.fr';

/**
 * Gives both the stars and the total in their labels, so the two cannot differ.
 */
const positions = [1, 2, 3, 4, 5];

interface RatingProps {
  /** 0 until a star is chosen. */
  rate: number;
  /**
   * Called on each press, even of the star already chosen; the caller has to tell a repeat from a
   * change.
   */
  onFinishRating: (rate: number) => void;
}

/**
 * Stars are filled up to the rate, but only one counts as checked: at a rate of 3, stars 1 to 3
 * are filled and star 3 alone is `aria-checked`. At 0, none is either.
 */
export function Rating({ rate, onFinishRating }: RatingProps) {
  return (
    <View role="radiogroup" aria-label={t('modules.uberization.notation.yourRating')} style={styles.row}>
      {positions.map((position) => (
        <Pressable
          key={position}
          role="radio"
          aria-checked={position === rate}
          aria-label={t('modules.uberization.notation.star', {
            position: String(position),
            count: String(positions.length),
          })}
          dim={1}
          style={styles.star}
          onClick={() => onFinishRating(position)}
        >
          {position <= rate ? (
            <Icon name={IconName.STAR} size={IconSize.LARGE} color={IconColor.WARNING} />
          ) : (
            <Icon name="tsr-star-empty" size={IconSize.LARGE} color={IconColor.MAIN} />
          )}
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  star: { minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
});
