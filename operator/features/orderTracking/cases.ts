import { addresses } from '../../people/addresses';
import type { Customer } from '../../people/Customer';
import { daysFromNow } from '../../people/dates';
import { perCustomer } from '../Feature';
import {
  accessory,
  box,
  commissioning,
  delivery,
  eSim,
  fibrePlan,
  insurance,
  mobilePlan,
  phone,
  simCard,
  spareSimCard,
} from './catalogue';
import type { Article } from './catalogue';
import type { Address, Basket, Order, Path, Status } from './records';
import { slotAt } from './slots';

const pathSteps = {
  mobile: ['PREPARATION', 'EXPEDITION', 'ACTIVATION'],
  box: ['PREPARATION', 'PRISE_DE_RENDEZ_VOUS', 'EXPEDITION', 'ACTIVATION'],
  parcel: ['PREPARATION', 'EXPEDITION'],
};

const kinds = {
  mobile: { type: 'ACQUISITION', bought: 'ABONNEMENT_NU', steps: pathSteps.mobile },
  box: { type: 'ACQUISITION_FIXE', bought: 'ACQUISITION_FIXE', steps: pathSteps.box },
  accessories: { type: 'ACCESSOIRE', bought: 'ACCESSOIRE', steps: pathSteps.parcel },
  sim: { type: 'REPLACE_SIM', bought: 'OFFRE_SIM', steps: pathSteps.parcel },
  eSim: { type: 'ACQUISITION', bought: 'ABONNEMENT_NU', steps: ['ACTIVATION'] },
};

interface PathFacts extends Pick<Path, 'number' | 'portedNumber' | 'visit'> {
  kind: keyof typeof kinds;
  articles: Article[];
  /** The step at which it stands, once the order is paid. */
  at?: string;
  /** Each is about the path's first article. */
  baskets?: [Basket['reason'], Basket['statut']][];
}

interface OrderFacts extends Partial<Pick<Order, 'version' | 'isHybrid' | 'credit'>> {
  daysAgo: number;
  state: 'due' | 'paid' | 'finished' | 'cancelled';
  paths: PathFacts[];
}

function stepsAt(names: string[], current: string | undefined, otherwise: Status, date: string) {
  const place = names.indexOf(current ?? '');
  const statusAt = (index: number): Status => {
    if (place < 0) return otherwise;
    if (index === place) return 'COURANT';
    return index < place ? 'TERMINE' : 'A_VENIR';
  };
  return names.map((etape, index) => ({
    etape,
    statut: statusAt(index),
    ...(statusAt(index) !== 'A_VENIR' && { dateChangementEtape: date }),
  }));
}

const restingStatus = { due: 'A_VENIR', paid: 'A_VENIR', finished: 'TERMINE', cancelled: 'ANNULE' } as const;

function buildPath(
  id: string,
  { kind, articles, at, baskets = [], ...facts }: PathFacts,
  order: OrderFacts,
  address: Address,
): Path {
  const date = daysFromNow(1 - order.daysAgo);
  const products = articles.map((article, index) => ({ ...article, id: `${id}-${index}` }));
  const all = baskets.map(([reason, statut], index) => {
    const elements = [
      {
        id: `${id}-0`,
        motifDeclare: reason === 'RETRACTATION' ? 'Ne me convient pas' : 'Colis non reçu',
        actionSouhaitee: reason === 'RETRACTATION' ? 'RETRACTATION' : 'REMPLACEMENT',
      },
    ];
    return { id: `${id}${index + 1}`, reason, statut, date, elements, address };
  });
  return {
    ...kinds[kind],
    ...facts,
    id,
    products,
    steps: stepsAt(kinds[kind].steps, at, restingStatus[order.state], date),
    baskets: all,
    notes: all
      .filter(({ statut }) => statut === 'TRAITE')
      .map((basket) => ({ ...basket, statut: 'TERMINE' })),
  };
}

function buildOrder(id: string, facts: OrderFacts, address: Address): Order {
  const { daysAgo, state, paths, ...rest } = facts;
  const date = daysFromNow(-daysAgo);
  const current = { due: 'PAIEMENT', paid: 'FINALISATION', finished: undefined, cancelled: undefined }[state];
  return {
    version: 'V3',
    ...rest,
    id,
    date,
    address,
    steps: stepsAt(['PAIEMENT', 'VALIDATION', 'FINALISATION'], current, restingStatus[state], date),
    paths: paths.map((path, index) => buildPath(`${id}${index + 1}`, path, facts, address)),
    payments: state === 'paid' || state === 'finished' ? [{ statut: 'TRAITE', date, mode: 'CB' }] : [],
  };
}

const open = 'MODIFICATION_EN_COURS';
const visitIn = (days: number, id: string) => ({ id, slot: slotAt(days, 8), phone: '+33639980101' });
const fibre = (fee: 'AUJOURDHUI' | 'FACTURE') => ({
  kind: 'box' as const,
  articles: [fibrePlan, box, commissioning(fee)],
});
const earphones = accessory('Écouteurs sans fil', 59.9);

const ordersByScope = (): Record<string, OrderFacts[]> => ({
  claire: [
    {
      daysAgo: 3,
      state: 'paid',
      paths: [
        {
          kind: 'mobile',
          at: 'EXPEDITION',
          number: '+33639980108',
          portedNumber: '+33639984417',
          articles: [mobilePlan, phone(), simCard, delivery],
        },
      ],
    },
    {
      daysAgo: 1,
      state: 'due',
      isHybrid: true,
      credit: { montantTotalCredit: 480, nbrEcheances: 24, montantMensualite: 20 },
      paths: [
        { kind: 'accessories', articles: [accessory('Vidéoprojecteur', 19)] },
        { ...fibre('AUJOURDHUI'), visit: visitIn(9, 'RDV-2201') },
      ],
    },
    {
      daysAgo: 6,
      state: 'paid',
      paths: [
        {
          ...fibre('FACTURE'),
          at: 'PRISE_DE_RENDEZ_VOUS',
          visit: { ...visitIn(2, 'RDV-2188'), isCancelled: true },
        },
      ],
    },
    {
      daysAgo: 10,
      state: 'finished',
      paths: [
        {
          kind: 'accessories',
          articles: [earphones, accessory('Chargeur rapide', 24.9), delivery],
          baskets: [
            ['RETRACTATION', open],
            ['ECHEC_LIVRAISON', open],
          ],
        },
      ],
    },
    {
      daysAgo: 45,
      state: 'finished',
      version: 'V2',
      paths: [
        {
          kind: 'sim',
          number: '+33639980102',
          articles: [spareSimCard],
          baskets: [['REEXPEDITION', 'TRAITE']],
        },
      ],
    },
    { daysAgo: 70, state: 'cancelled', paths: [{ kind: 'accessories', articles: [earphones] }] },
  ],
  lucie: [
    {
      daysAgo: 2,
      state: 'paid',
      paths: [
        {
          kind: 'box',
          at: 'PREPARATION',
          articles: [box, fibrePlan, commissioning('FACTURE')],
          baskets: [['CONTROLE_ADRESSE', open]],
        },
      ],
    },
    {
      daysAgo: 8,
      state: 'paid',
      paths: [
        {
          kind: 'mobile',
          at: 'EXPEDITION',
          articles: [simCard, mobilePlan],
          baskets: [['REEXPEDITION', open]],
        },
      ],
    },
    {
      daysAgo: 15,
      state: 'finished',
      paths: [
        { kind: 'mobile', articles: [mobilePlan, phone(0)] },
        {
          kind: 'box',
          articles: [fibrePlan, box, commissioning('FACTURE'), commissioning('FACTURE', 'reduced')],
        },
        { kind: 'mobile', articles: [mobilePlan, insurance, simCard] },
      ],
    },
  ],
  jeanne: [
    {
      daysAgo: 2,
      state: 'paid',
      paths: [{ kind: 'mobile', at: 'EXPEDITION', articles: [mobilePlan, simCard, delivery] }],
    },
  ],
  yanis: [
    { daysAgo: 1, state: 'due', paths: [{ kind: 'eSim', articles: [mobilePlan, eSim] }] },
    { daysAgo: 20, state: 'cancelled', paths: [fibre('FACTURE')] },
  ],
});

function firstOrders({ scope, idPersonne, person: { civilite, nom, prenom } }: Customer): Order[] {
  const { numero, rue, codePostal, ville } = scope === 'claire' ? addresses.lyon : addresses.rennes;
  const complementAdresse2 = scope === 'lucie' ? 'Bâtiment B, 3e étage' : null;
  const address = { civilite, nom, prenom, numero, rue, complementAdresse2, codePostal, ville };
  return (ordersByScope()[scope] ?? []).map((facts, index) =>
    buildOrder(`5${idPersonne}${index + 1}`, facts, address),
  );
}

export const ordersOf = perCustomer(firstOrders);
