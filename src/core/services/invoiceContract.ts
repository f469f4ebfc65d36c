import { isRecord } from '@/core/persistence/readRecord';

type Check = (value: unknown) => boolean;

const isText: Check = (value) => typeof value === 'string';
const isNumber: Check = (value) => typeof value === 'number';
const isMark: Check = (value) => typeof value === 'boolean';

const maybe =
  (check: Check): Check =>
  (value) =>
    value === undefined || check(value);

/** A record with these fields and no other. */
const recordOf =
  (fields: Record<string, Check>): Check =>
  (value) =>
    isRecord(value) &&
    Object.keys(value).every((name) => Object.hasOwn(fields, name)) &&
    Object.entries(fields).every(([name, check]) => check(value[name]));

const isContract = recordOf({
  id: isText,
  typeLigne: isText,
  numeroTel: maybe(isText),
  statut: maybe(isText),
  partitionSic: maybe(isNumber),
  abonnement: maybe(
    recordOf({
      dateActivation: isText,
      libelle: isText,
      offreDataMobile: maybe(isMark),
      offreKelmar: maybe(isMark),
    }),
  ),
  contratAppaireSarvo: maybe(recordOf({ id: isText, numeroTel: maybe(isText) })),
});

interface InvoiceContract {
  id: string;
  typeLigne: string;
  numeroTel?: string;
  statut?: string;
  partitionSic?: number;
  abonnement?: {
    dateActivation: string;
    libelle: string;
    offreDataMobile?: boolean;
    offreKelmar?: boolean;
  };
  contratAppaireSarvo?: { id: string; numeroTel?: string };
}

/**
 * Whether these are contracts that the invoices may be given: they take nothing but these fields. Checked by
 * hand, since a library for it would have to load with the first screen.
 */
export const invoiceContract = (contracts: unknown): contracts is InvoiceContract[] =>
  Array.isArray(contracts) && contracts.every(isContract);
