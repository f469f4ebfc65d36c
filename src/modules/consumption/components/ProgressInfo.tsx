import { StyleSheet } from 'react-native';

import { Text, TextLevels, Title, TitleLevels, TypographyAlign } from '@/design/app';

import { t } from './wording.fr';

export interface ProgressInfoProps {
  /** What was used, with its unit. */
  progressValue?: string | null | undefined;
  /** What may be used, after a slash. */
  progressLimit?: string | undefined;
  /** Ends the test ids. */
  testId?: string | undefined;
}

/** As in "92,4 Go". */
const longestAtFullSize = 7;

export const withEnding = (name: string, testId?: string): string => (testId ? `${name}_${testId}` : name);

/** What stands in the middle of a gauge. */
export function ProgressInfo({ progressValue, progressLimit, testId }: ProgressInfoProps) {
  return (
    <>
      <Title
        level={TitleLevels.SIX}
        typo={TypographyAlign.TEXT_CENTERED}
        style={[styles.value, (progressValue?.length ?? 0) > longestAtFullSize && styles.long]}
        role="none"
        testId={withEnding('progressTitle', testId)}
      >
        {progressValue ?? t('common.solvantaHomeScreen.alertError.dash')}
      </Title>
      {progressValue != null && (
        <Text
          level={TextLevels.FOUR}
          typo={TypographyAlign.TEXT_CENTERED}
          testId={withEnding('progressLimit', testId)}
        >
          {progressLimit}
        </Text>
      )}
    </>
  );
}

// "819,2 Mo" has to fit into the ring.
const styles = StyleSheet.create({ value: { fontSize: 15, lineHeight: 20 }, long: { fontSize: 13 } });
