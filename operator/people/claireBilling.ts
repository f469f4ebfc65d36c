/*
 * Splits a customer's lines by type into two billing accounts, mobile and landline, and adds two
 * purchases billed apart from them. `billingAccount` receives the number of months and the
 * exceptions, keyed by number, that make single bills differ from the rest.
 */
import { billingAccount } from './billing';
import type { Billing } from './billing';
import { familysCharges, travellersCharges } from './claireCharges';
import { monthsFromNow } from './dates';
import type { CustomerLine } from './lines';

/**
 * `as const` keeps each name a literal type instead of a plain string. Both bills that spread this
 * share one `documents` array.
 */
const certified = { documents: ['facturePDF' as const, 'facturePDFDF' as const] };

/** More bills than fit on two pages, in two accounts, with something of each kind among them. */
export function claireBilling(lines: CustomerLine[]): Billing {
  // The order of the kinds must match the names on the left. A kind without lines gives an empty
  // array, never undefined, which is why `!` holds below.
  const [mobiles, boxes] = ['MOBILE', 'FIXE'].map((kind) =>
    lines.filter(({ contract }) => contract.typeLigne === kind),
  );
  // A credit note (AVOIR) carries a negative amount.
  return {
    accounts: [
      billingAccount({
        id: '810010100',
        isDebited: false,
        lines: mobiles!,
        months: 31,
        exceptions: {
          0: { statutClient: 'A_REGLER', ...certified },
          // Most of it is paid.
          1: { statutClient: 'IMPAYE', montantOuvert: 24.99, ...certified },
          2: { instalment: { amount: 25, statutClient: 'PAYE' }, documents: ['facturePDFDF'] },
          3: { documents: [] },
          5: { charges: travellersCharges() },
        },
        manualBills: [{ idFacture: '8100109001', dateFacturation: monthsFromNow(-4), mntTotFacture: 19.9 }],
      }),
      billingAccount({
        id: '810010200',
        lines: boxes!,
        months: 14,
        exceptions: { 0: { statutClient: 'PRELEVEMENT_EN_COURS' }, 5: { charges: familysCharges() } },
      }),
    ],
    purchases: [
      {
        idDocument: 7001,
        dateCreation: monthsFromNow(-2),
        typeDocument: 'FACTURE',
        montantTTC: 349,
        product: 'Nova 12, 256 Go',
      },
      { idDocument: 7002, dateCreation: monthsFromNow(-1), typeDocument: 'AVOIR', montantTTC: -20 },
    ],
  };
}
