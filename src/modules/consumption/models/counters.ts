import type { Maybe } from '@/core/types/Answered';
import type { DataCounter, VoiceCounter } from '@/core/types/consumption';

import { CompteurConsoMobileDataType } from '../enums';

const { PRINCIPALE, RECHARGE } = CompteurConsoMobileDataType;
const travelZones: Maybe<string>[] = ['RDM_PASS', 'EU_CAN', 'PASS_MAGHREB', 'PASS_CONFORT'];

const isAdditional = ({ type }: DataCounter) => type === 'ADDITIONNELLE';
const countsAlone = ({ modeValorisation }: DataCounter) => modeValorisation === 'DECOMPTE';
const isBought = (counter: DataCounter) => counter.type === RECHARGE && countsAlone(counter);

export const isMainCounter = ({ type }: DataCounter): boolean => type === PRINCIPALE;

export const isMainVoiceCounter = ({ type }: VoiceCounter): boolean => type === PRINCIPALE;

/** The part of the main counter that may be used abroad. */
export const isMainRoamingCounter = (counter: DataCounter): boolean =>
  isAdditional(counter) && counter.modeValorisation === 'LIE_AU_COMPTEUR_PRINCIPAL';

export const isOption = (counter: DataCounter): boolean => isAdditional(counter) && countsAlone(counter);

/** A travel pass. */
export const isRefillsTravel = (counter: DataCounter): boolean =>
  isBought(counter) &&
  counter.typeBlocage === 'BLOCAGE' &&
  !!counter.zonesGeographiques?.some((zone) => travelZones.includes(zone?.codeZoneGeographique));

export const isRecharge = (counter: DataCounter): boolean => isBought(counter) && !isRefillsTravel(counter);

const hasDataLeft = ({ quantiteConsommee, quantiteTotale }: DataCounter) =>
  quantiteConsommee != null && quantiteTotale != null && quantiteConsommee < quantiteTotale;

const instantOf = (date: Maybe<string>, withoutDate: number) => Date.parse(date ?? '') || withoutDate;

/** The order in which refills are used: those with data left first, and of them the oldest. */
export const sortRecharge = (a: DataCounter, b: DataCounter): number =>
  Number(hasDataLeft(b)) - Number(hasDataLeft(a)) ||
  instantOf(a.dateDebutValidite, Number.MAX_SAFE_INTEGER) -
    instantOf(b.dateDebutValidite, Number.MAX_SAFE_INTEGER);

/** The latest video first. */
export const sortVOD = (a: { dateDebut?: Maybe<string> }, b: { dateDebut?: Maybe<string> }): number =>
  instantOf(b.dateDebut, 0) - instantOf(a.dateDebut, 0);
