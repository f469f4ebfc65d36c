import { ordinaryBilling } from './billing';
import { customer } from './Customer';
import { monthsFromNow } from './dates';
import { mobileLine } from './lines';
import { plans } from './plans';

export const thomas = () =>
  customer({
    scope: 'thomas',
    special: 'asked to choose a personal login, and pays old bills back in instalments',
    idPersonne: '810100',
    person: { civilite: 'M', prenom: 'Thomas', nom: 'Renard', dateNaissance: '1969-07-21' },
    held: [mobileLine({ id: '81010001', number: '06 39 98 10 01', plan: plans.mobile20, age: 36 })],
    hasPersonalLogin: false,
    bill: (lines) =>
      ordinaryBilling('810100', lines, {
        exceptions: {
          2: { statutClient: 'IMPAYE_AVEC_ECHEANCIER' },
          3: { statutClient: 'IMPAYE_AVEC_ECHEANCIER' },
        },
        instalmentPlan: { dateCreation: monthsFromNow(-1), amounts: [8, 8, 5.98] },
      }),
  });
