/*
 * Rates a Wi-Fi key for the strength bar. One validator checks the five rules, and their results
 * are weighed into a stage and a colour, the strongest stage first.
 */
import {
  DIGITS,
  LENGTH_8,
  LENGTH_18,
  LOWERCASE,
  setupValidator,
  UPPERCASE,
} from '@/core/utils/passwordRules';
import { StatusState } from '@/design/app';

/** Each stage is the filled share of the strength bar, in per cent. */
export enum ProgressStage {
  NONE = 0,
  NOT_ENOUGH = 33,
  ENOUGH_VALID = 66,
  ALL_VALID = 100,
}

export const wifiKeyValidator = setupValidator([LENGTH_8, LENGTH_18, DIGITS, LOWERCASE, UPPERCASE]);

/** How strong a Wi-Fi key is. */
export function updateProgress(password: string): { pourcent: ProgressStage; color: StatusState } {
  const rules = wifiKeyValidator.validate(password).rulesValidated;
  const caseCount = [rules.LOWERCASE, rules.UPPERCASE].filter(({ validate }) => validate).length;
  const isMixed = rules.DIGITS.validate && caseCount > 0;
  // Variety can make up for length: `Abcdefghijk1` has 12 characters and both cases, so it is long
  // enough, while `abcdefghijk1` would need 18.
  const isLong = rules.LENGTH_18.validate || (password.length >= 12 && caseCount === 2);

  if (isMixed && isLong) return { pourcent: ProgressStage.ALL_VALID, color: StatusState.SUCCESS };
  if (isMixed && rules.LENGTH_8.validate)
    return { pourcent: ProgressStage.ENOUGH_VALID, color: StatusState.WARNING };
  return { pourcent: password ? ProgressStage.NOT_ENOUGH : ProgressStage.NONE, color: StatusState.ERROR };
}
