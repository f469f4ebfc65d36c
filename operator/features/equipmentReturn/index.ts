/*
 * Plugs equipment returns into the operator: the fields, the route that serves their PDFs, and the
 * starting situations of some customers. The route and the fields share the documents kept by
 * returns.ts, so a label created through a field can be downloaded at once. The cases fill the
 * same store through the same functions, so that their ids and keys are made like those of later
 * returns.
 */
import { Hono } from 'hono';

import type { Operator } from '../../operator';
import { pdf } from '../../pages/pdf';
import { customersOf } from '../../people/customers';
import { midnightIn } from '../../people/dates';
import type { Feature } from '../Feature';
import { documentsOf, returnFields } from './fields';
import { addDocument, addLabel, askForReturn, returnsOf } from './returns';

/**
 * Labels and documents share one route, so both are tried, and an unknown key gives undefined.
 */
function fileOf(operator: Operator, key: string) {
  // The request says only the key, not whose file it is, so the documents of all customers are
  // searched.
  const documents = customersOf(operator).flatMap(returnsOf);
  const label = documents.flatMap(({ labels }) => labels).find(({ fileKey }) => fileKey === key);
  if (label) return pdf('Étiquette de retour', label.idBonRetour);
  const document = documents.find(({ fileKey }) => fileKey === key);
  return document && pdf('Bon de retour', document.id);
}

const files = (operator: Operator) =>
  new Hono().get('/retours/fichiers/:key', (context) => {
    // Nothing is stored as a file: the PDF is made anew at each request, from a title and an id.
    const file = fileOf(operator, context.req.param('key'));
    return file
      ? context.body(file, 200, { 'Content-Type': 'application/pdf' })
      : context.json({ message: 'Document introuvable' }, 404);
  });

/**
 * `documentsSAV` on a contract gives the same list as the root field does without an `idDocument`.
 */
export const equipmentReturn: Feature = {
  fields: returnFields,
  contractFields: { documentsSAV: ({ id }, { customer }) => ({ items: documentsOf(customer, id) }) },
  backends: { 'api.valmorin.example': [files] },
  cases: {
    // An earlier return is listed before those that are due, of which there is one on each of her boxes.
    claire(claire) {
      // This adds a document without adding any piece to the contract. The order of the three
      // calls also sets the ids: starting from an empty list, they end in 81001004-1, 81001005-2
      // and 81001004-3.
      addDocument(claire, '81001004', ['358100100400010']);
      askForReturn(claire, '81001005', ['IAD']);
      askForReturn(claire, '81001004', ['IAD', 'STB', 'ONT']);
    },
    // The carrier collects nothing where he lives.
    georges: (georges) => askForReturn(georges, '81006002', ['IAD']),
    // The carrier came, and found no parcel.
    sofia: (sofia) =>
      addLabel(askForReturn(sofia, '81003001', ['IAD']), {
        statut: 'PECH_BAL_KO',
        typeEtiquette: 'BAL',
        transporteur: { dateEmport: midnightIn(-1) },
        adresseDeCollecte: {
          numeroDeVoie: '3',
          libelleDeVoie: 'passage des Ateliers',
          codePostal: '75011',
          commune: 'Paris',
        },
      }),
  },
};
