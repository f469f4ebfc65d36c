/*
 * Builds the captioned examples for form choices: checkboxes, radios, option tiles, switches,
 * selects and a range. Most are static, with their checked state fixed by props. Three small
 * components hold state for the examples that respond to the user, each storing what its callback
 * reports and passing it back down as checked. They receive the edition as a prop because hooks
 * need a component to run in.
 */
import xor from 'lodash/xor';
import { useState } from 'react';

import type { Classic } from '../../editions/all';
import type { Specimen } from '../Chapter';

const column = { gap: 24 };
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } as const;
/**
 * Extends column, so the dark panel keeps the 24 gap between its children.
 */
const dark = { ...column, backgroundColor: '#25465f', padding: 16 };

/**
 * Single choice: one value is stored and each radio compares itself with it, so picking one clears
 * the other.
 */
function Deliveries({ edition: { Radio, RadioList } }: { edition: Classic }) {
  // false is allowed alongside strings so that radioValue can be stored as it comes. It equals
  // neither label, so storing it would leave both radios unchecked.
  const [chosen, choose] = useState<string | false>('En point relais');
  return (
    <RadioList aria-label="Livraison">
      {['En point relais', 'À domicile'].map((value) => (
        <Radio
          key={value}
          value={value}
          label={value}
          checked={value === chosen}
          onChange={({ radioValue }) => choose(radioValue)}
        />
      ))}
    </RadioList>
  );
}

/**
 * Multiple choice: each item receives the whole array of chosen values as checked, not a boolean
 * of its own.
 */
function Reasons({ edition: { Options, OptionsItem } }: { edition: Classic }) {
  // xor toggles a value. Starting from ['Ponctualité'], clicking that item gives [], while
  // clicking the other gives both. It returns a new array instead of changing the old one, which
  // React needs in order to notice the update.
  const [chosen, choose] = useState(['Ponctualité']);
  return (
    <Options>
      {['Ponctualité', 'Qualité des explications'].map((value) => (
        <OptionsItem
          key={value}
          variant="multiline"
          iconName="tsr-stopwatch"
          value={value}
          label={value}
          checked={chosen}
          onChange={() => choose(xor(chosen, [value]))}
        />
      ))}
    </Options>
  );
}

/**
 * Stores the state reported by the switch instead of negating its own copy.
 */
function Reminder({ edition: { Switch } }: { edition: Classic }) {
  const [on, setOn] = useState(true);
  return (
    <Switch accessibilityLabel="Rappel" checked={on} onChange={({ switchState }) => setOn(switchState)} />
  );
}

export const choices = (edition: Classic): Specimen[] => {
  const { Checkbox, Options, OptionsItem, Radio, Range, Select, SelectOption, Switch, View } = edition;
  // Shared by the tile examples and spread last, so its label and value win over a prop of the
  // same name written earlier on the element. The bare tile attribute on some elements is a
  // separate flag, unrelated to this constant.
  const tile = { iconTile: 'tsr-truck', label: 'Domicile', description: 'Sous 3 jours', value: 'home' };
  // The same elements are reused in both selects. They need keys because they are passed as an
  // array.
  const options = [
    <SelectOption key="a" value="a" label="Écran cassé" />,
    <SelectOption key="b" value="b" label="Batterie" />,
  ];
  // In the OptionsItem entry, checked holds a chosen value: 'a' equals the value of the first item
  // alone, and the last item shows the array form with ['d']. In the switch entry the style array
  // puts column after row, so the gap is 24 and not 8.
  return [
    [
      'Checkbox',
      <View style={column}>
        <Checkbox checked label="J’accepte les conditions" />
        <Checkbox label="Recevoir les offres" />
        <Checkbox disabled label="Indisponible" />
      </View>,
    ],
    ['Checkbox spaced, reversed', <Checkbox spaced reversed label="À l’autre bout" />],
    ['Radio', <Deliveries edition={edition} />],
    [
      'inverted',
      <View style={dark}>
        <Checkbox inverted checked label="Case" />
        <Radio inverted checked value="a" label="Bouton radio" />
        <Radio inverted horizontalTile {...tile} />
      </View>,
    ],
    [
      'tile',
      <View style={row}>
        <Checkbox tile checked {...tile} />
        <Checkbox tile disabled checked {...tile} />
        <Radio tile checked {...tile} />
        <Radio tile {...tile} />
      </View>,
    ],
    [
      'horizontalTile, narrow',
      <View style={{ gap: 8 }}>
        <Checkbox horizontalTile checked {...tile} />
        <Radio horizontalTile disabled {...tile} />
        <Radio horizontalTile narrow value="a">
          Contenu libre
        </Radio>
      </View>,
    ],
    [
      'OptionsItem',
      <Options>
        <OptionsItem value="a" checked="a" label="Matin" />
        <OptionsItem value="b" checked="a" label="Soir" variant="icon" iconName="tsr-stopwatch" />
        <OptionsItem disabled value="c" checked="a" label="Nuit" />
        <OptionsItem value="d" checked={['d']} label="Week-end" description="Sur demande" />
      </Options>,
    ],
    ['OptionsItem multiline', <Reasons edition={edition} />],
    [
      'Switch alert, disabled',
      <View style={[row, column]}>
        <Reminder edition={edition} />
        <Switch accessibilityLabel="Éteint" />
        <Switch accessibilityLabel="Réussi" checked alert="SUCCESS" />
        <Switch accessibilityLabel="Bloqué" checked disabled />
      </View>,
    ],
    [
      'Select',
      <Select label="Motif" placeholder="Choisissez un motif">
        {options}
      </Select>,
    ],
    [
      'Select disabled',
      <Select disabled label="Motif" selected="b">
        {options}
      </Select>,
    ],
    ['Range', <Range label="Budget" min={10} max={50} labelValueCursorMin="€" labelValueCursorMax="€" />],
  ];
};
