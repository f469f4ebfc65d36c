import {
  Box,
  BoxContent,
  Column,
  Columns,
  Icon,
  IconName,
  IconSize,
  Slider,
  SliderItem,
  Spacer,
  SpacerSize,
  Text,
  TextLevels,
} from '@/design/app';

/** Stands where the cards will be. */
export const NotificationsSkeleton = () => (
  <>
    <Spacer size={SpacerSize.THREE} />
    <Slider showNextSlide>
      <SliderItem>
        <Box>
          <BoxContent>
            <Columns verticalAlign="ALIGNED_CENTER">
              <Column narrow>
                <Icon skeleton name={IconName.ACCESSORIES} size={IconSize.SMALL} />
              </Column>
              <Column>
                <Text skeleton level={TextLevels.THREE} numberOfLines={2}>
                  {'*'.repeat(13)}
                </Text>
              </Column>
              <Column narrow>
                <Icon skeleton name={IconName.TIMES} size={IconSize.SMALL} />
              </Column>
            </Columns>
          </BoxContent>
        </Box>
      </SliderItem>
    </Slider>
    <Spacer size={SpacerSize.SIX} />
  </>
);
