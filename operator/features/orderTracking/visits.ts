import { formatDate } from '@/core/utils/dateTexts';

import { book } from '../../book';
import type { Request, RootFields } from '../../gateway/RootField';
import { ordersOf } from './cases';
import type { Order, Path, Slot, Visit } from './records';
import {
  amountOf,
  daysAfter,
  demand,
  isCancelled,
  isDue,
  isFinished,
  isShipped,
  rels,
  statusOf,
  visitOrderId,
  withoutPayment,
} from './rules';
import { freeSlots } from './slots';

const contractIdOf = (path: Path) => `8${path.id}`;
const isOver = (order: Order) => isCancelled(order) || isFinished(order);

export function activationOf(order: Order, path: Path) {
  const { visit } = path;
  if (!visit) return null;
  const slot = visit.isCancelled ? undefined : visit.slot;
  const day = slot?.debutCreneau;
  const rel = visit.isCancelled ? 'creneauxRdvDisponiblesReprise' : 'creneauxRdvDisponibles';
  const parcelStatus = statusOf(path, 'EXPEDITION') === 'TERMINE' ? 'LIVRE' : 'EN_PREPARATION';
  return {
    rendezVous: {
      date: day && formatDate(day, { format: "'Prévu le' d MMMM yyyy" }),
      numeroContact: visit.phone,
      modifiable: !visit.isCancelled && !isOver(order),
      refld: visit.id,
    },
    infosSuiviCommande: {
      noReference: contractIdOf(path),
      statutsColis: parcelStatus,
      dateEnvoiEquipement: isShipped(path) ? daysAfter(order.date, 1) : null,
      dateEnvoiColis: isShipped(path) ? daysAfter(order.date, 1) : null,
      dateDemandeCreationLigne: order.date,
      dateActivation: day,
      dateRdv: day?.slice(0, 10),
      heureRdvDebut: day?.slice(11, 16),
      heureRdvFin: slot?.finCreneau.slice(11, 16),
    },
    _linksList: isOver(order) ? [] : [{ rel, href: `/creneaux?idCommande=${visitOrderId(order)}&type=FTTH` }],
    _actionsList: rels({ saisiePTO: !isOver(order) }),
  };
}

export function eligibilityOf(order: Order, { visit }: Path) {
  if (!visit) return null;
  const { civilite, nom, prenom } = order.address;
  const input = {
    clientType: 'PARTICULIER',
    statutPTO: 'ABSENTE',
    caracteristiquesTechniques: { techno: 'FTTH' },
    client: { civilite, nom, prenom },
  };
  return {
    eligibiliteStatut: 'OK',
    statutRdv: visit.isCancelled ? 'ANNULEE' : 'CONFIRMEE',
    paiementInitial: {
      montant: amountOf(order),
      notifPaiement: order.isHybrid ? 'HYBRIDE' : 'WEB',
      dateLimitePaiement: isDue(order) ? daysAfter(order.date, 7) : null,
    },
    _actionsList: rels({ reservationRendezVous: visit.isCancelled }),
    _actions: { reservationRendezVous: { input } },
  };
}

function visitOf({ customer, args }: Request) {
  const order = ordersOf(customer).find((candidate) => visitOrderId(candidate) === args.idCommande);
  const path = order?.paths.find(({ visit }) => visit);
  demand(order && path?.visit && !isOver(order), 'Aucun rendez-vous pour cette commande');
  return { order, path, visit: path.visit };
}

function namedVisit(request: Request, isCancelledOne: boolean): Visit {
  const { path, visit } = visitOf(request);
  demand(
    request.args.idRDV === visit.id && request.args.idContrat === contractIdOf(path),
    'Rendez-vous inconnu',
  );
  demand(!!visit.isCancelled === isCancelledOne, 'Le rendez-vous ne le permet pas');
  return visit;
}

type Choice = Slot & {
  telContactClient?: string;
  typeClient?: string;
  clientType?: string;
  commentaire?: string;
  client?: { nom?: string };
};

function take(visit: Visit, { idCreneau, telContactClient: phone = '' }: Choice): Slot {
  const slot = freeSlots().find((free) => free.idCreneau === idCreneau);
  demand(slot, "Ce créneau n'est plus disponible");
  demand(/^0\d{9}$/.test(phone), 'Numéro de contact invalide');
  book(() => Object.assign(visit, { slot, phone, isCancelled: false }));
  return slot;
}

const slotsBeside = ({ slot }: Visit) => ({
  items: freeSlots().filter(({ idCreneau }) => idCreneau !== slot.idCreneau),
});

export const visitFields: RootFields = {
  consulterCreneauxAvecDonneesClient: (request) => slotsBeside(namedVisit(request, true)),
  consulterCreneauxSansDonneesClient: (request) => slotsBeside(namedVisit(request, false)),

  modifierRdvInstallation(request) {
    demand(request.args.action === 'modifier', 'Action inconnue');
    take(namedVisit(request, false), request.args.body as Choice);
    return {};
  },

  prendreRdv(request) {
    const visit = namedVisit(request, true);
    const choice = request.args.body as Choice;
    demand(choice.typeClient && !choice.clientType, 'Le type de client manque');
    demand(choice.client?.nom, 'Le client manque');
    const input = {
      ...take(visit, choice),
      commentaire: choice.commentaire,
      idRDV: visit.id,
      numeroContact: choice.telContactClient,
    };
    return { _actions: { NOTIFIERRDVINSTALLATIONPRIS: { input } } };
  },

  notifierRdvInstallationPris(request) {
    const { order } = visitOf(request);
    if (!isDue(order)) throw withoutPayment();
    return { paiementInitial: { montant: amountOf(order) } };
  },
};
