import { addDays } from 'date-fns/addDays';
import { formatISO } from 'date-fns/formatISO';

import type { Contract } from '@/core/types/contract';
import { addEuros } from '@/core/utils/money';
import { nationalize } from '@/core/utils/phoneNumbers';

import type { Charges } from './charges';
import { costsOf, totalOf } from './costs';
import type { Cost } from './costs';
import { billingDay } from './dates';
import { recordOf } from './lines';
import type { CustomerLine } from './lines';

/** How a sum stands that an account has to pay, in the words of the gateway. */
type SumStatus =
  'PAYE' | 'A_REGLER' | 'PRELEVEMENT_EN_COURS' | 'IMPAYE' | 'IMPAYE_AVEC_ECHEANCIER' | 'SANS_PAIEMENT';

/** A sum that an account has to pay: a bill has the bill's id, an instalment its own. */
export interface Sum {
  id: string;
  sousType: 'USAGE' | 'EDP';
  statutClient: SumStatus;
  /** In euros: what it was, what is left of it, and what of that the customer disputes. */
  montantInitial: number;
  montantOuvert: number;
  montantLitige: number;
  dateFacturation: string;
  /** The bank sent the payment back. */
  isRejected: boolean;
  /** What the customer paid of it by card, from the application. */
  cardPayments?: CardPayment[];
}

/** One payment may settle several sums: each holds it, with its own share. */
interface CardPayment {
  id: string;
  date: string;
  amount: number;
  share: number;
}

/** Written once, on its day, from the costs of its lines: nothing that happens later changes it. */
export interface Bill {
  idFacture: string;
  dateFacturation: string;
  dateLimitePaieFacture: string;
  typePaieFacture: 'PA' | 'AUTRE';
  readonly mntTotFacture: number;
  soldeApresFacture: number;
  soldeFacturePrec: number;
  edps: { idsEchEDP: { idEchEDP: string }[] }[];
  lignes: { numeroLigne: string; mntEdpLigne: number; rubriques: Cost[] }[];
  /** The documents that there are of it. */
  documents: ('facturePDF' | 'facturePDFDF')[];
}

export interface ManualBill {
  idFacture: string;
  dateFacturation: string;
  mntTotFacture: number;
}

export interface Purchase {
  idDocument: number;
  dateCreation: string;
  typeDocument: string;
  montantTTC: number;
  product?: string;
}

export interface BillingAccount {
  id: string;
  isDebited: boolean;
  lines: CustomerLine[];
  /** The latest first. */
  bills: Bill[];
  manualBills: ManualBill[];
  sums: Sum[];
  /** What is left of a payment plan: an amount each month. */
  instalmentPlan: { dateCreation: string; amounts: number[] } | null;
}

/** What a person is billed. A payment changes the sums of an account. */
export interface Billing {
  accounts: BillingAccount[];
  purchases: Purchase[];
}

interface Exception extends Partial<Pick<Sum, 'montantOuvert' | 'montantLitige' | 'isRejected'>> {
  statutClient?: SumStatus;
  documents?: Bill['documents'];
  /** What the first line's user spent beside the plan. */
  charges?: Charges;
  /** What the first line's bill gives back, in euros. */
  refund?: number;
  /** What the operator owed the customer before that bill, in euros. */
  credit?: number;
  /** An instalment of a phone, billed with the first line. */
  instalment?: { amount: number; statutClient: SumStatus };
}

interface AccountFacts extends Partial<Pick<BillingAccount, 'isDebited' | 'manualBills' | 'instalmentPlan'>> {
  id: string;
  lines: CustomerLine[];
  /** How many months back the account goes. */
  months: number;
  /** Bills that aren't simply paid, by how many months ago they came. */
  exceptions?: Record<number, Exception>;
}

/** The day by which a bill is to be paid, and on which it is debited. */
export const dueDateOf = (dateFacturation: string): string => formatISO(addDays(dateFacturation, 15));

/** Whether a line was in service on a day. On its last one it gets its closing bill. */
const runsOn =
  (date: string) =>
  ({ contract: { numeroTel, dateCreation, dateResiliation } }: CustomerLine) => {
    const [begun, day, ended] = [dateCreation, date, dateResiliation].map((text) => text?.slice(0, 10));
    return !!numeroTel && begun! <= day! && (!ended || day! <= ended);
  };

const billLine = (
  { contract }: CustomerLine,
  mntEdpLigne = 0,
  charges?: Charges,
): Bill['lignes'][number] => ({
  numeroLigne: nationalize(contract.numeroTel!),
  mntEdpLigne,
  rubriques: costsOf(contract, charges).map((cost) => ({ ...cost, sousRubriques: [] })),
});

function sumOf(
  facts: Pick<Sum, 'id' | 'sousType' | 'dateFacturation' | 'montantInitial'>,
  { statutClient = 'PAYE', ...changes }: Partial<Sum>,
): Sum {
  const isSettled = statutClient === 'PAYE' || statutClient === 'SANS_PAIEMENT';
  const montantOuvert = isSettled ? 0 : facts.montantInitial;
  return { statutClient, montantOuvert, montantLitige: 0, isRejected: false, ...facts, ...changes };
}

function billMonth({ id, lines, isDebited = true, exceptions = {} }: AccountFacts, monthsAgo: number) {
  const dateFacturation = billingDay(monthsAgo);
  const billed = lines.filter(runsOn(dateFacturation));
  if (!billed.length) return [];
  const exception = exceptions[monthsAgo] ?? {};
  const { instalment, documents = ['facturePDF'], charges, refund, credit = 0, ...changes } = exception;
  const idFacture = `${id}${String(monthsAgo).padStart(3, '0')}`;
  const idInstalment = `${idFacture}E`;
  const lignes = billed.map((line, index) =>
    index ? billLine(line) : billLine(line, instalment?.amount, charges),
  );
  if (refund) {
    lignes[0]!.rubriques.push({ type: 'AUTRE', libelle: "Remboursement d'un trop-perçu", montant: -refund });
  }
  const usage = totalOf(lignes.flatMap(({ rubriques }) => rubriques));
  const total = addEuros([usage, instalment?.amount ?? 0]);
  const bill: Bill = {
    idFacture,
    dateFacturation,
    dateLimitePaieFacture: dueDateOf(dateFacturation),
    typePaieFacture: isDebited ? 'PA' : 'AUTRE',
    mntTotFacture: total,
    soldeApresFacture: addEuros([total, -credit]),
    soldeFacturePrec: -credit,
    edps: instalment ? [{ idsEchEDP: [{ idEchEDP: idInstalment }] }] : [],
    lignes,
    documents,
  };
  const sums = [sumOf({ id: idFacture, sousType: 'USAGE', dateFacturation, montantInitial: usage }, changes)];
  if (instalment) {
    const { amount, statutClient } = instalment;
    sums.push(
      sumOf({ id: idInstalment, sousType: 'EDP', dateFacturation, montantInitial: amount }, { statutClient }),
    );
  }
  return [{ bill, sums }];
}

/** An account whose lines are billed together each month. */
export function billingAccount(facts: AccountFacts): BillingAccount {
  const { id, lines, months, isDebited = true, manualBills = [], instalmentPlan = null } = facts;
  for (const { contract } of lines) {
    contract._linksList = [{ rel: 'compteFacturation', href: `/comptes-facturation/${id}` }];
  }
  const billed = Array.from({ length: months }, (_, monthsAgo) => billMonth(facts, monthsAgo)).flat();
  return {
    id,
    isDebited,
    lines,
    manualBills,
    instalmentPlan,
    bills: billed.map(({ bill }) => bill),
    sums: billed.flatMap(({ sums }) => sums),
  };
}

export const isOverdue = ({ statutClient }: Sum): boolean =>
  statutClient === 'IMPAYE' || statutClient === 'IMPAYE_AVEC_ECHEANCIER';

/** What may be paid of a sum, in euros: what is disputed is never charged. */
export const payableOf = ({ montantOuvert, montantLitige }: Sum): number =>
  addEuros([montantOuvert, -montantLitige]);

/** What an account should have paid by now, in euros. */
export const overdueOf = ({ sums }: BillingAccount): number =>
  addEuros(sums.filter(isOverdue).map(({ montantOuvert }) => montantOuvert));

/** The account that pays for a contract. */
export const accountOf = ({ accounts }: Billing, contractId: unknown): BillingAccount | undefined =>
  accounts.find(({ lines }) => lines.some(({ contract }) => contract.id === contractId));

const unpaidReason = 'IMPAYE';

/** Why a contract's plan can't be changed right now. A debt is in the way for as long as it lasts. */
export function planChangeReasonsOf(billing: Billing, contract: Contract): string[] {
  const account = accountOf(billing, contract.id);
  const hasDebt = !!account && overdueOf(account) > 0;
  return recordOf(contract).planChangeReasons.filter((reason) => reason !== unpaidReason || hasDebt);
}

/** Three years of bills for everything, all paid but the last one, which is being debited. */
export const ordinaryBilling = (
  idPersonne: string,
  lines: CustomerLine[],
  changes: Partial<AccountFacts> = {},
): Billing => ({
  accounts: [
    billingAccount({
      id: `${idPersonne}100`,
      // Who may only use a line sees nothing of what it costs.
      lines: lines.filter(({ contract }) => contract.utilisateur?.profilDroits !== '3'),
      months: 36,
      exceptions: { 0: { statutClient: 'PRELEVEMENT_EN_COURS' } },
      ...changes,
    }),
  ],
  purchases: [],
});
