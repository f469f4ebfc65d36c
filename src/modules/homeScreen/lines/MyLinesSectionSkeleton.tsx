import { StyleSheet } from 'react-native';

import {
  Box,
  BoxContent,
  Column,
  Columns,
  Icon,
  IconName,
  Section,
  SpacerSize,
  TesseraColor,
  Text,
  Title,
} from '@/design/app';

const CardSkeleton = () => (
  <Box>
    <BoxContent>
      <Columns verticalAlign="ALIGNED_CENTER">
        <Icon skeleton name={IconName.MOBILE} />
        <Column>
          <Title skeleton level="THREE">
            {'*'.repeat(8)}
          </Title>
          <Text skeleton level="THREE" numberOfLines={2}>
            {'*'.repeat(12)}
          </Text>
        </Column>
      </Columns>
    </BoxContent>
  </Box>
);

/** Stands where the lines and their title will be. */
export const MyLinesSectionSkeleton = () => (
  <Section aria-hidden backgroundColor={TesseraColor.NEUTRAL_FADE} style={styles.section}>
    <Title skeleton level="TWO">
      {'*'.repeat(8)}
    </Title>
    <CardSkeleton />
    <CardSkeleton />
  </Section>
);

const styles = StyleSheet.create({ section: { gap: SpacerSize.FOUR } });
