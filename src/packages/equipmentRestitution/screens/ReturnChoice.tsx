import { StyleSheet, View } from 'react-native';

import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { Box, BoxContent, Icon, IconName, Text, Title } from '@/design/editions/restitution';

import { nameOfPiece } from '../rules';
import type { DueReturn } from '../rules';
import { t } from '../wording.fr';

interface ReturnChoiceProps {
  returns: DueReturn[];
  onChoose: (chosen: DueReturn) => void;
}

const texts = 'screens.ReturnChoice';

/** Each return has its own label and deadline, so they are made one by one. */
export const ReturnChoice = ({ returns, onChoose }: ReturnChoiceProps) => (
  <>
    <Title level="THREE">{t(`${texts}.title`)}</Title>
    <Text level="TWO">{t(`${texts}.description`)}</Text>
    {returns.map((due) => (
      <Box key={due.brId} role="link" onClick={() => onChoose(due)}>
        <BoxContent>
          <View style={styles.entry}>
            <Icon name={IconName.BOX} size="medium" />
            <View style={styles.words}>
              <Text level="ONE" typo="has-text-weight-semibold">
                {due.equipment.map(nameOfPiece).join(', ')}
              </Text>
              {!!due.line && (
                <Text level="TWO">{t(`${texts}.line`, { line: nationalizeAndSpace(due.line) })}</Text>
              )}
            </View>
          </View>
        </BoxContent>
      </Box>
    ))}
  </>
);

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
});
