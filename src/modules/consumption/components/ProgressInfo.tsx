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

export const withEnding = (name: string, testId?: string): string => (testId ? `${name}_${testId}` : name);

/** What stands in the middle of a gauge. */
export function ProgressInfo({ progressValue, progressLimit, testId }: ProgressInfoProps) {
  return (
    <>
      <Title
        level={TitleLevels.SIX}
        typo={TypographyAlign.TEXT_CENTERED}
        style={styles.value}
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

// "149,9 Go" has to fit into the ring.
const styles = StyleSheet.create({ value: { fontSize: 15, lineHeight: 20 } });
