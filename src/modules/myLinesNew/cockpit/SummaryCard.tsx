import type { ReactNode } from 'react';

import { Box, BoxContent, Column, Columns, Text, TextLevels, Title, TitleLevels } from '@/design/app';

interface SummaryCardProps {
  title: string;
  text: string | null | undefined;
  /** Stands at the end of the row, beside both texts. */
  price: ReactNode;
  onClick: () => void;
  /** Stands below the row. */
  children?: ReactNode;
}

/** Something of the line in short, which leads to all about it. */
export const SummaryCard = ({ title, text, price, onClick, children }: SummaryCardProps) => (
  <Box onClick={onClick}>
    <BoxContent>
      <Columns verticalAlign="ALIGNED_START">
        <Column>
          <Title level={TitleLevels.FIVE}>{title}</Title>
          <Text level={TextLevels.TWO}>{text}</Text>
        </Column>
        <Column narrow align="ALIGNED_END">
          {price}
        </Column>
      </Columns>
      {children}
    </BoxContent>
  </Box>
);
