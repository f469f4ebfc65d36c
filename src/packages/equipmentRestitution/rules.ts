import uniq from 'lodash/uniq';

import type { Maybe } from '@/core/types/Answered';
import { formatTimeOfDay } from '@/core/utils/dates';
import { formatAmount } from '@/core/utils/money';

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

/** A piece that awaits its return is shown only once a document lists it. */
export const filterEquipmentsInResponse = (
  equipment: Equipment[],
  documents: AfterSalesDocument[],
): Equipment[] =>
  equipment.filter((piece) => !awaitsReturn(piece) || documents.some((document) => lists(document, piece)));

export interface FoundReturn {
  contractId?: Maybe<string>;
  brId?: Maybe<string>;
}

/** The one contract with equipment to return, and the one document that lists it. Of several, none is chosen. */
export function findReturn(contracts: ContractEquipment[]): FoundReturn {
  const dueOf = ({ equipementsFixes }: ContractEquipment) =>
    (equipementsFixes?.items ?? []).filter(awaitsReturn);
  const contractIds = uniq(contracts.filter((contract) => dueOf(contract).length > 0).map(({ id }) => id));
  if (contractIds.length !== 1) return {};

  // A contract may be both signed and used.
  const entries = contracts.filter(({ id }) => id === contractIds[0]);
  const equipment = entries.flatMap(dueOf);
  const documents = entries.flatMap(({ documentsSAV }) => documentsSAV?.items ?? []);
  const listing = documents.filter((document) => equipment.some((piece) => lists(document, piece)));
  const isAmbiguous = uniq(listing.map(({ id }) => id)).length > 1;
  return { contractId: contractIds[0], brId: isAmbiguous ? undefined : (listing[0] ?? documents[0])?.id };
}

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

export const partsOf = (address: Maybe<BillingAddress>): AddressParts => ({
  num: address?.numero,
  street: address?.rue,
  code: address?.codePostal,
  city: address?.ville,
});

/** With one decimal at most, after a comma. */
export const kilometresOf = (metres: Maybe<number>): string =>
  metres ? String(Math.round(metres / 100) / 10).replace('.', ',') : '';

/** "09h00 - 12h30" for each slot. */
export const slotsOf = ({ creneaux }: OpeningDay): string[] =>
  (creneaux ?? []).map(
    ({ heureDebut, heureFin }) => `${formatTimeOfDay(heureDebut)} - ${formatTimeOfDay(heureFin)}`,
  );
