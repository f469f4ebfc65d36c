/*
 * Draws a tile that can be ticked, and the group that holds such tiles. The tick state from
 * useTick feeds both the mark and the tile, so the two cannot disagree.
 */
import { useTick, type TickProps } from '../helpers/useTick';
import { CheckMark } from './CheckMark';
import { Tile, type TileProps } from './Tile';
import { Tiles, type TilesProps } from './Tiles';

export interface CheckboxTileProps extends Omit<TileProps, keyof TickProps>, TickProps {}

export function CheckboxTile({ checked, id, name, onChange, readonly, ...tile }: CheckboxTileProps) {
  const [ticked, press] = useTick({ checked, id, name, onChange, readonly });
  // `idle` colours the border only while the tile is neither disabled nor ticked.
  const mark = <CheckMark checked={ticked} disabled={tile.disabled} idle="NEUTRAL" />;
  return <Tile role="checkbox" checked={ticked} mark={mark} onClick={press} testId={id} {...tile} />;
}

CheckboxTile.displayName = 'CheckboxTile';

/**
 * The props come after the role, so a role from the caller replaces "group".
 */
export function CheckboxTiles(props: TilesProps) {
  return <Tiles role="group" {...props} />;
}

CheckboxTiles.displayName = 'CheckboxTiles';
