import * as z from 'zod/mini';

const text = z.optional(z.string());
const mark = z.optional(z.boolean());

/** The contracts that the invoices may be given. They take nothing but these fields. */
export const invoiceContract = z.array(
  z.strictObject({
    id: z.string(),
    typeLigne: z.string(),
    numeroTel: text,
    statut: text,
    partitionSic: z.optional(z.number()),
    abonnement: z.optional(
      z.strictObject({
        dateActivation: z.string(),
        libelle: z.string(),
        offreDataMobile: mark,
        offreKelmar: mark,
      }),
    ),
    contratAppaireSarvo: z.optional(z.strictObject({ id: z.string(), numeroTel: text })),
  }),
);

export type InvoiceContract = z.infer<typeof invoiceContract>[number];
