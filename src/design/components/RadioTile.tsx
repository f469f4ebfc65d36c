/*
 * Provides a radio button in the form of a tile, and the group that holds such tiles. `RadioTile`
 * gets its press handler from `useChoice` and draws its mark from the same checked and disabled
 * props that the tile receives.
 */
import { useChoice, type ChoiceProps } from '../helpers/useChoice';
import { RadioMark } from './RadioMark';
import { Tile, type TileProps } from './Tile';
import { Tiles, type TilesProps } from './Tiles';

interface RadioTileProps extends Omit<TileProps, keyof ChoiceProps>, ChoiceProps {}

export function RadioTile({ id, name, value, onChange, readonly, ...tile }: RadioTileProps) {
  const choose = useChoice({ id, name, value, onChange, readonly });
  const mark = <RadioMark checked={tile.checked} disabled={tile.disabled} idle="NEUTRAL" />;
  return <Tile role="radio" mark={mark} onClick={choose} testId={id} {...tile} />;
}

RadioTile.displayName = 'RadioTile';

/**
 * The role comes before the spread, so a caller's own role would replace it.
 */
export function RadioTiles(props: TilesProps) {
  return <Tiles role="radiogroup" {...props} />;
}

RadioTiles.displayName = 'RadioTiles';
