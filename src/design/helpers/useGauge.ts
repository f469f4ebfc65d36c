import type { IconColor } from '../components/Icon';
import { getColorStyle, type ColorToken } from '../theme';
import { t } from '../wording.fr';

/** What a password must hold; a rule that is absent asks nothing. */
export interface ValidationRules {
  length?: { min?: number; max?: number };
  specialChars?: boolean;
  number?: boolean;
  uppercase?: boolean;
  lowercase?: boolean;
}

type Rule = keyof ValidationRules;

const holds: Record<Exclude<Rule, 'length'>, RegExp> = {
  // Everything but letters without accents, digits and "_".
  specialChars: /\W/,
  number: /[0-9]/,
  uppercase: /[A-Z]/,
  lowercase: /[a-z]/,
};

function isMet(rule: Rule, rules: ValidationRules, text: string): boolean {
  if (!rules[rule]) return false;
  if (rule !== 'length') return holds[rule].test(text);
  const { min, max } = rules.length ?? {};
  return text.length >= (min || 0) && text.length <= (max || Infinity);
}

function lengthText({ min, max }: { min?: number; max?: number } = {}): string {
  if (min != null && max != null) return t('design.password.between', { min: `${min}`, max: `${max}` });
  if (min) return t('design.password.minimum', { min: `${min}` });
  return max ? t('design.password.maximum', { max: `${max}` }) : '';
}

function strengthOf(share: number): { width: `${number}%`; color: ColorToken } {
  if (!share) return { width: '0%', color: 'NEUTRAL_FADE' };
  if (share <= 0.5) return { width: '50%', color: 'ERROR' };
  return share < 1 ? { width: '75%', color: 'WARNING' } : { width: '100%', color: 'SUCCESS' };
}

interface RuleState {
  isVerify: boolean;
  color: IconColor;
}

/** How strong a password is: the state of each rule, and the bar that sums them up. */
export function useGauge(rules: ValidationRules = {}, text = '') {
  const stateOf = (rule: Rule): RuleState =>
    isMet(rule, rules, text) ? { isVerify: true, color: 'SUCCESS' } : { isVerify: false, color: 'NEUTRAL' };
  const active = Object.values(rules).filter(Boolean).length;
  const states = {
    isLengthVerify: stateOf('length'),
    isSpecialCharsVerify: stateOf('specialChars'),
    isNumberVerify: stateOf('number'),
    isUppercaseVerify: stateOf('uppercase'),
    isLowerercaseVerify: stateOf('lowercase'),
  };
  const met = Object.values(states).filter((state) => state.isVerify).length;
  const { width, color } = strengthOf(active && met / active);
  return {
    ...states,
    LengthvalidationRulesText: lengthText(rules.length),
    widthGauge: width,
    colorGauge: () => getColorStyle(color),
  };
}
