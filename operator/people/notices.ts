/*
 * Builds the notices that customers get, and writes the text of those about unpaid bills as late
 * as possible. `notice` fills in the defaults, and `mobile` or `box` says which line is concerned.
 * An unpaid notice starts without its text: `noticesOf` looks up the billing account of its
 * contract, then completes the notice or drops it.
 */
import type { NotificationItem } from '@/core/types/notification';
import { addEuros, format } from '@/core/utils/money';

import { accountOf, isOverdue, payableOf } from './billing';
import type { Customer } from './Customer';

/**
 * `shortLabel` is the one field a caller must give. `notice` spreads these texts last, so whatever
 * is given replaces a null default.
 */
type Texts = Required<Pick<NotificationItem, 'shortLabel'>> & Partial<NotificationItem>;

/** Something that the operator tells a person; `shortLabel` is all that most lists show of it. */
const notice = (keyWording: string, texts: Texts): NotificationItem => ({
  id: `${keyWording}-${texts.contractId ?? 'compte'}`,
  keyWording,
  contractId: null,
  lineNumber: null,
  lineType: null,
  metaInfos: [],
  title: null,
  label: null,
  ...texts,
});

/**
 * The contract's id also ends up in the notice's id, as in
 * 'alerte_depassement_forfait_80-81001002'. Two notices of one kind for the same contract would
 * therefore share an id.
 */
const mobile = (contractId: string, lineNumber: string) => ({ contractId, lineNumber, lineType: 'Mobile' });
export const box = (contractId: string, lineNumber: string) => ({ contractId, lineNumber, lineType: 'Kubo' });

/**
 * Shared by `unpaid` and `noticesOf`: the latter recognises by this key the notices whose text it
 * has to write.
 */
const unpaidKey = 'alerte_impayes_detail';

/** Its text comes from the bills, in `noticesOf`. */
const unpaid = (line: ReturnType<typeof box>) =>
  notice(unpaidKey, { ...line, shortLabel: '', metaInfos: [{ key: 'contractIds', value: line.contractId }] });

/**
 * Pass `box` as the third argument for a box line. The number is kept as given, so callers write
 * it in the international form that `lineOf` produces.
 */
export const noticeOfUnpaidLine = (
  contractId: string,
  lineNumber: string,
  ofKind = mobile,
): NotificationItem => unpaid(ofKind(contractId, lineNumber));

/** What a person is told right now: the notice of an unpaid bill follows what they are asked to pay. */
export const noticesOf = ({ notices, billing }: Customer): NotificationItem[] =>
  notices.flatMap((item) => {
    // The key is compared first, so billing is searched for unpaid notices only.
    const account = item.keyWording === unpaidKey && accountOf(billing, item.contractId);
    if (!account) return item;
    // Only overdue sums count, each by what `payableOf` leaves to pay.
    const asked = addEuros(account.sums.filter(isOverdue).map(payableOf));
    // The empty array makes `flatMap` drop the notice once nothing is owed; a copy carries the
    // text, so the customer's own notice stays as it was.
    return asked > 0 ? { ...item, shortLabel: `Il vous reste ${format(asked)} à régler.` } : [];
  });

/** One of each kind that a customer with many lines can get, except those about a technician. */
export const noticesOfAllKinds = (): NotificationItem[] => [
  unpaid(mobile('81001001', '+33639980101')),
  notice('alerte_incident_global', {
    ...box('81001004', '+33199000104'),
    shortLabel: 'Une panne touche Internet et la télévision dans votre quartier.',
    title: 'Une panne dans votre quartier',
    label:
      'Un câble a été endommagé pendant des travaux. Nos équipes sont sur place, et votre box fonctionnera de ' +
      "nouveau en fin de journée. Vous n'avez rien à faire.",
  }),
  notice('alerte_depassement_forfait_80', {
    ...mobile('81001002', '+33639980102'),
    shortLabel: 'Vous avez utilisé 80 % de vos données ce mois-ci.',
  }),
  notice('alerte_Restitution_Equipement_Kubo', {
    ...box('81001004', '+33199000104'),
    shortLabel: 'Votre ancienne box est à nous rendre.',
  }),
  notice('alerte_ENRICHISSEMENT_BRINDEL', {
    ...mobile('81001001', '+33639980101'),
    shortLabel: 'Votre forfait passe de 150 à 200 Go, au même prix.',
    title: 'Plus de données, au même prix',
    label:
      'À partir du mois prochain, votre forfait comprend 200 Go au lieu de 150. Son prix ne change pas, et vous ' +
      "n'êtes engagé à rien de plus.",
  }),
  notice('alerte_ENRICHISSEMENT_AVANT_MIG_FIXE', {
    ...box('81001004', '+33199000104'),
    shortLabel: 'Votre offre box passe à 39,98 € le mois prochain.',
  }),
  notice('alerte_non_personnalisation', {
    shortLabel: "Donnez un nom à vos lignes pour les reconnaître d'un coup d'œil.",
  }),
];
