import isFunction from 'lodash/isFunction';
import isString from 'lodash/isString';
import pickBy from 'lodash/pickBy';

import { isRecord } from '@/core/persistence/readRecord';

import { asStyle } from './asStyle';
import { measure, number, readBy, text } from './readings';
import type { Reading } from './readings';

const flag: Reading = (value) => !!value && value !== 'false';
const list: Reading = (value) => (Array.isArray(value) ? value : undefined);
const lists: Reading = (value) => (Array.isArray(value) ? value.filter(Array.isArray) : undefined);
const texts: Reading = (value) => (Array.isArray(value) ? value.filter(isString) : undefined);
const classes: Reading = (value) => texts(value) ?? text(value);
const record: Reading = (value) => (isRecord(value) ? value : undefined);
/** A flag, or the values that are chosen in a group. */
const choice: Reading = (value) =>
  texts(value) ?? (isString(value) && value !== 'true' && value !== 'false' ? value : flag(value));
/** The last pill of a selector, or the flag that says so of a pill. */
const ending: Reading = (value) => (isRecord(value) ? { message: text(value.message) } : flag(value));
const style: Reading = (value) => (isRecord(value) ? asStyle(value) : undefined);
/** Shown or reported as it is written, even where it reads "false". A list or a record cannot be drawn. */
const wording: Reading = (value) => (typeof value === 'object' ? undefined : value);
/** What a component reads for itself, and no view of the phone does. */
const plain: Reading = (value) => (value === 'true' || value === 'false' ? value === 'true' : wording(value));
/** In euros, perhaps with a comma. */
const amount: Reading = (value) => number(typeof value === 'string' ? value.replace(',', '.') : value);
/** A distance from this edge, or the flag that something stands there. */
const edge: Reading = (value) => number(value) ?? plain(value);

const read = readBy([
  [
    number,
    `activeIndex backgroundHeight cellWidth circledWidth codeSize contentSize count customHeight
    debounceSuggestionsTimeout defaultPage dim edgeSize gap inset length marginSize max maxLenght maxLength
    maxLines min minLength multilineHeight numberOfLines pageSize percent secondPercent slop stickyOffSetBottom
    stickyOffSetTop`,
  ],
  [amount, 'amount oldAmount'],
  [edge, 'bottom left right top'],
  [measure, 'height size width'],
  [
    text,
    `accessibilityHint accessibilityLabel alt aria-label autoCapitalize autoCompleteType avatarSrc
    backgroundSrc code customIcon customIconLeft defaultValue footer icon iconLeft iconRight iconName
    iconNameEnd iconNameLeft iconNameRight iconTile id keyboardType keyType name placeholder role src
    statusIconName testID testId verticalAlign`,
  ],
  [
    flag,
    `accessibilityActivate accessible active aria-hidden arrow autoCorrect autoFocus disabled displayMenu
    dynamicPlaceholder error extended grows horizontal multiline overlap progressBar readOnly`,
  ],
  [choice, 'checked'],
  [ending, 'end'],
  [list, 'data suggestions'],
  [lists, 'matrix'],
  [texts, 'edges'],
  [classes, 'typo'],
  [record, 'dataVerifies validationRules'],
  [style, 'style'],
  [wording, 'content description help label text title value'],
  [
    plain,
    `across activated alert align animation arrowAlign arrowDirection autolayout avatar avatarDirection
    background backgroundColor badge badgeContent bars bodyItems bordered bounce boxed buttonContent
    buttonText buttonVariant centerContent centered circled closable closeIcon closeable color colors
    columnPadding contain contained contentLink ctaContent current deadline deletable direction disk
    display done doted eager event expandable expanded fine firstExtremLegend flag flat flexable floating
    format front full fullBleed fullheight fullwidth gapless grouped growing hasIcon hat headerItems
    heading headingTypo hideCents hideCloseButton horizontalMobile horizontalTile href huge iconColor
    iconSize idle info inline inlined inputValue inverted isBarsOut isLoading item justify keyboardStyle
    labelValueCursorMax labelValueCursorMin leftBorder level link loading longCta look marginless markup
    mention multiple narrow neutralStrike offset open outlined overline paddingless panel patternValidator
    period position pressWhileLoading pulledLeft pulledRight quiet read readonly refresh
    refreshControlColor required reversed roomy row sample scrollDirection scrollable secondAlert
    secondExtremLegend secondValue secondValueColor securityGauge selected sender senderName
    shadowLess shadowless showCents showNextSlide skeleton small spaced stacked startsEmpty status
    statusPosition step sticker stickerVariant sticky stretched striked subtitle suptitle swipable
    tagAmount tagSymbol tertiary textColor textContent textContentType tile tinted titleSup titled to
    triggerContent type unboxed undone uniqueLegend variant verticalCenter verticalCentered
    verticalPaddingless wide`,
  ],
]);

/**
 * The attributes of content from outside, as components expect their properties. Content may write a number or a
 * flag as a text. Components hand what they don't know to the phone's views, which stop the application for a value
 * of the wrong kind, past every error boundary: so only the names above pass, and functions, which no content can
 * write.
 */
export const asProperties = (attributes: Record<string, unknown>): Record<string, unknown> => ({
  ...read(attributes),
  ...pickBy(attributes, isFunction),
});
