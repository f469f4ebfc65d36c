import { members } from './members';
import { getColorStyle } from './theme';

/**
 * Names that editions offer beside their components. Nothing that is drawn on a phone reads them: they serve
 * tools that inspect a screen, and pages that share the design system's style sheets.
 */
// prettier-ignore
const ownNames = members(
  'Accordion', 'AccordionItem', 'AccordionHeader', 'AccordionBody', 'AutoLayout', 'AutoLayoutWrapper',
  'AutoComplete', 'AutoCompleteItem', 'AutoCompleteItemNative', 'AutoCompleteMenuNative',
  'AutoCompleteMenu', 'StatusState', 'Badge', 'BadgeTextDirection', 'BadgeColor', 'Box', 'BoxMarkup',
  'BoxItem', 'BoxItemSize', 'BoxHeader', 'BoxContent', 'BoxFooter', 'BoxTableContainer', 'Breadcrumb',
  'BreadcrumbItem', 'Button', 'ButtonList', 'ButtonColor', 'ButtonMarkup', 'ButtonType', 'Card',
  'CardImage', 'CardContent', 'CircleIcon', 'Checkbox', 'CheckboxesList', 'Columns', 'ColumnsItem',
  'Container', 'ContentSize', 'Countdown', 'Disclaimer', 'DisclaimerItem', 'Divider', 'Fab', 'Hero', 'Icon',
  'Image', 'InfoBlock', 'InfoBlockStatus', 'InfoBlockHeader', 'InfoBlockContent', 'InfoBlockAction',
  'Input', 'InputType', 'InputStatus', 'InputKeyboardAppearance', 'InputAutoCapitalize',
  'InputAutoCompleteType', 'InputTextContentType', 'InputKeyboardType', 'Link', 'List', 'ListItem',
  'ListItemDescription', 'ListIconStatus', 'Loader', 'Menu', 'MenuItem', 'SubMenuItem', 'MenuScrolling',
  'MenuLink', 'Modal', 'ModalMarkup', 'ModalFooter', 'ModalCtaMarkup', 'ModalTitle', 'Navbar',
  'NavbarBrand', 'NavbarDropdown', 'NavbarDropdownSection', 'NavbarItem', 'NavbarLinks', 'NavbarLink',
  'NavbarMenu', 'NavbarStart', 'NavbarExtras', 'NavbarEnd', 'NavbarDivider', 'NavbarAccordionItem',
  'NavbarItemMarkup', 'Options', 'OptionsItem', 'Pagination', 'PlanPricingPlanPricePrice', 'Popover',
  'Price', 'PriceLevel', 'PriceVariant', 'PricingPlan', 'PricingPlanItem', 'PricingPlanItems',
  'PricingPlanHeader', 'PricingPlanProduct', 'PricingPlanExtra', 'PricingPlanSticker', 'PricingPlanPrice',
  'PricingTable', 'PricingTableExtra', 'ProductTour', 'Progress', 'ProgressItem', 'ProgressRadial',
  'ProgressRadialItem', 'Otp', 'Radio', 'RadioList', 'Rows', 'RowsItem', 'ScrollView', 'Section', 'Select',
  'SelectOption', 'Selector', 'SelectorIOtem', 'Slice', 'SliceList', 'SliceCta', 'SliceContent',
  'SliceIcon', 'SliceBody', 'SliceImage', 'Slider', 'SliderItem', 'Spacer', 'SpacerSize', 'StatusIcon',
  'Stepper', 'StepperStep', 'StepperStepMarkup', 'Sticker', 'StickerVariant', 'StickerMarkup', 'Switch',
  'Table', 'TableHead', 'TableBody', 'TableTr', 'TableTh', 'TableTd', 'Tabs', 'TabsItem', 'Tag',
  'TagVariant', 'TagList', 'Text', 'TextIcon', 'TextLevels', 'TextMarkup', 'TextIconMarkup', 'Textarea',
  'Tile', 'Timeline', 'TimelineItem', 'TimelineContent', 'TimelineMarker', 'Title', 'ToasterProvider',
  'Toolbar', 'ToolbarSpace', 'ToolbarItem', 'ToolbarGroup', 'View', 'SenderEnum', 'SegmentControl',
  'SegmentControlItem', 'Headline', 'Alert', 'Chips', 'ChipsList', 'Range',
);

/** The name that each component shows to tools: its own, with one exception. */
export const ComponentName = { ...ownNames, PricingPlanFooter: 'PricingPlanfooter' } as const;

export const TextMarkup = { P: 'p', SPAN: 'span', DIV: 'div', A: 'a' } as const;

/** The value under a name, for names from outside: a table's own keys only. */
const find = (table: Record<string, string>, name = '') =>
  Object.hasOwn(table, name) ? table[name] : undefined;

const boldClasses = {
  TEXT_WEIGHT_NORMAL: 'has-text-weight-normal',
  TEXT_WEIGHT_MEDIUM: 'has-text-weight-medium',
  TEXT_WEIGHT_SEMIBOLD: 'has-text-weight-semibold',
};

/** Takes a member's name ("TEXT_WEIGHT_NORMAL"), not its value. */
export const getTypographyBoldClassName = (name?: string) => find(boldClasses, name);

/** The class of each of these names is the name in small letters, behind a prefix; any other name has none. */
const classesOf =
  (names: string, prefix = '') =>
  (name = '') =>
    names.split(' ').includes(name) ? prefix + stemOf(name) : '';

const stemOf = (name: string) => name.toLowerCase().replace('_', '-');

export const getLoadingClassName = classesOf('LOADING LOADED');
export const getVariantClassName = classesOf('MAIN ACCENT PRIMARY SECONDARY GHOST INFO');
export const getTextClassName = classesOf('MAIN ACCENT INFO WHITE NEUTRAL SUCCESS WARNING ERROR', 'text-');

// The classic line's, which its editions offer under the usual names.

export const ClassicComponentName = {
  ...ComponentName,
  ...members('ChatWindow', 'ChatWindowBody', 'ChatWindowFooter', 'ChatWindowHeader', 'ChatWindowMenu'),
  ...members('ChatWindowMessage', 'DeletableNotification', 'Notification'),
};

export const getAlertClassName = classesOf('SUCCESS INFO WARNING ERROR DANGER PRIMARY TERTIARY');
export const getClassicVariantClassName = classesOf('PRIMARY SECONDARY TERTIARY');
export const getClassicTextClassName = classesOf(
  'PRIMARY SECONDARY TERTIARY WHITE GREY GREY_LIGHT GREY_DARK SUCCESS WARNING ERROR INFO',
  'text-',
);
export const getBackgroundClassName = (token = '') =>
  getColorStyle(token) ? `background-${stemOf(token)}` : '';

/** The class of a state, and that of a modifier. */
export const is = (word: string) => `is-${word}`;
export const has = (word: string) => `has-${word}`;

/** Only web pages bring a style sheet with hashed names: here nothing is `styled`, and classes stay as they are. */
export const useTesseraContext = () => ({ styled: false });
export const hashClass = (_styled: boolean, classes: string) => classes;
