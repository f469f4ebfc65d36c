/** The application's edition: every screen takes its components, enumerations and helpers from here. */
export { TesseraContext, TesseraProvider, TesseraThemeProvider } from './TesseraThemeProvider';
export { getBackgroundStyle, getColorStyle, grayscale, TesseraColor } from './theme';
export {
  getTypographyBoldStyle,
  setTypographyAlign,
  setTypographyColor,
  TextLevels,
  TypographyAlign,
  TypographyBold,
  TypographyColor,
} from './typography';
export {
  ComponentName,
  getLoadingClassName,
  getTextClassName,
  getTypographyBoldClassName,
  getVariantClassName,
  TextMarkup,
} from './names';
export { gigaGiftBackground, nerioBackground } from './backgrounds';
export { Alignable, Justifiable } from './helpers/alignment';
export { CountdownFormat, CountdownUnite, getFormatWidth } from './helpers/countdown';
export {
  InputAutoCapitalize,
  InputAutoCompleteType,
  InputKeyboardAppearance,
  InputKeyboardType,
  InputStatus,
  InputTextContentType,
  InputType,
} from './helpers/inputEnums';
export { GapSize, SpacerSize } from './helpers/spacing';
export { StatusState } from './helpers/status';
export { getVariantStyle, VariantState } from './helpers/variant';
export { IconName } from './icons/iconNames';

export { Accordion, AccordionBody, AccordionHeader, AccordionItem } from './components/Accordion';
export { Alert } from './components/Alert';
export { Badge, BadgePositionEnum } from './components/Badge';
export { Box, BoxContent, BoxFooter } from './components/Box';
export { Button, ButtonVariant } from './components/Button';
export { ButtonList } from './components/ButtonList';
export { Card, CardImage } from './components/Card';
export { CardContent } from './components/CardContent';
export { Checkbox } from './components/Checkbox';
export { CheckboxTile, CheckboxTiles } from './components/CheckboxTile';
export { Chips, ChipsList } from './components/Chips';
export { Column, Columns } from './components/Columns';
export { Container } from './components/Container';
export { Countdown } from './components/Countdown';
export { Divider } from './components/Divider';
export { Headline } from './components/Headline';
export { Hero } from './components/Hero';
export { Icon, IconColor, IconSize, IconStatus } from './components/Icon';
export { Image } from './components/Image';
export { Input, type InputChange } from './components/Input';
export { InputGauge } from './components/InputGauge';
export { Link } from './components/Link';
export { List, ListItem } from './components/List';
export { Loader } from './components/Loader';
export { Modal, ModalBody, ModalFooter } from './components/Modal';
export { Otp } from './components/Otp';
export { Price, PriceLevel } from './components/Price';
export { ProductTour } from './components/ProductTour';
export { Progress } from './components/Progress';
export { ProgressRadial } from './components/ProgressRadial';
export { Radio } from './components/Radio';
export { RadioList } from './components/RadioList';
export { RadioTile, RadioTiles } from './components/RadioTile';
export { Range } from './components/Range';
export { Row, Rows } from './components/Rows';
export { ScrollDirectionEnum, ScrollView } from './components/ScrollView';
export { Section } from './components/Section';
export { SegmentControl, SegmentControlItem } from './components/SegmentControl';
export { Select } from './components/Select';
export { SelectOption } from './components/SelectOption';
export { ContentSize, Slider } from './components/Slider';
export { SliderItem } from './components/SliderItem';
export { Spacer } from './components/Spacer';
export { StatesContext } from './components/StatesContext';
export { Step, Stepper } from './components/Stepper';
export { Sticker } from './components/Sticker';
export { Switch } from './components/Switch';
export { Tab, TabList, Tabs } from './components/Tabs';
export { Tag, TagList, TagVariant } from './components/Tag';
export { Text } from './components/Text';
export { Textarea, type TextareaChange } from './components/Textarea';
export { Timeline, TimelineContent, TimelineItem, TimelineMarker } from './components/Timeline';
export { Title, TitleLevels } from './components/Title';
export { ToasterAlertProvider } from './components/ToasterAlertProvider';
export { ToasterAlertPosition, ToasterContext } from './components/ToasterContext';
export { View } from './components/View';
