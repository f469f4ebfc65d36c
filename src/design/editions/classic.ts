/**
 * The line of the design system that feature packages draw with: older names for properties, colours by rank.
 * Every edition below it re-exports this list, and names again what differs.
 */
export {
  SafeAreaProvider,
  SafeAreaView,
  useSafeAreaFrame,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';

export { TesseraContext, TesseraProvider } from '../TesseraThemeProvider';
export { getBackgroundStyle, getColorStyle } from '../theme';
export {
  getTypographyBoldStyle,
  setTypographyAlign,
  setTypographyColor,
  TextLevels,
  TypographyAlign,
  TypographyBold,
} from '../typography';
export {
  ClassicComponentName as ComponentName,
  getAlertClassName,
  getBackgroundClassName,
  getClassicTextClassName as getTextClassName,
  getClassicVariantClassName as getVariantClassName,
  getLoadingClassName,
  getTypographyBoldClassName,
  TextMarkup,
} from '../names';
export { Alignable, Justifiable } from '../helpers/alignment';
export { IconName } from '../icons/iconNames';
export { AlertState, getAlertIconName, getAlertStyle } from './classic/alerts';
export { getTextStyle, TesseraColor, TesseraColor as BadgeColor } from './classic/colors';
export {
  getAlignStyle,
  getJustifyStyle,
  SpacerSize,
  StickyPosition,
  StickyPosition as StickyEnum,
} from './classic/placing';
export { HeadlineLevel, TypographyColor, TypographyTransform } from './classic/typography';
export { getVariantStyle, VariantState } from './classic/variants';

// Fields, choices, and ways from one page to another.
export {
  InputAutoCapitalize,
  InputAutoCompleteType,
  InputKeyboardAppearance,
  InputKeyboardType,
  InputStatus,
  InputTextContentType,
  InputType,
} from '../helpers/inputEnums';
export { defaultMatching, getLabel } from '../helpers/useSuggestions';
export {
  AutoCompleteItemNative as AutoCompleteItem,
  AutoCompleteMenuNative as AutoCompleteMenu,
} from '../components/AutoCompleteMenu';
export { Breadcrumb, BreadcrumbItem } from '../components/Breadcrumb';
export { Options, OptionsItemVariant } from '../components/Options';
export { FirstOptionsItem as OptionsItem } from './classic/FirstOptionsItem';
export { Pagination } from '../components/Pagination';
export { RadioList } from '../components/RadioList';
export { Range } from '../components/Range';
export { SegmentControl, SegmentControlItem } from '../components/SegmentControl';
export { Select } from '../components/Select';
export { SelectOption } from '../components/SelectOption';
export { Selector, SelectorItem } from '../components/Selector';
export { ContentSize } from '../components/Slider';
export { AutoComplete } from './classic/AutoComplete';
export { Checkbox } from './classic/Checkbox';
export { Input } from './classic/Input';
export { Otp } from './classic/Otp';
export { Radio } from './classic/Radio';
export { Slider, SliderItem } from './classic/Slider';
export { Switch } from './classic/Switch';
export { Tabs, TabsItem } from './classic/Tabs';
export { Textarea } from './classic/Textarea';

// Overlays, messages, progress, prices and the chat.
export { ChatWindow, ChatWindowHeader, ChatWindowMenu } from '../components/ChatWindow';
export { ChatWindowMessage, SenderEnum } from '../components/ChatWindowMessage';
export { DeletableNotification } from '../components/DeletableNotification';
export { ModalFooter } from '../components/Modal';
export { Popover, PopoverDirection } from '../components/Popover';
export {
  PricingPlanFooter,
  PricingPlanFooter as PricingPlanfooter,
  PricingPlanItems,
  PricingPlanSticker,
} from '../components/PricingPlan';
export { ArrowAlign, ArrowDirection, AvatarDirection, ProductTour } from '../components/ProductTour';
export { Timeline, TimelineItem, TimelineItemContext, TimelineMarker } from '../components/Timeline';
export {
  ToasterAlertPosition as ToasterPosition,
  ToasterContext,
  type ToasterOptions as ToastOptions,
} from '../components/ToasterContext';
export { CountdownFormat, CountdownUnite, getFormatWidth } from '../helpers/countdown';
export { loaderLogoAnimationNoText } from '../helpers/logoAnimations';
export { loaderLogoAnimation } from '../helpers/titledLogoAnimation';
export { Alert } from './classic/Alert';
export { getInfoColorStyle } from './classic/alerts';
export { ChatWindowBody } from './classic/ChatWindowBody';
export { ChatWindowFooter } from './classic/ChatWindowFooter';
export { Countdown } from './classic/Countdown';
export { Loader } from './classic/Loader';
export { Modal, ModalCtaMarkup, ModalMarkup } from './classic/Modal';
export { ModalTitle } from './classic/ModalTitle';
export { Notification } from './classic/Notification';
export { checkCents, Price, PriceLevel, PriceVariant } from './classic/Price';
export { PricingTable, PricingTableExtra } from './classic/PricingTable';
export { Progress, ProgressItem } from './classic/Progress';
export { ProgressRadial, ProgressRadialItem } from './classic/ProgressRadial';
export { Stepper, StepperStep, StepperStepMarkup } from './classic/Stepper';
export { TimelineContent } from './classic/TimelineContent';
export { ToasterProvider } from './classic/ToasterProvider';

// Texts, icons, buttons, layout, boxes, lists and labels.
export { AccordionBody, AccordionHeader } from '../components/Accordion';
export {
  AutoLayout,
  AutoLayoutWrapper,
  DEFAULT_SPACING_MATRIX,
  SpacingMatrixMode,
} from '../components/AutoLayout';
export { BoxFooter } from '../components/Box';
export { BoxHeader } from '../components/BoxHeader';
export { ButtonList } from '../components/ButtonList';
export { Card, CardImage } from '../components/Card';
export { Chips, ChipsContext, ChipsList } from '../components/Chips';
export { Container } from '../components/Container';
export { BadgeTextDirection, Counter as Badge } from '../components/Counter';
export { Divider } from '../components/Divider';
export { Fab } from '../components/Fab';
export { Headline } from '../components/Headline';
export { Image } from '../components/Image';
export {
  InfoBlock,
  InfoBlockAction,
  InfoBlockContent,
  InfoBlockHeader,
  InfoBlockStatus,
} from '../components/InfoBlock';
export { Link } from '../components/Link';
export { List } from '../components/List';
export { Menu, MenuItem, MenuLink } from '../components/Menu';
export { Rows } from '../components/Rows';
export { ScrollDirectionEnum, ScrollView } from '../components/ScrollView';
export { Slice, SliceContent, SliceCta, SliceIcon } from '../components/Slice';
export { Spacer } from '../components/Spacer';
export { Table, TableBody, TableHead, TableTd, TableTh, TableTr } from '../components/Table';
export { TagList } from '../components/Tag';
export { Text } from '../components/Text';
export { Title, TitleLevels } from '../components/Title';
export { Accordion, AccordionContext, AccordionItem } from './classic/Accordion';
export { Box, BoxContent, BoxItem, BoxItemSize, BoxMarkup } from './classic/Box';
export { Button, ButtonColor, ButtonMarkup, ButtonType } from './classic/Button';
export { CardContent } from './classic/CardContent';
export { Columns, ColumnsItem } from './classic/Columns';
export { Disclaimer, DisclaimerItem } from './classic/Disclaimer';
export { Hero } from './classic/Hero';
export { Icon, IconColor, IconSize } from './classic/Icon';
export { IconPosition, IconStatus, IconStatusPosition } from './classic/IconForms';
export { ListIconStatus, ListItem, ListItemDescription } from './classic/List';
export { RowItem } from './classic/Rows';
export { Section } from './classic/Section';
export { Sticker, StickerVariant } from './classic/Sticker';
export { Tag, TagVariant } from './classic/Tag';
export { FooterDesktop, Toolbar, ToolbarGroup, ToolbarItem, ToolbarSpace } from './classic/Toolbar';
export { View } from './classic/View';
