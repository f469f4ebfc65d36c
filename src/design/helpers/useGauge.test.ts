import { getColorStyle } from '../theme';
import { useGauge, type ValidationRules } from './useGauge';

const threeRules = { length: { min: 8, max: 20 }, number: true, uppercase: true };

it.each<[ValidationRules | undefined, string, string, string]>([
  [undefined, 'Secret1!', '0%', 'NEUTRAL_FADE'],
  [threeRules, 'abc', '0%', 'NEUTRAL_FADE'],
  [threeRules, 'Abcdefgh', '75%', 'WARNING'],
  [threeRules, 'Abcdefg1', '100%', 'SUCCESS'],
  [threeRules, 'Abcdefg1'.repeat(3), '75%', 'WARNING'],
  [{ number: true, lowercase: true }, '123', '50%', 'ERROR'],
  [{ specialChars: true }, 'a_1', '0%', 'NEUTRAL_FADE'],
  [{ specialChars: true }, 'é', '100%', 'SUCCESS'],
  [{ length: { min: 2, max: 0 } }, 'abcdef', '100%', 'SUCCESS'],
])('with the rules %j, "%s" fills %s of the bar in %s', (rules, text, width, color) => {
  const gauge = useGauge(rules, text);
  expect(gauge.widthGauge).toBe(width);
  expect(gauge.colorGauge()).toBe(getColorStyle(color));
});

it.each([
  [{ min: 8, max: 20 }, 'Entre 8 et 20 caractères'],
  [{ min: 0, max: 20 }, 'Entre 0 et 20 caractères'],
  [{ min: 8 }, 'Minimum 8 caractères'],
  [{ max: 20 }, 'Maximum 20 caractères'],
  [{ min: 0 }, ''],
])('says a length of %j as "%s"', (length, text) => {
  expect(useGauge({ length }).LengthvalidationRulesText).toBe(text);
});
