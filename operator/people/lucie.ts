import { addresses } from './addresses';
import { ordinaryBilling } from './billing';
import { customer } from './Customer';
import { boxLine } from './lines';
import { noticeOfUnpaidBox } from './notices';
import { plans } from './plans';

export const lucie = () =>
  customer({
    scope: 'lucie',
    special: 'her landline is changing holder, and her bank refused to pay the last bill',
    idPersonne: '810110',
    person: {
      civilite: 'MME',
      prenom: 'Lucie',
      nom: 'Moreau',
      dateNaissance: '1982-02-28',
      changementProprietaireFixeEncours: true,
    },
    held: [
      boxLine({
        id: '81011001',
        number: '01 99 00 11 01',
        plan: plans.fibre,
        age: 1,
        address: addresses.rennes,
        contract: { idPfs: 'PFS81011001' },
      }),
    ],
    bill: (lines) =>
      ordinaryBilling('810110', lines, { exceptions: { 0: { statutClient: 'IMPAYE', isRejected: true } } }),
    notices: [noticeOfUnpaidBox('81011001', '+33199001101')],
  });
