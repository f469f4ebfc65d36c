/*
 * Gives the shared check box tile a fixed look, with a frame that depends on the disabled and
 * horizontal props.
 */
import { StyleSheet } from 'react-native';

import { CheckboxTile as Shared, type CheckboxTileProps } from '../../components/CheckboxTile';
import { SpacerSize } from '../../helpers/spacing';
import { getColorStyle } from '../../theme';

/** Its box stands first, and its frame is clear. */
export function CheckboxTile(props: CheckboxTileProps) {
  // A disabled tile takes the faded border in place of the transparent background, not on top of
  // it.
  const frame = [props.disabled ? styles.disabled : styles.clear, props.horizontal && styles.horizontal];
  return <Shared look={{ frame, markFirst: true }} {...props} />;
}

CheckboxTile.displayName = 'CheckboxTiles';

const styles = StyleSheet.create({
  clear: { backgroundColor: 'transparent' },
  disabled: { borderColor: getColorStyle('DISABLED_FADE') },
  horizontal: { gap: SpacerSize.THREE },
});
