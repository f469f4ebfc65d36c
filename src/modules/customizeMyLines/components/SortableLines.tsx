import clamp from 'lodash/clamp';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useStores } from '@/core/stores';
import type { KnownContract } from '@/core/utils/contracts';
import { SpacerSize } from '@/design/app';

import { BoxCardLines } from './BoxCardLines';
import { DraggableRow } from './DraggableRow';
import { MoveHandle } from './MoveHandle';

interface SortableLinesProps {
  lines: KnownContract[];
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
export const SortableLines = observer(function SortableLines({ lines, onChange }: SortableLinesProps) {
  const { getLineNameOrNumber } = useStores().lineSelectoreStore;
  const [rowHeight, setRowHeight] = useState(0);
  const [drag, setDrag] = useState<Drag>();
  const pitch = rowHeight + gap;
  const inList = (index: number) => clamp(index, 0, lines.length - 1);
  const targetOf = (from: number, distance: number) => inList(from + Math.round(distance / pitch));

  function follow(from: number, distance: number) {
    const to = targetOf(from, distance);
    if (drag?.from !== from || drag.to !== to) setDrag({ from, to });
  }

  function move(line: KnownContract, to: number) {
    const others = lines.filter((other) => other !== line);
    setDrag(undefined);
    onChange([...others.slice(0, to), line, ...others.slice(to)]);
  }

  return (
    <View style={styles.list}>
      {lines.map((line, index) => (
        <DraggableRow
          key={line.id}
          isDragged={drag?.from === index}
          shift={drag ? placesShifted(index, drag) * pitch : 0}
          onDrag={(distance) => follow(index, distance)}
          onDrop={(distance) => move(line, targetOf(index, distance))}
          onLayout={({ nativeEvent }) => setRowHeight(nativeEvent.layout.height)}
        >
          <BoxCardLines
            item={line}
            handle={
              <MoveHandle
                name={getLineNameOrNumber(line) ?? ''}
                index={index}
                count={lines.length}
                onMove={(to) => move(line, inList(to))}
              />
            }
          />
        </DraggableRow>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({ list: { gap } });
