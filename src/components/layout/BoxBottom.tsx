import {
  Box,
  BoxContent,
  Column,
  Columns,
  Icon,
  IconSize,
  Spacer,
  SpacerSize,
  Text,
  TextLevels,
  TypographyBold,
} from '@/design/app';

interface BoxBottomProps {
  onClick: () => void;
  title?: string;
  description: string;
  icon: string;
  id?: string;
  /** Draws a small icon. */
  small?: boolean;
}

/** A box that leads to another screen. */
export function BoxBottom({ onClick, title, description, icon, id, small }: BoxBottomProps) {
  const size = small ? IconSize.SMALL : IconSize.MEDIUM;
  return (
    <Box testId={id} onClick={() => onClick()}>
      <BoxContent>
        <Columns verticalAlign="ALIGNED_CENTER">
          <Column narrow>
            <Icon name={icon} size={size} />
          </Column>
          <Column>
            {!!title && (
              <>
                <Text level={TextLevels.TWO} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
                  {title}
                </Text>
                <Spacer size={SpacerSize.TWO} />
              </>
            )}
            <Text level={TextLevels.TWO}>{description}</Text>
          </Column>
        </Columns>
      </BoxContent>
    </Box>
  );
}
