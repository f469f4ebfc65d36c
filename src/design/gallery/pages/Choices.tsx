/*
 * Shows chips, segmented controls and tabs that respond to presses. Each small component keeps its
 * own selection in React state and hands it back to the control, or prints it, so specimens do not
 * affect one another. The same seven months serve wherever a list too wide for the screen is
 * wanted.
 */
import { useState } from 'react';

import { Chips, ChipsList, SegmentControl, SegmentControlItem, Tab, TabList, Tabs, Text } from '../../app';
import type { Specimen } from '../Chapter';

/**
 * The names double as React keys and as the selected values, so they must stay distinct.
 */
const months = ['Janvier', 'Février', 'Mars', 'Avril', 'Mai', 'Juin', 'Juillet'];

/**
 * Single choice: a press replaces the chosen month, and pressing the chosen one again leaves it
 * chosen.
 */
function OneChips() {
  const [chosen, setChosen] = useState('Janvier');
  return (
    <ChipsList>
      {months.map((month) => (
        <Chips key={month} active={month === chosen} onClick={() => setChosen(month)}>
          {month}
        </Chips>
      ))}
    </ChipsList>
  );
}

function SeveralChips() {
  const [chosen, setChosen] = useState(['Janvier', 'Mars']);
  // Builds a new array each time, since React skips the update when it is given the same one. From
  // Janvier and Mars, pressing Mars leaves Janvier, while pressing Avril gives Janvier, Mars,
  // Avril: additions go to the end, not in calendar order.
  const toggle = (month: string) =>
    setChosen(chosen.includes(month) ? chosen.filter((other) => other !== month) : [...chosen, month]);
  return (
    <ChipsList multiple>
      {months.map((month) => (
        <Chips key={month} active={chosen.includes(month)} onClick={() => toggle(month)}>
          {month}
        </Chips>
      ))}
    </ChipsList>
  );
}

/**
 * The control is not told which segment is selected; the text below it repeats the name from the
 * last press, which makes the handler's effect visible.
 */
function Segments({ names }: { names: string[] }) {
  // Starts on the first name, so an empty list would show no text.
  const [shown, setShown] = useState(names[0]);
  return (
    <>
      <SegmentControl>
        {names.map((name) => (
          <SegmentControlItem key={name} onClick={() => setShown(name)}>
            {name}
          </SegmentControlItem>
        ))}
      </SegmentControl>
      <Text typo="has-text-centered">{shown}</Text>
    </>
  );
}

/**
 * Tabs are selected by position and not by name: pressing Options in Offre, Options sets the index
 * to 1.
 */
function Pages({ names }: { names: string[] }) {
  const [index, setIndex] = useState(0);
  return (
    <Tabs activeIndex={index} align="ALIGNED_CENTER">
      <TabList>
        {names.map((name, place) => (
          <Tab key={name} label={name} onClick={() => setIndex(place)} />
        ))}
      </TabList>
    </Tabs>
  );
}

export const choices: Specimen[] = [
  ['ChipsList', <OneChips />],
  ['ChipsList multiple', <SeveralChips />],
  [
    'Chips disabled, sans état',
    <ChipsList>
      <Chips disabled>Indisponible</Chips>
      <Chips onClick={() => undefined}>Parler à un conseiller</Chips>
    </ChipsList>,
  ],
  ['SegmentControl', <Segments names={['Internet mobile', 'Appels']} />],
  ['SegmentControl, sept segments', <Segments names={months} />],
  ['Tabs', <Pages names={['Offre', 'Options']} />],
  ['Tabs, plus larges que l’écran', <Pages names={months} />],
];
