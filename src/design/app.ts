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
export { Alignable, Justifiable } from './helpers/alignment';
export { GapSize, SpacerSize } from './helpers/spacing';
export { StatusState } from './helpers/status';
export { getVariantStyle, VariantState } from './helpers/variant';
export { IconName } from './icons/iconNames';

export { Box, BoxContent, BoxFooter } from './components/Box';
export { Button, ButtonVariant } from './components/Button';
export { ButtonList } from './components/ButtonList';
export { Card, CardContent, CardImage } from './components/Card';
export { Column, Columns } from './components/Columns';
export { Container } from './components/Container';
export { Divider } from './components/Divider';
export { Headline } from './components/Headline';
export { Hero } from './components/Hero';
export { Icon, IconColor, IconSize, IconStatus } from './components/Icon';
export { Image } from './components/Image';
export { Link } from './components/Link';
export { Row, Rows } from './components/Rows';
export { ScrollDirectionEnum, ScrollView } from './components/ScrollView';
export { Section } from './components/Section';
export { Spacer } from './components/Spacer';
export { StatesContext } from './components/StatesContext';
export { Text } from './components/Text';
export { Title, TitleLevels } from './components/Title';
export { View } from './components/View';
