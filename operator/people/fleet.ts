import { customer } from './Customer';
import { mobileLine } from './lines';
import { plans } from './plans';

/**
 * A company with up to 99 mobile lines, for what depends on their number. The operator knows none until one is
 * added: `customersOf(operator).push(fleet(50))` signs in as "fleet50".
 */
export function fleet(size: number) {
  const idPersonne = `8200${String(size).padStart(2, '0')}`;
  const ends = Array.from({ length: size }, (_, index) => String(index + 1).padStart(2, '0'));
  return customer({
    scope: `fleet${size}`,
    special: `a company with ${size} mobile lines`,
    idPersonne,
    person: { type: 'PROFESSIONNEL', prenom: null, nom: null, raisonSociale: 'Transports Rivière' },
    held: ends.map((end) =>
      mobileLine({ id: idPersonne + end, number: `06 39 98 50 ${end}`, plan: plans.mobile20, age: 6 }),
    ),
  });
}
