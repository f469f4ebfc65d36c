import isPlainObject from 'lodash/isPlainObject';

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
const classes: Reading = (value) => list(value) ?? text(value);
const record: Reading = (value) => (isPlainObject(value) ? value : undefined);
const handler: Reading = (value) => (typeof value === 'function' ? value : undefined);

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
    `accessibilityLabel alt code customIcon customIconLeft defaultValue icon iconName iconNameEnd iconNameLeft
    iconNameRight iconTile id name placeholder statusIconName testId`,
  ],
  [flag, 'accessibilityActivate active autoCorrect autoFocus disabled readOnly'],
  [list, 'data edges matrix overlap suggestions'],
  [classes, 'typo'],
  [record, 'dataVerifies look style validationRules'],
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
  return value ?? undefined;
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
