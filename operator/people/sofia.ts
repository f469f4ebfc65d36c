/*
 * Builds a customer that is a company with one 5G box line. Its billing comes from
 * `ordinaryBilling` with two exceptions, and its notice refers to the same contract.
 */
import { addresses } from './addresses';
import { ordinaryBilling } from './billing';
import { customer } from './Customer';
import { boxLine } from './lines';
import { box, noticeOfUnpaidLine } from './notices';
import { plans } from './plans';

/**
 * A company has `raisonSociale` and a legal representative in place of its own first and last
 * name. The notice must carry the box's id, by which `noticesOf` finds the account.
 */
export const sofia = () =>
  customer({
    scope: 'sofia',
    special:
      'a company with a legal representative and a 5G box, who expects a technician today and disputes a part of ' +
      'what it owes',
    idPersonne: '810030',
    person: {
      type: 'PROFESSIONNEL',
      prenom: null,
      nom: null,
      raisonSociale: 'Atelier Marchetti',
      representantLegal: { civilite: 'MME', prenom: 'Sofia', nom: 'Marchetti' },
    },
    held: [
      boxLine({
        id: '81003001',
        number: '01 99 00 03 01',
        plan: plans.box5G,
        age: 11,
        address: addresses.paris,
        user: { prenom: 'Sofia', nom: 'Marchetti' },
      }),
    ],
    // The second entry is rejected and partly disputed; it is what gives the unpaid notice
    // something to ask for.
    bill: (lines) =>
      ordinaryBilling('810030', lines, {
        exceptions: {
          0: { statutClient: 'PRELEVEMENT_EN_COURS' },
          1: { statutClient: 'IMPAYE', isRejected: true, charges: { calls: 77.11 }, montantLitige: 20.2 },
        },
      }),
    notices: [noticeOfUnpaidLine('81003001', '+33199000301', box)],
  });
