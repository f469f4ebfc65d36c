/*
 * Builds a customer who holds one line and uses another that belongs to somebody else. `failing`
 * names the two operations that can't be read for him.
 */
import { ordinaryBilling } from './billing';
import { customer } from './Customer';
import { mobileLine } from './lines';
import { plans } from './plans';

/**
 * Whoever holds the line under `used`; it goes into that line's contract beside the profile '2'.
 */
const titulaire = { prenom: 'Anne', nom: 'Lemaire', representantLegal: null };

/**
 * `slice(1)` counts on his single held line coming first; with a second one, it would have to skip
 * both.
 */
export const paul = () =>
  customer({
    scope: 'paul',
    special: 'own contracts can’t be read, the line that he uses can',
    idPersonne: '810080',
    person: { civilite: 'M', prenom: 'Paul', nom: 'Lemaire', dateNaissance: '1978-08-19' },
    held: [mobileLine({ id: '81008001', number: '06 39 98 08 01', plan: plans.mobile150, age: 40 })],
    used: [
      mobileLine({
        id: '81008002',
        number: '06 39 98 08 02',
        plan: plans.mobile20,
        age: 12,
        contract: { titulaire, utilisateur: { profilDroits: '2' } },
      }),
    ],
    // His own line is not on the bills of the line that he uses.
    bill: (lines) => ordinaryBilling('810080', lines.slice(1)),
    failing: ['consulterContratsSignesPersonne', 'consulterPersonne.contratsSignes'],
  });
