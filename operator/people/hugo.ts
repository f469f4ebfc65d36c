/*
 * Describes a customer with a single mobile line and ordinary bills, two of which are given a
 * status of their own.
 */
import { ordinaryBilling } from './billing';
import { customer } from './Customer';
import { mobileLine } from './lines';
import { plans } from './plans';

export const hugo = () =>
  customer({
    scope: 'hugo',
    special: 'a single mobile line',
    idPersonne: '810020',
    person: { civilite: 'M', prenom: 'Hugo', nom: 'Berthier', dateNaissance: '1999-11-02' },
    // Called with the built lines, so it may stand before `held`. Exception 1 also carries a
    // credit of 10.99 euros.
    bill: (lines) =>
      ordinaryBilling('810020', lines, {
        exceptions: {
          0: { statutClient: 'PRELEVEMENT_EN_COURS' },
          1: { statutClient: 'SANS_PAIEMENT', credit: 10.99 },
        },
      }),
    held: [
      mobileLine({ id: '81002001', number: '06 39 98 02 01', plan: plans.mobile20, age: 7, phone: 'mica' }),
    ],
  });
