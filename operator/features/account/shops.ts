import { addDays } from 'date-fns/addDays';
import { formatISO } from 'date-fns/formatISO';
import { Hono } from 'hono';

import { faultPage } from '../../pages/faultPage';
import { towns } from '../geocoder/towns';

const weekdays = ['LUNDI', 'MARDI', 'MERCREDI', 'JEUDI', 'VENDREDI', 'SAMEDI', 'DIMANCHE'];

const slots = (...times: [string, string][]) =>
  times.map(([heureDebut, heureFin]) => ({ heureDebut, heureFin }));
const allDay = slots(['09:30', '19:30']);
const withBreak = slots(['10:00', '12:30'], ['14:00', '19:00']);

const inDays = (count: number) => formatISO(addDays(new Date(), count), { representation: 'date' });

interface ShopFacts {
  name: string;
  town: keyof typeof towns;
  address: [num: string, rue: string, cp: string];
  /** From the middle of the town, in degrees to the north and to the east; null for a shop that was never surveyed. */
  offset: [number, number] | null;
  hours?: typeof allDay;
  /** The hours of today and of the days to come. */
  exceptions?: () => object;
  /** A counter in another store takes no appointments. */
  type?: 'CS' | 'CA' | 'CM';
}

const facts: ShopFacts[] = [
  {
    name: 'Paris Bastille',
    town: 'Paris',
    address: ['14', 'rue des Ébénistes', '75011'],
    offset: [-0.004, 0.02],
  },
  {
    name: 'Paris Ternes',
    town: 'Paris',
    address: ['62', 'avenue des Acacias', '75017'],
    offset: [0.022, -0.058],
  },
  {
    name: "Lyon Presqu'île",
    town: 'Lyon',
    address: ['21', 'rue des Soyeux', '69002'],
    offset: [0.004, -0.03],
  },
  {
    name: 'Lyon Monplaisir',
    town: 'Lyon',
    address: ['108', 'avenue des Frères', '69008'],
    offset: [-0.035, 0.022],
    hours: withBreak,
  },
  {
    name: 'Villeurbanne Centre',
    town: 'Villeurbanne',
    address: ['9', 'place des Tilleuls', '69100'],
    offset: [0.012, 0.01],
    type: 'CM',
  },
  { name: 'Test Lyon', town: 'Lyon', address: ['1', 'rue des Essais', '69003'], offset: [0, 0] },
  {
    name: 'Annecy Lac',
    town: 'Annecy',
    address: ['3', 'quai des Cygnes', '74000'],
    offset: null,
    hours: withBreak,
  },
  {
    name: 'Nantes Commerce',
    town: 'Nantes',
    address: ['5', 'allée des Armateurs', '44000'],
    offset: [-0.012, -0.02],
  },
  {
    name: 'Rennes République',
    town: 'Rennes',
    address: ['17', 'rue des Lices', '35000'],
    offset: [0.002, 0.001],
    exceptions: () => ({
      horairesExceptionnels: [{ dateJour: inDays(0), creneaux: slots(['11:00', '17:00']) }],
    }),
  },
  {
    name: 'Lille Grand-Place',
    town: 'Lille',
    address: ['30', 'rue des Drapiers', '59800'],
    offset: [0.008, 0.006],
    exceptions: () => ({ joursFermetureExceptionnelles: [{ dateDebut: inDays(-2), dateFin: inDays(5) }] }),
  },
  {
    name: 'Bordeaux Quais',
    town: 'Bordeaux',
    address: ['44', 'quai des Vignes', '33000'],
    offset: [0.01, 0.008],
  },
  {
    name: 'Marseille Port',
    town: 'Marseille',
    address: ['7', 'rue des Calanques', '13001'],
    offset: [0, 0.007],
  },
];

function shopOf(
  { name, town, address: [num, rue, cp], offset, hours = allDay, type = 'CS', exceptions }: ShopFacts,
  index: number,
) {
  const { latitude, longitude } = towns[town];
  const coordonneesGps = offset && { latitude: latitude + offset[0], longitude: longitude + offset[1] };
  return {
    idPdv: `PDV${101 + index}`,
    codePdv: `B${101 + index}`,
    type,
    libelle: name,
    etablissement: {
      adresse: { num, rue, cp, ville: town, coordonneesGps },
      coordonneesContact: [{ type: 'TELEPHONE', coordonnee: `+33199005${101 + index}` }],
    },
    horairesHabituels: weekdays.map((jourSemaine) => ({
      jourSemaine,
      creneaux: jourSemaine === 'DIMANCHE' ? [] : hours,
    })),
    horairesExceptionnels: [],
    joursOuvertureExceptionnelles: [],
    joursFermetureExceptionnelles: [],
    _linksList: [],
    ...exceptions?.(),
  };
}

export const listerPointDeVente = () => ({ pointsDeVente: facts.map(shopOf) });

/** A shop that takes appointments has a page for them, which the web site shows. */
export const appointments = () =>
  new Hono().use('/magasins/:code/rendez-vous', async (context, next) => {
    const shop = facts.map(shopOf).find(({ codePdv }) => codePdv === context.req.param('code'));
    return shop && shop.type !== 'CM'
      ? next()
      : context.html(faultPage('Cette boutique ne prend pas de rendez-vous'), 404);
  });
