import { StyleSheet } from 'react-native';

import {
  Box,
  BoxContent,
  Column,
  Columns,
  SpacerSize,
  Text,
  TextLevels,
  Title,
  TitleLevels,
  View,
} from '@/design/app';

const Row = () => (
  <Box flat>
    <BoxContent>
      <Columns>
        <Column narrow>
          <Title skeleton level={TitleLevels.ONE}>
            06
          </Title>
        </Column>
        <Column>
          <Text skeleton level={TextLevels.TWO}>
            Vous avez récemment activé le suivi d'un incident.
          </Text>
          <Text skeleton level={TextLevels.TWO}>
            Vous pouvez voir ses évolutions
          </Text>
        </Column>
      </Columns>
    </BoxContent>
  </Box>
);

/** Stands where the list will be. */
export const Skeleton = () => (
  <View style={styles.rows}>
    <Row />
    <Row />
  </View>
);

const styles = StyleSheet.create({ rows: { gap: SpacerSize.TWO } });
