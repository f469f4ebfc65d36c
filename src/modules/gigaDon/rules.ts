import { addDays } from 'date-fns/addDays';

import { DATE } from '@/core/utils/datePatterns';
import { isCorrectDate, readDate } from '@/core/utils/dates';
import { formatDateToISO, formatDateToString } from '@/core/utils/dateTexts';
import { round, spaceThousands } from '@/core/utils/numbers';

import { getAssociationLibelle } from './associations';
import { BoostType } from './types';
import type { ContractGift, EligibleLine, GiftLine } from './types';

/** `wording` ends the keys of an option's two texts. */
const durations = [
  { id: '1', value: 1, wording: 'One' },
  { id: '2', value: 3, wording: 'Two' },
  { id: '3', value: 6, wording: 'Three' },
] as const;

export const filterDurations = (maximum: number) => durations.filter(({ value }) => value <= maximum);

/** In months: three where that is on offer. */
export const defaultDuration = (maximum: number): number => (maximum >= 3 ? 3 : 1);

/** A gift runs through the month in which it is made, which counts as its first. */
export const calculateDonationEndDate = (date: Date, months: number): string =>
  formatDateToISO(new Date(date.getFullYear(), date.getMonth() + months, 0));

/** A day of the calendar is the same in every time zone. */
export const formatCalendarDay = (day: string | Date): string =>
  isCorrectDate(day) ? formatDateToString(day, DATE) : '';

/** Volumes have decimals, which drift apart when they are added. A thousandth of a gigabyte is the least that counts. */
const addVolumes = (...volumes: number[]): number =>
  round(
    volumes.reduce((total, volume) => total + volume, 0),
    3,
  );

/** "1,6" */
export const formatVolume = (volume: number): string => spaceThousands(round(volume, 2)).replace('.', ',');

const giftLinesOf = (contracts: ContractGift[]) => contracts.flatMap(({ donsdeGiga }) => donsdeGiga);

/** From when the person can give again: the day after the last of these gifts ends. */
export function getEndDateContracts(contracts: ContractGift[]): string {
  const ends = giftLinesOf(contracts).map(({ dateFin }) => dateFin);
  const latest = ends[0] && ends.sort().at(-1);
  return latest ? formatCalendarDay(addDays(readDate(latest), 1)) : '';
}

export const totalVolumeOf = (contracts: ContractGift[]): number =>
  addVolumes(...giftLinesOf(contracts).map(({ volume }) => volume));

export const associationIdsOf = (contracts: ContractGift[]): string[] =>
  giftLinesOf(contracts).map(({ idAssociation }) => idAssociation);

/** What a line's tile says that it can give, and what it names as a boost. */
export function volumesOf(line: EligibleLine) {
  const monthly = line.volumeDistribuable ?? 0;
  const boosted = line.volumebooste ?? 0;
  const asNewContract = line.volumeNouveauContrat ?? 0;
  if (monthly <= 0) return { available: 0, boost: 0 };
  return { available: addVolumes(monthly, asNewContract || boosted), boost: boosted || asNewContract };
}

interface GiftTerms {
  idAssociation: string;
  months: number;
  /** The moment of the order. All its dates come from it, so none has expired when it is sent. */
  registrationDate: Date;
}

const giftLine = (
  type: BoostType,
  volume: number,
  { idAssociation, months, registrationDate }: GiftTerms,
): GiftLine => ({
  dateEnregistrement: formatDateToISO(registrationDate),
  dateFin: calculateDonationEndDate(registrationDate, months),
  idAssociation,
  libelleAssociation: getAssociationLibelle(idAssociation, registrationDate.getFullYear()),
  type,
  volume,
});

const boostLines = ({ volumebooste }: EligibleLine, terms: Omit<GiftTerms, 'months'>): GiftLine[] =>
  volumebooste && volumebooste > 0
    ? [giftLine(BoostType.CAMPAGNE_BOOST, volumebooste, { ...terms, months: 1 })]
    : [];

/** The gift of the chosen lines, each with its campaign boost as a gift of its own. */
export const createContractsOfDonGiga = (lines: EligibleLine[], terms: GiftTerms): ContractGift[] =>
  lines.map((line) => {
    const volume = addVolumes((line.volumeDistribuable ?? 0) * terms.months, line.volumeNouveauContrat ?? 0);
    return {
      idContrat: line.idContrat ?? '',
      donsdeGiga: [giftLine(BoostType.STANDARD, volume, terms), ...boostLines(line, terms)],
    };
  });

/** The boosts alone, each for the association to which its line gave last. */
export const createContractsOfDonGigaToBoost = (
  lines: EligibleLine[],
  registrationDate: Date,
): ContractGift[] =>
  lines.map((line) => ({
    idContrat: line.idContrat ?? '',
    donsdeGiga: boostLines(line, { idAssociation: line.idAssociationDernierDon ?? '', registrationDate }),
  }));
