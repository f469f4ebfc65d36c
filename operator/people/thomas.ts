/*
 * Builds a customer who holds a mobile line and still owes for a box that he gave up. The box is
 * made only for billing: `bill` adds an account for it to those of the lines he has, and the
 * notice points to its contract.
 */
import { addresses } from './addresses';
import { billingAccount, ordinaryBilling } from './billing';
import { customer } from './Customer';
import { monthsFromNow } from './dates';
import { boxLine, mobileLine } from './lines';
import { box, noticeOfUnpaidLine } from './notices';
import { plans } from './plans';

/** He gave it up. Its contract is listed no more, but its last bill is still to be paid, and partly disputed. */
const formerBox = () =>
  boxLine({
    id: '81010002',
    number: '01 99 00 10 02',
    plan: plans.adsl,
    age: 60,
    address: addresses.lille,
    contract: { statut: 'RESILIE', dateResiliation: monthsFromNow(-5) },
  });

/**
 * The former box must stay out of `held`, or its ended contract would be listed again.
 */
export const thomas = () =>
  customer({
    scope: 'thomas',
    special:
      'asked to choose a personal login, and owes on two accounts: one is paid back in instalments, the other is ' +
      'partly disputed',
    idPersonne: '810100',
    person: { civilite: 'M', prenom: 'Thomas', nom: 'Renard', dateNaissance: '1969-07-21' },
    held: [mobileLine({ id: '81010001', number: '06 39 98 10 01', plan: plans.mobile20, age: 36 })],
    hasPersonalLogin: false,
    bill(lines) {
      // The instalments come to 8 + 8 + 5.98 = 21.98, which is two months of `mobile20` at 10.99,
      // in step with the two exceptions.
      const billing = ordinaryBilling('810100', lines, {
        exceptions: {
          2: { statutClient: 'IMPAYE_AVEC_ECHEANCIER' },
          3: { statutClient: 'IMPAYE_AVEC_ECHEANCIER' },
        },
        instalmentPlan: { dateCreation: monthsFromNow(-1), amounts: [8, 8, 5.98] },
      });
      const ofBox = billingAccount({
        id: '810100200',
        lines: [formerBox()],
        months: 6,
        isDebited: false,
        exceptions: { 5: { statutClient: 'IMPAYE', montantLitige: 9 } },
      });
      // Without this account, `noticesOf` would have no bill from which to write the notice about
      // contract 81010002.
      return { ...billing, accounts: [...billing.accounts, ofBox] };
    },
    notices: [noticeOfUnpaidLine('81010002', '+33199001002', box)],
  });
