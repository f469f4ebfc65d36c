/*
 * Builds a customer with one line of his own and one that belongs to his mother. Only his own is
 * billed, and the unpaid notice is about that line; it needs no third argument, as it is a mobile
 * one.
 */
import { ordinaryBilling } from './billing';
import { customer } from './Customer';
import { mobileLine } from './lines';
import { noticeOfUnpaidLine } from './notices';
import { plans } from './plans';

/**
 * At 13 months, `renewalAt` would make the held line eligible; the null in `contract` replaces
 * that result because it is spread later. Likewise, 'IMPAYE' replaces the empty list of reasons.
 * `slice(0, 1)` keeps the held line, which has to come first.
 */
export const yanis = () =>
  customer({
    scope: 'yanis',
    special:
      'unlimited data in France, and an allowance of its own abroad; no new phone is offered with the line, and ' +
      'his bank refused to pay last month’s bill. He also uses a line of his mother’s, which is not among his own',
    idPersonne: '810120',
    person: { civilite: 'M', prenom: 'Yanis', nom: 'Delorme', dateNaissance: '1994-09-08' },
    held: [
      mobileLine({
        id: '81012001',
        number: '06 39 98 12 01',
        plan: plans.unlimited,
        age: 13,
        contract: { eligibilitesRenouvellement: null },
        record: { planChangeReasons: ['IMPAYE'] },
      }),
    ],
    used: [
      mobileLine({
        id: '81012002',
        number: '06 39 98 12 02',
        plan: plans.mobile20,
        age: 12,
        contract: {
          titulaire: { prenom: 'Samira', nom: 'Delorme', representantLegal: null },
          utilisateur: { profilDroits: '2' },
        },
      }),
    ],
    // His mother pays for hers.
    bill: (lines) =>
      ordinaryBilling('810120', lines.slice(0, 1), {
        exceptions: {
          0: { statutClient: 'PRELEVEMENT_EN_COURS' },
          1: { statutClient: 'IMPAYE', isRejected: true },
        },
      }),
    notices: [noticeOfUnpaidLine('81012001', '+33639981201')],
  });
