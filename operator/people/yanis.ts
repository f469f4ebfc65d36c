import { customer } from './Customer';
import { mobileLine } from './lines';
import { plans } from './plans';

export const yanis = () =>
  customer({
    scope: 'yanis',
    special: 'unlimited data in France, and an allowance of its own abroad',
    idPersonne: '810120',
    person: { civilite: 'M', prenom: 'Yanis', nom: 'Delorme', dateNaissance: '1994-09-08' },
    held: [mobileLine({ id: '81012001', number: '06 39 98 12 01', plan: plans.unlimited, age: 13 })],
  });
