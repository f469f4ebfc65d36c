/*
 * Lets customers give mobile data to associations. One field tells whether a customer can give,
 * one sums up what is available and already given, and one registers an order. All three start
 * from giverOf, which finds the customer's giving lines. Registering checks the whole order first
 * and then empties the allowances used on those lines, which are the figures that the summary
 * reads.
 */
import { addDays } from 'date-fns/addDays';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { differenceInCalendarMonths } from 'date-fns/differenceInCalendarMonths';
import { endOfMonth } from 'date-fns/endOfMonth';
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';

import { round } from '@/core/utils/numbers';
import { BoostType } from '@/modules/gigaDon/types';
import type { ContractGift, GiftLine, GiftSummary } from '@/modules/gigaDon/types';

import { book } from '../../book';
import { GatewayError } from '../../gateway/GatewayError';
import { contractOf, ofPerson } from '../../gateway/RootField';
import type { Customer } from '../../people/Customer';
import { perCustomer } from '../Feature';
import type { Feature } from '../Feature';
import { associations } from './associations';

/** Volumes are in gigabytes. */
interface GivingLine {
  id: string;
  /**
   * What the line can give for each month of a gift. It drops to 0 once a standard gift is
   * registered.
   */
  monthly: number;
  boost: number;
  /**
   * A one-off extra, added once to a standard gift however many months it lasts.
   */
  asNewContract: number;
  gifts: GiftLine[];
}

interface Giver {
  longestMonths: number;
  lines: GivingLine[];
}

const day = (date: Date) => format(date, 'yyyy-MM-dd');

/**
 * The defaults describe a line with nothing to give and nothing given; the facts override them.
 */
const line = (id: string, facts: Partial<GivingLine>): GivingLine => ({
  id,
  monthly: 0,
  boost: 0,
  asNewContract: 0,
  gifts: [],
  ...facts,
});

/**
 * Runs from today to the end of the current month, whatever the day on which it is built.
 */
const runningGift = (volume: number): GiftLine => ({
  dateEnregistrement: day(new Date()),
  dateFin: day(endOfMonth(new Date())),
  idAssociation: '2',
  libelleAssociation: 'Le Fil des aînés',
  type: BoostType.STANDARD,
  volume,
});

/** Everybody else can't give. */
const givers: Record<string, () => Giver> = {
  // Covers three cases: a line with a boost, one with an extra for a new contract, and one that
  // has already given. The summary starts with 6.6 to give, 1 given and a boost of 2.
  claire: () => ({
    longestMonths: 6,
    lines: [
      line('81001001', { monthly: 5, boost: 2 }),
      line('81001002', { monthly: 1.6, asNewContract: 3 }),
      line('81001003', { gifts: [runningGift(1)] }),
    ],
  }),
  hugo: () => ({ longestMonths: 6, lines: [line('81002001', { boost: 4, gifts: [runningGift(2)] })] }),
  malik: () => ({ longestMonths: 1, lines: [line('81004001', { monthly: 1 })] }),
  yanis: () => ({ longestMonths: 2, lines: [line('81012001', { monthly: 10 })] }),
};

/**
 * A customer whose scope has no entry gets undefined, which the fields below read as not eligible.
 */
export const giverOf = perCustomer(({ scope }) => givers[scope]?.());

/**
 * Rounding removes the noise of binary fractions. Without it, 1.6 × 3 gives 4.800000000000001, and
 * the exact comparison in isAllowed would refuse a correct gift.
 */
const sum = (volumes: number[]) =>
  round(
    volumes.reduce((total, volume) => total + volume, 0),
    3,
  );
const givenBy = ({ gifts }: GivingLine) => sum(gifts.map(({ volume }) => volume));

function summaryOf(customer: Customer, { longestMonths, lines }: Giver): GiftSummary {
  // Dates written as yyyy-MM-dd sort correctly as plain strings, so the last one is the latest end
  // among the lines. If it is 31 January, the next gift is possible from 1 February; without any
  // gift the date is null.
  const lastDay = lines
    .flatMap(({ gifts }) => gifts.map(({ dateFin }) => dateFin))
    .sort()
    .at(-1);
  return {
    volumeDistribuable: sum(lines.map(({ monthly }) => monthly)),
    volumeDistribue: sum(lines.map(givenBy)),
    volumeboosteGlobal: sum(lines.map(({ boost }) => boost)),
    dateProchainDon: lastDay ? day(addDays(parseISO(lastDay), 1)) : null,
    dureeDonMaximale: longestMonths,
    contratsEligibles: lines.map((giving) => ({
      idContrat: giving.id,
      numeroLigneMobile: contractOf(customer, giving.id).numeroTel,
      volumeDistribuable: giving.monthly,
      volumebooste: giving.boost,
      volumeNouveauContrat: giving.asNewContract,
      volumeDistribue: givenBy(giving),
      idAssociationDernierDon: giving.gifts.at(-1)?.idAssociation ?? null,
    })),
  };
}

/**
 * The volume isn't free: a gift must carry exactly what the line offers for its duration. For
 * 81001002 over three months that is 1.6 × 3 + 3 = 7.8.
 */
function isAllowed(
  gift: GiftLine,
  { monthly, boost, asNewContract }: GivingLine,
  longestMonths: number,
): boolean {
  const start = parseISO(gift.dateEnregistrement);
  // Counts both the first and the last month: from 15 January to 31 March the difference is 2, so
  // the gift lasts 3 months.
  const months = differenceInCalendarMonths(parseISO(gift.dateFin), start) + 1;
  // The phone may be in another time zone.
  const isOfToday = Math.abs(differenceInCalendarDays(start, new Date())) <= 1;
  const isKnown = associations.some(({ idAssociation }) => idAssociation === gift.idAssociation);
  if (!isOfToday || !isKnown) return false;
  // A boost is given whole and within a single calendar month. A boost of 0 has nothing left, so a
  // second attempt fails.
  if (gift.type === BoostType.CAMPAGNE_BOOST) return months === 1 && boost > 0 && gift.volume === boost;
  return (
    monthly > 0 &&
    months >= 1 &&
    months <= longestMonths &&
    gift.volume === sum([monthly * months, asNewContract])
  );
}

/** Takes all of an order, or nothing. */
function register(giver: Giver | undefined, contracts: ContractGift[]) {
  // Refusing an empty order also ensures that contracts[0] exists for the id at the end.
  if (!giver || contracts.length === 0) throw new GatewayError('Don refusé');
  // Every contract is checked before the first change is booked, so one bad gift refuses the order
  // and leaves the lines as they were.
  const checked = contracts.map(({ idContrat, donsdeGiga }) => {
    const giving = giver.lines.find(({ id }) => id === idContrat);
    if (!giving || !donsdeGiga.every((gift) => isAllowed(gift, giving, giver.longestMonths))) {
      throw new GatewayError('Don refusé');
    }
    return donsdeGiga.map((gift) => ({ giving, gift }));
  });
  for (const { giving, gift } of checked.flat()) {
    // A standard gift uses up the monthly volume and the extra for a new contract, and leaves the
    // boost for a gift of its own. A boost does the reverse.
    const given = gift.type === BoostType.STANDARD ? { monthly: 0, asNewContract: 0 } : { boost: 0 };
    // Changes the giver's own line object, so a later summary shows the gift. The gifts are read
    // at the time of booking, so two gifts on one line are both kept.
    book(() => Object.assign(giving, given, { gifts: [...giving.gifts, gift] }));
  }
  return { id: `DON-${contracts[0]!.idContrat}` };
}

export const dataGifts: Feature = {
  fields: {
    consulterEligibiliteDonGiga: ofPerson((customer) => ({ eligible: !!giverOf(customer) })),
    rechercherDonsDeGiga: ofPerson((customer) => {
      const giver = giverOf(customer);
      // Somebody who can't give gets an empty list rather than an error.
      return { donsDeGiga: giver ? [summaryOf(customer, giver)] : [] };
    }),
    enregistrerDonsDeGiga: ofPerson((customer, { args }) =>
      register(giverOf(customer), args.contrats as ContractGift[]),
    ),
  },
};
