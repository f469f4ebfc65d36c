import { book } from '../../book';
import type { RootFields } from '../../gateway/RootField';
import { openCheckout } from '../cardProvider';
import type { Order } from './records';
import { amountOf, demand, isDue, now, orderOf, setStatus, withoutPayment } from './rules';
import { paymentModes } from './views';
import { eligibilityOf } from './visits';

const site = 'https://www.valmorin.example';
const returnCodes = { OK: '00', KO: '05', ANNULE: '17' };

/** False for an order that was paid or cancelled meanwhile. */
function settle(order: Order, mode: string): boolean {
  if (!isDue(order)) return false;
  order.payments.push({ statut: 'TRAITE', date: now(), mode });
  setStatus(order, 'PAIEMENT', 'TERMINE');
  setStatus(order, 'VALIDATION', 'TERMINE');
  setStatus(order, 'FINALISATION', 'COURANT');
  for (const path of order.paths) setStatus(path, path.steps[0]?.etape ?? '', 'COURANT');
  return true;
}

export const paymentFields: RootFields = {
  consulterModesPaiementPourCommande({ customer, args }) {
    const order = orderOf(customer, args.idCommande);
    if (!isDue(order) || amountOf(order) === 0) throw withoutPayment();
    return { modesPaiements: paymentModes.map(({ id }) => id) };
  },

  consulterEligibiliteFixe({ customer, args }) {
    const order = orderOf(customer, args.idCommande);
    const path = order.paths.find(({ visit }) => visit);
    return path && eligibilityOf(order, path);
  },

  creerTicketCaisse({ customer, args, operator }) {
    const order = orderOf(customer, args.idCommande);
    const mode = String(args.modePaiement);
    demand(isDue(order), "Cette commande n'attend aucun paiement");
    demand(
      args.modeIntegration === 'PAGE' && paymentModes.some(({ id }) => id === mode),
      'Mode de paiement inconnu',
    );
    if (amountOf(order) === 0) {
      book(() => settle(order, mode));
      return { retourPSP: { formUrl: `${site}/mon-compte/suivicommande/${order.id}/merci` } };
    }
    const { url, fields } = openCheckout(operator, {
      label: `Commande n° ${order.id}`,
      amount: amountOf(order),
      onAccepted: () => settle(order, mode),
      returnUrl: (outcome) =>
        `${site}/retour-application?paiement=${outcome}&codeRetourPaiement=${returnCodes[outcome]}&idCommande=${order.id}`,
    });
    return { retourPSP: { formUrl: url, formInput: fields } };
  },
};
