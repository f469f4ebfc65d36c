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

interface BoxHandleProps {
  onClick: () => void;
  title?: string;
  description: string;
  icon: string;
}

/** One entry of a list of boxes. */
export function BoxHandle({ onClick, title, description, icon }: BoxHandleProps) {
  return (
    <>
      <Box flat onClick={() => onClick()}>
        <BoxContent>
          <Columns verticalAlign="ALIGNED_CENTER">
            <Column narrow>
              <Icon name={icon} size={IconSize.SMALL} />
            </Column>
            <Column>
              {!!title && (
                <Text level={TextLevels.TWO} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
                  {title}
                </Text>
              )}
              <Text level={TextLevels.THREE}>{description}</Text>
            </Column>
          </Columns>
        </BoxContent>
      </Box>
      <Spacer size={SpacerSize.THREE} />
    </>
  );
}
