/*
 * Lists the returns as boxes to choose from and hands the chosen one to `onChoose`. A box shows
 * the names of its pieces and, if known, the phone line. Serial numbers are added only where
 * another return would otherwise read the same.
 */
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

/**
 * Serves both as the visible title and as the text that `isAlike` compares.
 */
const piecesOf = ({ equipment }: DueReturn) => equipment.map(nameOfPiece).join(', ');

/**
 * Compares by identity first, as a return would otherwise always resemble itself. The order of the
 * pieces counts: "A, B" and "B, A" are not alike, and they do not look alike on screen either.
 */
const isAlike = (due: DueReturn, other: DueReturn) =>
  other !== due && other.line === due.line && piecesOf(other) === piecesOf(due);

/**
 * `flatMap` drops a missing or empty serial number, since an empty array adds no entry. Pieces
 * with "1", none and "3" give "1, 3", without a stray comma.
 */
const serialNumbersOf = ({ equipment }: DueReturn) =>
  t('screens.EquipmentsScreen.StepOne.Steps.step-one.imei', {
    imei: equipment.flatMap(({ numeroSerie }) => numeroSerie || []).join(', '),
  });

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
                {piecesOf(due)}
              </Text>
              {!!due.line && (
                <Text level="TWO">{t(`${texts}.line`, { line: nationalizeAndSpace(due.line) })}</Text>
              )}
              {returns.some((other) => isAlike(due, other)) && (
                <Text level="TWO">{serialNumbersOf(due)}</Text>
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
