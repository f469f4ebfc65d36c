import { customer } from './Customer';
import { mobileLine } from './lines';
import { plans } from './plans';

export const thomas = () =>
  customer({
    scope: 'thomas',
    special: 'asked to choose a personal login',
    idPersonne: '810100',
    person: { civilite: 'M', prenom: 'Thomas', nom: 'Renard', dateNaissance: '1969-07-21' },
    held: [mobileLine({ id: '81010001', number: '06 39 98 10 01', plan: plans.mobile20, age: 36 })],
    hasPersonalLogin: false,
  });
