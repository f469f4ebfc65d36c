/**
 * The line of the design system that feature packages draw with: older names for properties, colours by rank.
 * Every edition below it re-exports this list, and names again what differs.
 */
export { TesseraContext, TesseraProvider } from '../TesseraThemeProvider';
export { getBackgroundStyle, getColorStyle } from '../theme';
export {
  getTypographyBoldStyle,
  setTypographyAlign,
  setTypographyColor,
  TextLevels,
  TypographyAlign,
} from '../typography';
export { ComponentName, getLoadingClassName, getTypographyBoldClassName, TextMarkup } from '../names';
export { Alignable, Justifiable } from '../helpers/alignment';
export { IconName } from '../icons/iconNames';
export { AlertState, getAlertClassName, getAlertIconName, getAlertStyle } from './classic/alerts';
export { getTextStyle, TesseraColor } from './classic/colors';
export { getAlignStyle, getJustifyStyle, SpacerSize, StickyPosition } from './classic/placing';
export { HeadlineLevel, TypographyBold, TypographyColor, TypographyTransform } from './classic/typography';
export { getVariantClassName, getVariantStyle, VariantState } from './classic/variants';

export { BoxFooter } from '../components/Box';
export { BoxHeader } from '../components/BoxHeader';
export { ButtonList } from '../components/ButtonList';
export { Container } from '../components/Container';
export { Divider } from '../components/Divider';
export { Headline } from '../components/Headline';
export { Image } from '../components/Image';
export { Spacer } from '../components/Spacer';
export { Text } from '../components/Text';
export { Title, TitleLevels } from '../components/Title';
export { Box, BoxContent } from './classic/Box';
export { Button, ButtonColor, ButtonMarkup, ButtonType } from './classic/Button';
export { Section } from './classic/Section';
export { View } from './classic/View';
