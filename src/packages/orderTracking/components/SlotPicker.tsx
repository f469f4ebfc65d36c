import groupBy from 'lodash/groupBy';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Chips, ChipsList, SpacerSize } from '@/design/editions/orderTracking';

import { compareDate, formatDate } from '../formats';
import type { Slot } from '../types';
import { Choices } from './Choices';
import { dayOf, hoursOf } from './installation';

interface SlotPickerProps {
  slots: Slot[];
  chosen: Slot | undefined;
  /** It is being booked. */
  readonly: boolean;
  onChoose: (id: string | undefined) => void;
}

/** A day, then one of its slots. */
export function SlotPicker({ slots, chosen, readonly, onChoose }: SlotPickerProps) {
  const sorted = [...slots].sort((a, b) => compareDate(a.debutCreneau, b.debutCreneau));
  const days = groupBy(sorted, ({ debutCreneau }) => formatDate(debutCreneau, 'EEE d MMM'));
  const [wanted, setWanted] = useState('');
  const day = days[wanted] ? wanted : (Object.keys(days)[0] ?? '');
  const ofDay = days[day] ?? [];

  function turnTo(next: string): void {
    if (readonly) return;
    setWanted(next);
    // A slot that is out of sight must not be the one that is booked.
    if (next !== day) onChoose(undefined);
  }

  return (
    <>
      <ChipsList style={styles.days} contentContainerStyle={styles.ends}>
        {Object.keys(days).map((name) => (
          <Chips key={name} active={name === day} onClick={() => turnTo(name)}>
            {name}
          </Chips>
        ))}
      </ChipsList>
      <Choices
        label={dayOf(ofDay[0]?.debutCreneau)}
        options={ofDay.map((slot) => ({
          value: slot.idCreneau ?? '',
          label: hoursOf(slot.debutCreneau, slot.finCreneau),
        }))}
        chosen={chosen?.idCreneau}
        readonly={readonly}
        onChoose={onChoose}
      />
    </>
  );
}

const chipMargin = 6;

const styles = StyleSheet.create({
  // The days scroll from edge to edge of their card.
  days: { marginHorizontal: -SpacerSize.MEDIUM },
  ends: { paddingHorizontal: SpacerSize.MEDIUM - chipMargin },
});
