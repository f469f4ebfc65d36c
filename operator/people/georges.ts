/*
 * Describes a customer whose three contracts have all ended, with a billing function of his own
 * that leaves out the line without an end date and adds one old bill.
 */
import { addresses } from './addresses';
import { ordinaryBilling } from './billing';
import { customer } from './Customer';
import { monthsFromNow } from './dates';
import { boxLine, mobileLine } from './lines';
import { plans } from './plans';

/**
 * Takes a positive count: 2 gives a date two months back.
 */
const endedMonthsAgo = (months: number) => ({ statut: 'RESILIE', dateResiliation: monthsFromNow(-months) });

export const georges = () =>
  customer({
    scope: 'georges',
    special: 'former customer: every contract has ended, and the last bill pays something back',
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
        age: 110,
        address: addresses.lille,
        contract: endedMonthsAgo(4),
      }),
      // It ended so long ago that neither its date nor a bill is known.
      mobileLine({
        id: '81006003',
        number: '06 39 98 06 03',
        plan: plans.dataKey,
        age: 130,
        phone: null,
        contract: { statut: 'RESILIE', dateResiliation: null },
      }),
    ],
    // The null `dateResiliation` drops the third line, so two are billed. `slice(1)` then leaves
    // the box alone, whose first bill serves as a model.
    bill(held) {
      const lines = held.filter(({ contract }) => contract.dateResiliation);
      const billing = ordinaryBilling('810060', lines, {
        exceptions: { 2: { statutClient: 'SANS_PAIEMENT', refund: 23.49 } },
      });
      // Nobody knows any more what was to be paid of it.
      const box = ordinaryBilling('810060', lines.slice(1)).accounts[0]!.bills[0]!;
      // The new id and dates must follow the spread, or the model's would replace them.
      billing.accounts[0]!.bills.push({
        ...box,
        idFacture: '810060201811',
        dateFacturation: '2018-11-20T00:00:00+01:00',
        dateLimitePaieFacture: '2018-12-05T00:00:00+01:00',
      });
      // The array was extended in place, so this includes the added bill.
      return billing;
    },
  });
