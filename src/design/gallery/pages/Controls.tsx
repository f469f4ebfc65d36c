/*
 * Shows radios, checkboxes, tiles and switches. Where a choice has to move, a small component
 * holds it in state and passes checked down, while the disabled and checkbox specimens use fixed
 * values. Radio groups store the one chosen value and let each option compare itself with it, so
 * two options can never be checked together.
 */
import { useState } from 'react';

import {
  Checkbox,
  CheckboxTile,
  CheckboxTiles,
  IconName,
  Radio,
  RadioList,
  RadioTile,
  RadioTiles,
  Rows,
  Switch,
  Text,
} from '../../app';
import type { Specimen } from '../Chapter';

/**
 * Used twice, with and without horizontalMobile; each use has its own state, so choosing a
 * language in one leaves the other alone.
 */
function Languages({ horizontalMobile }: { horizontalMobile?: boolean }) {
  // Must equal one of the labels below, or no radio would start checked.
  const [chosen, choose] = useState('Français');
  return (
    <RadioList horizontalMobile={horizontalMobile} aria-label="Langue">
      {['Français', 'Anglais'].map((language) => (
        <Radio
          key={language}
          label={language}
          checked={language === chosen}
          onChange={() => choose(language)}
        />
      ))}
    </RadioList>
  );
}

/**
 * Two tiles written out by hand rather than mapped, because only the second has a description.
 */
function Installations() {
  const [chosen, choose] = useState('esim');
  // Spread into both tiles, so they share one group name and one handler. The handler needs no
  // knowledge of which tile called it: the change carries that tile's value, and 'sim' in
  // radioValue unchecks the eSIM tile and checks the other.
  const common = {
    name: 'installation',
    onChange: (change: { radioValue: string }) => choose(change.radioValue),
  };
  return (
    <RadioTiles align="ALIGNED_CENTER" aria-label="Carte">
      <RadioTile {...common} value="esim" checked={chosen === 'esim'} icon={IconName.ESIM} label="eSIM" />
      <RadioTile
        {...common}
        value="sim"
        checked={chosen === 'sim'}
        icon={IconName.SIM_CARD}
        label="Carte SIM"
        description="Chez vous sous trois jours"
      />
    </RadioTiles>
  );
}

function Lines() {
  const [chosen, choose] = useState('1');
  return (
    <RadioTiles aria-label="Ligne">
      {['1', '2', '3'].map((line) => (
        <RadioTile
          key={line}
          horizontal
          icon={IconName.MOBILE}
          label={`06 12 34 56 7${line}`}
          description={line === '2' ? <Text typo="has-text-info">Sans engagement</Text> : 'Forfait 100 Go'}
          disabled={line === '3'}
          value={line}
          checked={line === chosen}
          onChange={(change) => choose(change.radioValue)}
        />
      ))}
    </RadioTiles>
  );
}

/**
 * Takes the new state from the change itself instead of inverting the current one, so the display
 * follows what the switch reports.
 */
function Notifications() {
  const [on, setOn] = useState(true);
  return (
    <Switch
      accessibilityLabel="Notifications"
      checked={on}
      onChange={(change) => setOn(change.switchState)}
    />
  );
}

/**
 * The disabled radios and switches come both unchecked and checked, since the two look different
 * and neither can be reached by pressing.
 */
export const controls: Specimen[] = [
  ['Radio, RadioList', <Languages />],
  ['horizontalMobile', <Languages horizontalMobile />],
  [
    'disabled',
    <RadioList>
      <Radio label="Indisponible" disabled />
      <Radio label="Indisponible, choisi" disabled checked />
    </RadioList>,
  ],
  ['RadioTile', <Installations />],
  ['horizontal, disabled', <Lines />],
  [
    'Checkbox',
    <Rows gap={24}>
      <Checkbox label="J’accepte les conditions générales de vente, que j’ai lues jusqu’au bout" />
      <Checkbox label="Cochée" checked />
      <Checkbox label="disabled" disabled />
      <Checkbox label="disabled, cochée" disabled checked />
    </Rows>,
  ],
  [
    'CheckboxTile',
    <CheckboxTiles>
      <CheckboxTile label="Télévision" icon={IconName.TV} />
      <CheckboxTile label="Téléphone" icon={IconName.PHONE} description="Inclus" checked />
      <CheckboxTile horizontal label="06 12 34 56 78" description="Donne 5 Go" checked />
      <CheckboxTile horizontal label="06 12 34 56 79" description="N’a rien à donner" disabled />
    </CheckboxTiles>,
  ],
  ['Switch', <Notifications />],
  ['Switch disabled', <Switch accessibilityLabel="Notifications" disabled />],
  ['Switch disabled, checked', <Switch accessibilityLabel="Notifications" disabled checked />],
];
