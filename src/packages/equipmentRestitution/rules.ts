import groupBy from 'lodash/groupBy';
import minBy from 'lodash/minBy';
import uniqBy from 'lodash/uniqBy';

import type { Maybe } from '@/core/types/Answered';
import { SIMPLE_TIME_WORDED } from '@/core/utils/datePatterns';
import { formatTimeOfDay } from '@/core/utils/dates';
import { formatDate as formatInParis } from '@/core/utils/dateTexts';
import { formatAmount } from '@/core/utils/money';
import { formatDate } from '@/packages/shared-helpers';

import { Mode, StatusEquipment } from './types';
import type {
  AddressParts,
  AfterSalesDocument,
  BillingAddress,
  ContractEquipment,
  DeliveryMode,
  Equipment,
  OpeningDay,
} from './types';
import { t } from './wording.fr';

const awaitsReturn = ({ statut }: Equipment) =>
  Object.values<Maybe<string>>(StatusEquipment).includes(statut);

const lists = ({ equipements }: AfterSalesDocument, { numeroSerie }: Equipment) =>
  !!numeroSerie && !!equipements?.some(({ imei }) => imei === numeroSerie);

/** A piece that awaits its return is shown only once a document lists it: that of the return, if it lists any. */
export function filterEquipmentsInResponse(
  equipment: Equipment[],
  documents: AfterSalesDocument[],
  brId?: string,
): Equipment[] {
  const own = documents.filter(({ id }) => id === brId);
  const isListed = (piece: Equipment, among: AfterSalesDocument[]) =>
    among.some((document) => lists(document, piece));
  const deciding = equipment.some((piece) => isListed(piece, own)) ? own : documents;
  return equipment.filter((piece) => !awaitsReturn(piece) || isListed(piece, deciding));
}

export const earliestOf = (dates: Maybe<string>[]): Maybe<string> =>
  minBy(dates.filter(Boolean), (date) => Date.parse(date ?? ''));

/** What goes back together: pieces of one contract, which one document lists. */
export interface DueReturn {
  contractId: string;
  /** "" as long as no document follows it. */
  brId: string;
  line: string;
  equipment: Equipment[];
}

function returnsOfContract(entries: ContractEquipment[]): DueReturn[] {
  const restitutionEquipmentsList = uniqBy(
    entries.flatMap(({ equipementsFixes }) => equipementsFixes?.items ?? []).filter(awaitsReturn),
    ({ numeroSerie }) => numeroSerie,
  );
  if (restitutionEquipmentsList.length === 0) return [];
  const documentsSav = uniqBy(
    entries.flatMap(({ documentsSAV }) => documentsSAV?.items ?? []),
    ({ id }) => id,
  );
  const listing = documentsSav.filter((document) =>
    restitutionEquipmentsList.some((piece) => lists(document, piece)),
  );
  const [{ id, numeroTel } = {}] = entries;
  const returnBy = (document?: AfterSalesDocument, pieces = restitutionEquipmentsList) => ({
    contractId: id ?? '',
    brId: document?.id ?? '',
    line: numeroTel ?? '',
    equipment: pieces,
  });
  return listing.length > 0
    ? listing.map((document) =>
        returnBy(
          document,
          restitutionEquipmentsList.filter((piece) => lists(document, piece)),
        ),
      )
    : [returnBy(documentsSav[0])];
}

/** All that a person has to give back. A contract may be both signed and used. */
export const findReturns = (contracts: ContractEquipment[]): DueReturn[] =>
  Object.values(groupBy(contracts, ({ id }) => id)).flatMap(returnsOfContract);

const pieceTexts = 'screens.EquipmentsScreen.components.EquipmentInfo';
const cables = "Ses câbles (dont l'alimentation électrique)";

const products = [
  { types: ['ONT', 'BRANCHEMENT_OPTIQUE', 'SFP'], icon: 'tsr-at-globe', accessories: cables },
  {
    types: ['DECODEUR_TV', 'MODEM_DECODEUR_TV', 'STB'],
    icon: 'tsr-tv',
    accessories: `${cables} et sa télécommande`,
  },
  {
    types: [
      'MODEM',
      'ONEBOX',
      'BOX',
      'MODEM_BRANCHEMENT_OPTIQUE',
      'MODULE_OPTIQUE',
      'IADONT',
      'IAD',
      'other',
    ],
    icon: 'tsr-box',
    accessories: cables,
  },
];

export const productInfosMapping = (type: Maybe<string>): { icon: string; accessories: string } =>
  products.find(({ types }) => types.includes(type ?? '')) ?? { icon: 'tsr-accessories', accessories: '' };

/** "Box Internet", or "Équipement" for a type that is not known. */
export const nameOfPiece = ({ type }: Equipment): string =>
  t(`${pieceTexts}.Type.${type}`) || t(`${pieceTexts}.unknownType`);

const modeIcons = new Map<string, string>([
  [Mode.RELAY, 'tsr-parcel-relay'],
  [Mode.HOME, 'tsr-home'],
  [Mode.SHOP, 'tsr-store'],
]);

export const iconMapping = (mode: string): string => modeIcons.get(mode) ?? '';

export function sortByTypeDeliveryModes(mode?: DeliveryMode): number {
  if (mode?.libelle === Mode.RELAY) return -2;
  return mode?.libelle === Mode.HOME ? -1 : 0;
}

/** "12,50"; "" for no amount. */
export const formatPrice = (euros: Maybe<number>): string => (euros ? formatAmount(euros) : '');

/** What follows a mode's name. */
export const costTextOf = (mode?: DeliveryMode): string =>
  mode?.facturation === 'GRATUIT' ? ' (gratuit)' : ` (${formatPrice(mode?.prix)} €)`;

export const formatAddress = ({ num, street, code, city }: AddressParts): string =>
  t('components.Address.client.address', {
    num: num ?? '',
    street: street ?? '',
    code: code ?? '',
    city: city ?? '',
  })
    // A missing part leaves no separator behind.
    .replace(/^[\s,]+|[\s,]+$/g, '');

/** The street and the town of an address on lines of their own. */
export const inLines = (address: string): string => address.replace(/,\s+(?=\d{5}\b)/, '\n');

export const partsOf = (address: Maybe<BillingAddress>): AddressParts => ({
  num: address?.numero,
  street: address?.rue,
  code: address?.codePostal,
  city: address?.ville,
});

/** The hour of a pickup, if the carrier gives one: midnight stands for the day alone. */
function timeOfPickup(date: Maybe<string>): string {
  const time = date?.includes('T') ? formatInParis(date, { format: SIMPLE_TIME_WORDED }) : '';
  return time === '00h00' ? '' : time;
}

export function formatPickup(date: Maybe<string>): string {
  const day = formatDate(date);
  const time = timeOfPickup(date);
  return time ? t('components.pickup', { day, time }) : day;
}

const aDay = 86_400_000;

/** Whether the time of a pickup has passed. A day without an hour lasts until its end. */
export const isOver = (date: Maybe<string>): boolean =>
  Date.parse(date ?? '') + (timeOfPickup(date) ? 0 : aDay) < Date.now();

/** With one decimal at most, after a comma. */
export const kilometresOf = (metres: Maybe<number>): string =>
  metres ? String(Math.round(metres / 100) / 10).replace('.', ',') : '';

/** "09h00 - 12h30" for each slot. */
export const slotsOf = ({ creneaux }: OpeningDay): string[] =>
  (creneaux ?? []).map(
    ({ heureDebut, heureFin }) => `${formatTimeOfDay(heureDebut)} - ${formatTimeOfDay(heureFin)}`,
  );
