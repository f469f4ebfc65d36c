import { withFeatures } from '../features/withFeatures';
import type { Operator } from '../operator';

import { claire } from './claire';
import type { Customer } from './Customer';
import { elodie } from './elodie';
import { georges } from './georges';
import { hugo } from './hugo';
import { ines } from './ines';
import { jeanne } from './jeanne';
import { lucie } from './lucie';
import { malik } from './malik';
import { nadia } from './nadia';
import { paul } from './paul';
import { sofia } from './sofia';
import { thomas } from './thomas';
import { yanis } from './yanis';

/** Everybody whom the operator knows, as on the first day. */
const everybody = (operator: Operator): Customer[] =>
  withFeatures(
    [
      claire(),
      hugo(),
      sofia(),
      malik(),
      ines(),
      georges(),
      nadia(),
      paul(),
      elodie(),
      thomas(),
      lucie(),
      yanis(),
      jeanne(),
    ],
    operator,
  );

/** Everybody, with what they changed since. */
export const customersOf = (operator: Operator): Customer[] => operator.remember(everybody);

/** By the name with which they sign in, such as "claire". */
export const customerNamed = (operator: Operator, name: string): Customer =>
  customersOf(operator).find(({ scope }) => scope === name)!;

export const nameOf = ({ person }: Customer): string =>
  person.raisonSociale ?? `${person.prenom} ${person.nom}`;
