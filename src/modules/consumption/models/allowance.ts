import type { Maybe } from '@/core/types/Answered';
import type { DataCounter, VoiceCounter } from '@/core/types/consumption';
import { safeDivision } from '@/core/utils/numbers';

import { TypeBlocage } from '../enums';
import { isMainCounter } from './counters';
import { t } from './wording.fr';

/** A total that has no end. */
export const unlimited = Infinity;

/** What a counter allows. The gateway writes -1 for no end; a plan's own counter may also say it in words. */
export const totalOf = (counter: DataCounter | VoiceCounter): Maybe<number> =>
  counter.quantiteTotale === -1 || (isMainCounter(counter) && counter.typeBlocage === TypeBlocage.UNLIMITED)
    ? unlimited
    : counter.quantiteTotale;

/** The same for a counter of a box, which has a field for no end. */
export const boxTotalOf = (isUnlimited: Maybe<boolean>, total: number): number =>
  isUnlimited || total === -1 ? unlimited : total;

/** A total as its counter writes quantities, such as "20 Go", "2h" or "10,00 €", or "illimité". */
export const limitText = (total: number, write: (quantity: number) => string): string =>
  total === unlimited ? t('modules.consumption.unlimited') : write(total);

/** In per cent. The ring of what has no end is closed. */
export const shareOf = (used: number, total: number): number =>
  total === unlimited ? 100 : safeDivision(used, total) * 100;
