/*
 * Turns the typed search filters into query variables, and each order found into a row of display
 * texts. problemOf has to come first: variablesOf relies on its holder check, and passes on a date
 * of another shape unchanged. pageVariables supplies the paging part separately.
 */
import pickBy from 'lodash/pickBy';

import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';

import type { FoundOrder, SearchVariables } from '../documents/search';
import { BuyingOfferType, OfferType, OrderVersion } from '../enums';
import { formatDate } from '../formats';
import { t } from '../wording.fr';

export const DEFAULT_LIMIT = '25';
export const DEFAULT_OFFSET = '0';

export const TYPE_OFFRE_LIST = [
  'ABONNEMENT_NU',
  'ABONNEMENT_PREPAYE',
  'ACCESSOIRE',
  'ACQUISITION_FIXE',
  'ACQUISITION_FIXE_TECHNO_MOBILE',
  'ACQUISITION_SUBVENTIONNEE',
  'CARTE_RECHARGE',
  'LIVRAISON',
  'MIGRATION_VQBD_ENTRANTE',
  'OFFRE_MARKETPLACE',
  'OFFRE_PARTENAIRE',
  'OFFRE_PRODUIT_CA',
  'OFFRE_REMISE',
  'OFFRE_REMISE_CA',
  'OFFRE_SIM',
  'OPTION',
  'RENOUVELLEMENT',
  'SERVICE_ACTE',
  'TERMINAL_NU',
];

export const TYPES_ACTEUR_CREATEUR_LIST = [
  'BO_OPM',
  'BO_PART',
  'BO_SMS',
  'CDC',
  'CDV_BD',
  'PERSONNE',
  'SUPPORT',
  'TLV',
  'BO_MEDIATION_PFS',
];

export const holderFilters = ['lastName', 'firstName', 'birthDate'] as const;
const dateFilters = ['birthDate', 'creationDateStart', 'creationDateEnd'] as const;

const typedDate = /^(\d\d)\/(\d\d)\/(\d{4})$/;

/** The key of what keeps a search from being sent, if anything does. */
export function problemOf(filters: SearchVariables): 'holder' | 'date' | undefined {
  // Blank text counts as not given. All three or none is fine; one or two is a holder problem,
  // reported before any date problem.
  const given = holderFilters.filter((name) => filters[name]?.trim());
  if (given.length > 0 && given.length < holderFilters.length) return 'holder';
  return dateFilters.some((name) => filters[name] && !typedDate.test(filters[name].trim()))
    ? 'date'
    : undefined;
}

/** A search by holder sends none of the other filters, but for the adviser's own login. */
export function variablesOf(filters: SearchVariables): SearchVariables {
  const { lastName, firstName, birthDate, login } = filters;
  // The last name alone can decide, since problemOf lets through a complete holder or none.
  const wanted = lastName?.trim() ? { lastName, firstName, birthDate, login } : filters;
  // Rewrites a typed 05/01/2027 as 2027-01-05. Text that isn't wholly a date of that shape is only
  // trimmed.
  const entries = Object.entries(wanted).map(([name, value = '']) => [
    name,
    value.trim().replace(typedDate, '$3-$2-$1'),
  ]);
  // Without a predicate, pickBy keeps truthy values, so blank filters are not sent. The two lists
  // come last and replace any value of the same name.
  return {
    ...(pickBy(Object.fromEntries(entries)) as SearchVariables),
    typeOffre: TYPE_OFFRE_LIST.join(','),
    typesActeurCreateur: TYPES_ACTEUR_CREATEUR_LIST.join(','),
  };
}

/**
 * Pages count from 1: page 3 starts at offset 50.
 */
export const pageVariables = (page: number) => ({
  limit: DEFAULT_LIMIT,
  offset: String((page - 1) * Number(DEFAULT_LIMIT)),
});

const joined = (texts: (string | null | undefined)[], separator = ', ') =>
  texts.filter(Boolean).join(separator);

export function columnsOf({
  dateEnregistrement,
  idCommande,
  statut,
  consultationCommandeCommerciale: order,
  suiviCommandeCommerciale: followUp,
}: FoundOrder) {
  const offers = order?.offresAchetees ?? [];
  const elements = offers.flatMap(({ elementsCommandes }) => elementsCommandes ?? []);
  // Counts products in accessory paths; the number is shown only when the order has no named plan.
  const accessories = (followUp?.parcours ?? [])
    .filter(({ type }) => type === BuyingOfferType.ACCESSORY)
    .flatMap(({ produits }) => produits ?? [])
    .filter(({ typeOffre }) => typeOffre === OfferType.PRODUCT).length;
  const plans = joined(
    elements
      .filter(({ type }) => type === OfferType.PRINCIPAL)
      .map(({ libelleCommercial }) => libelleCommercial),
  );
  // Mobile numbers of the offers come first, then landline numbers of their elements. Gaps are
  // left in here and dropped by joined.
  const ported = [
    ...offers.map(({ contexteContractuel }) => contexteContractuel?.demandePortabilite?.msisdnPorte),
    ...elements.map(({ demandePortabiliteFixe }) => demandePortabiliteFixe?.numeroAPorter),
  ];
  return {
    date: formatDate(dateEnregistrement, 'dd/MM/yyyy'),
    id: idCommande ?? '',
    offer:
      plans ||
      (accessories
        ? t(`screens.search.accessories.${accessories > 1 ? 'many' : 'one'}`, { count: String(accessories) })
        : ''),
    name: joined([order?.adresseFacturation?.nom, order?.adresseFacturation?.prenom], ' '),
    email: order?.email ?? '',
    ported: joined(ported.map((number) => nationalizeAndSpace(number))),
    status: statut ?? '',
    offerStatus:
      order?.version === OrderVersion.V2
        ? joined(offers.map(({ causeChangementActivite }) => causeChangementActivite))
        : '',
  };
}
