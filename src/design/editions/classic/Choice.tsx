import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { MarkedLabel } from '../../components/MarkedLabel';
import { Tile, type TileLook } from '../../components/Tile';
import { textOf } from '../../helpers/content';
import { fill } from '../../helpers/fill';
import { fonts, getColorStyle } from '../../theme';

/** What check boxes and radios of this line share. */
export interface ChoiceProps<Change> {
  /** It and `name` are given back in every report; an absent one is made up. */
  id?: string;
  name?: string;
  /** A later change of it replaces what presses have set. */
  checked?: boolean;
  /** A text; outside of tiles, any content. */
  label?: ReactNode;
  accessibilityLabel?: string;
  disabled?: boolean;
  /** Looks as usual, and ignores presses. */
  readonly?: boolean;
  /** It stands on a dark background. */
  inverted?: boolean;
  spaced?: boolean;
  reversed?: boolean;
  /** Draws it in a frame; the horizontal one is as wide as its parent, and wins. */
  tile?: boolean;
  horizontalTile?: boolean;
  /** Both stand in tiles only. */
  description?: ReactNode;
  iconTile?: string;
  /** The later look: finer lines, and a label that shows the choice too. */
  fine?: boolean;
  /** Both hear of each press, in this order. */
  onClick?: (change: Change) => void;
  onChange?: (change: Change) => void;
}

interface FormProps extends ChoiceProps<never> {
  role: 'checkbox' | 'radio';
  mark: ReactNode;
  press: () => void;
  narrow?: boolean;
  children?: ReactNode;
}

/** A choice in the form that its properties ask for. */
export function Choice(props: FormProps) {
  const { role, mark, press, id, checked, disabled, label, accessibilityLabel, horizontalTile } = props;
  const control = { role, mark, checked, disabled, accessibilityLabel, testId: id, onClick: press };
  if (!props.tile && !horizontalTile) {
    const { spaced, reversed } = props;
    return <MarkedLabel {...control} {...{ label, spaced, reversed }} labelStyle={labelStyleOf(props)} />;
  }
  return (
    <Tile
      {...control}
      horizontal={horizontalTile}
      label={textOf(label)}
      description={props.description}
      icon={props.iconTile}
      look={tileLookOf(props)}
    >
      {horizontalTile && props.children}
    </Tile>
  );
}

/** The edge of a box or a ring. */
export const markEdge = ({ inverted, fine }: ChoiceProps<never>) => ({
  borderWidth: fine ? 0.6 : 1,
  borderColor: getColorStyle(inverted ? 'WHITE' : fine ? 'TERTIARY' : 'GREY'),
});

function labelStyleOf({ inverted, fine, checked, disabled }: FormProps) {
  const color = inverted ? styles.white : fine && checked && styles.chosen;
  return [fine && styles.strong, !disabled && color];
}

function tileLookOf(props: FormProps): TileLook {
  const { role, fine, checked, disabled, inverted, horizontalTile, narrow } = props;
  const border = fine && !checked ? 1 : 2;
  const upright = fine ? styles.fineTile : role === 'radio' ? styles.radioTile : styles.tile;
  const small = fine && !(horizontalTile && role === 'radio');
  return {
    frame: [
      horizontalTile ? narrow && styles.narrow : upright,
      fill(disabled ? 'GREY30' : 'transparent'),
      {
        // Border and padding are together always as wide, so that nothing moves when it is checked.
        borderWidth: border,
        padding: (horizontalTile ? 16 : 10) - border,
        borderColor: getColorStyle(disabled ? 'GREY30' : checked ? 'SECONDARY' : 'GREY'),
      },
    ],
    label: [labelStyleOf(props), small && styles.smallLabel],
    description: [inverted && !disabled && styles.white, fine && !horizontalTile && styles.fineDescription],
    iconSize: fine && !horizontalTile ? 'medium' : 'small',
    iconColor: inverted ? 'WHITE' : undefined,
  };
}

const styles = StyleSheet.create({
  white: { color: getColorStyle('WHITE') },
  chosen: { color: getColorStyle('SECONDARY') },
  strong: { fontFamily: fonts.bold },
  smallLabel: { fontSize: 14, lineHeight: 21 },
  fineDescription: { fontFamily: fonts.bold, fontSize: 12, lineHeight: 18 },
  tile: { maxWidth: 140 },
  radioTile: { minWidth: 100, maxWidth: 140 },
  fineTile: { minWidth: 126, maxWidth: 140 },
  narrow: { width: 'auto', maxWidth: '100%', alignSelf: 'flex-start' },
});
