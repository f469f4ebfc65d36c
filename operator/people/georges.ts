import { addresses } from './addresses';
import { customer } from './Customer';
import { monthsFromNow } from './dates';
import { boxLine, mobileLine } from './lines';
import { plans } from './plans';

const endedMonthsAgo = (months: number) => ({ statut: 'RESILIE', dateResiliation: monthsFromNow(-months) });

export const georges = () =>
  customer({
    scope: 'georges',
    special: 'former customer: every contract has ended',
    idPersonne: '810060',
    person: { civilite: 'M', prenom: 'Georges', nom: 'Vasseur', dateNaissance: '1956-01-30' },
    held: [
      mobileLine({
        id: '81006001',
        number: '06 39 98 06 01',
        plan: plans.mobile20,
        age: 64,
        contract: endedMonthsAgo(2),
      }),
      boxLine({
        id: '81006002',
        number: '01 99 00 06 02',
        plan: plans.adsl,
        age: 80,
        address: addresses.lille,
        contract: endedMonthsAgo(4),
      }),
    ],
  });
