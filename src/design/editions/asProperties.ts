import isString from 'lodash/isString';

import { isRecord } from '@/core/persistence/readRecord';

/** What a property can be given of a value from outside; nothing, where it would not understand it. */
type Reading = (value: unknown) => unknown;

const isNumeric = (value: unknown) =>
  Number.isFinite(typeof value === 'string' && value.trim() ? Number(value) : value);

const number: Reading = (value) => (isNumeric(value) ? Number(value) : undefined);
/** Points, a share such as "50%", or a named size. */
const measure: Reading = (value) => number(value) ?? (typeof value === 'string' ? value : undefined);
const text: Reading = (value) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;
const flag: Reading = (value) => !!value && value !== 'false';
const list: Reading = (value) => (Array.isArray(value) ? value : undefined);
const lists: Reading = (value) => (Array.isArray(value) ? value.filter(Array.isArray) : undefined);
const texts: Reading = (value) => (Array.isArray(value) ? value.filter(isString) : undefined);
const classes: Reading = (value) => texts(value) ?? text(value);
const record: Reading = (value) => (isRecord(value) ? value : undefined);
const handler: Reading = (value) => (typeof value === 'function' ? value : undefined);
/** A flag, or the values that are chosen in a group. */
const choice: Reading = (value) =>
  texts(value) ?? (isString(value) && value !== 'true' && value !== 'false' ? value : flag(value));
/** The last pill of a selector, or the flag that says so of a pill. */
const ending: Reading = (value) => (isRecord(value) ? { message: text(value.message) } : flag(value));
/** Content cannot write an element in an attribute. */
const element: Reading = () => undefined;

const namesBy: [Reading, string][] = [
  [
    number,
    `activeIndex backgroundHeight cellWidth circledWidth codeSize contentSize count customHeight
    debounceSuggestionsTimeout defaultPage edgeSize gap inset length marginSize max maxLength min minLength
    multilineHeight numberOfLines pageSize stickyOffSetBottom stickyOffSetTop`,
  ],
  [measure, 'height size width'],
  [
    text,
    `accessibilityLabel alt avatarSrc backgroundSrc code customIcon customIconLeft defaultValue footer icon iconLeft iconRight iconName iconNameEnd iconNameLeft
    iconNameRight iconTile id name placeholder src statusIconName testId`,
  ],
  [
    flag,
    `accessibilityActivate active arrow autoCorrect autoFocus disabled displayMenu dynamicPlaceholder error extended
    grows horizontal overlap progressBar readOnly`,
  ],
  [choice, 'checked'],
  [ending, 'end'],
  [element, 'action button'],
  [list, 'data suggestions'],
  [lists, 'matrix'],
  [texts, 'edges'],
  [classes, 'typo'],
  [record, 'dataVerifies style validationRules'],
  [handler, 'buttonClick getSuggestions handleSelectItem matching'],
];

const readings = new Map(
  namesBy.flatMap(([reading, names]) => names.split(/\s+/).map((name) => [name, reading] as const)),
);

/** These are shown or reported as they are written, even where they read "false". */
const wordings = new Set(['content', 'description', 'help', 'label', 'text', 'title', 'value']);

function read(name: string, value: unknown) {
  const reading = readings.get(name);
  if (reading) return reading(value);
  if (!wordings.has(name) && (value === 'true' || value === 'false')) return value === 'true';
  // A list or a record in the place of a text would be drawn, and cannot be.
  return typeof value === 'object' ? undefined : value;
}

/**
 * The attributes of content from outside, as components expect their properties. Content may write a number or a
 * flag as a text, and the phone's views stop the application for a value of the wrong kind.
 */
export const asProperties = (attributes: Record<string, unknown>): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(attributes)
      .map(([name, value]) => [name, read(name, value)] as const)
      .filter(([, value]) => value !== undefined),
  );
