import clamp from 'lodash/clamp';
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useStores } from '@/core/stores';
import type { KnownContract } from '@/core/utils/contracts';
import { SpacerSize } from '@/design/app';

import { BoxCardLines } from './BoxCardLines';
import { DraggableRow } from './DraggableRow';
import { MoveHandle } from './MoveHandle';
import type { EdgeScroll } from './useEdgeScroll';

interface SortableLinesProps {
  lines: KnownContract[];
  edges: EdgeScroll;
  onChange: (lines: KnownContract[]) => void;
}

interface Drag {
  from: number;
  to: number;
}

const gap = SpacerSize.FOUR;

/** By how many places a row makes way: those between the dragged row and its target move by one. */
function placesShifted(index: number, { from, to }: Drag): number {
  if (index > from && index <= to) return -1;
  return index < from && index >= to ? 1 : 0;
}

/** The lines as cards of one height, which can be put in another order. */
export const SortableLines = observer(function SortableLines({ lines, edges, onChange }: SortableLinesProps) {
  const { getLineNameOrNumber } = useStores().lineSelectoreStore;
  const [top, setTop] = useState(0);
  const [rowHeight, setRowHeight] = useState(0);
  const [drag, setDrag] = useState<Drag>();
  const [position] = useState(() => new Animated.Value(0));
  /** The list's offset when the drag began: what it scrolls since moves the row too. */
  const start = useRef(0);
  const pitch = rowHeight + gap;
  const inList = (index: number) => clamp(index, 0, lines.length - 1);
  const distanceOf = (moved: number) => moved + edges.offset() - start.current;
  const targetOf = (from: number, moved: number) => inList(from + Math.round(distanceOf(moved) / pitch));

  function take(from: number) {
    position.setValue(0);
    start.current = edges.offset();
    setDrag({ from, to: from });
  }

  function follow(from: number, moved: number) {
    const distance = distanceOf(moved);
    const to = targetOf(from, moved);
    position.setValue(distance);
    setDrag((known) => (known?.to === to ? known : { from, to }));
    const rowTop = top + from * pitch + distance;
    edges.keepInView(rowTop, rowTop + rowHeight, moved, () => follow(from, moved));
  }

  function move(line: KnownContract, to: number) {
    const others = lines.filter((other) => other !== line);
    edges.stop();
    setDrag(undefined);
    onChange([...others.slice(0, to), line, ...others.slice(to)]);
  }

  return (
    <View style={styles.list} onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.y)}>
      {lines.map((line, index) => (
        <DraggableRow
          key={line.id}
          // A finger on a card must be able to scroll a long list.
          hasGrip={edges.isLonger}
          position={drag?.from === index ? position : undefined}
          shift={drag ? placesShifted(index, drag) * pitch : 0}
          onTake={() => take(index)}
          onDrag={(moved) => follow(index, moved)}
          onDrop={(moved) => move(line, moved === undefined ? index : targetOf(index, moved))}
          onLayout={({ nativeEvent }) => setRowHeight(nativeEvent.layout.height)}
        >
          {(grip) => (
            <BoxCardLines
              item={line}
              handle={
                <MoveHandle
                  name={getLineNameOrNumber(line) ?? ''}
                  index={index}
                  count={lines.length}
                  grip={grip}
                  onMove={(to) => move(line, inList(to))}
                />
              }
            />
          )}
        </DraggableRow>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({ list: { gap } });
