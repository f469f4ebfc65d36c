import { customer } from './Customer';
import { mobileLine } from './lines';
import { plans } from './plans';

export const hugo = () =>
  customer({
    scope: 'hugo',
    special: 'a single mobile line',
    idPersonne: '810020',
    person: { civilite: 'M', prenom: 'Hugo', nom: 'Berthier', dateNaissance: '1999-11-02' },
    held: [
      mobileLine({ id: '81002001', number: '06 39 98 02 01', plan: plans.mobile20, age: 7, phone: 'mica' }),
    ],
  });
