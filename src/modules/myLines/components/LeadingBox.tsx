import { Box, BoxContent, Text, TextLevels, TypographyBold } from '@/design/app';

import { cardStyles } from './cardStyles';

interface LeadingBoxProps {
  title: string;
  text: string;
  onClick: () => void;
}

/** A title with a line of text, which leads to a page. */
export const LeadingBox = ({ title, text, onClick }: LeadingBoxProps) => (
  <Box onClick={onClick}>
    <BoxContent style={cardStyles.close}>
      <Text level={TextLevels.TWO} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
        {title}
      </Text>
      <Text level={TextLevels.TWO}>{text}</Text>
    </BoxContent>
  </Box>
);
