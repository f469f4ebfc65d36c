/*
 * Shows a line's name with the reason its plan can't change, looked up from the code in its error
 * content. Without a code it draws nothing.
 */
import { StyleSheet, View } from 'react-native';

import { ineligibilityReasonsDescriptionStart } from '@/components/ineligibility/reasons';
import { t as tReason } from '@/components/ineligibility/wording.fr';
import type { Answered, Maybe } from '@/core/types/Answered';
import { SpacerSize, Text, TextLevels, TypographyBold } from '@/design/app';

import { t } from '../wording.fr';

const IN_PROGRESS = 'MIGRATION_EN_COURS';
const TODAY = 'MIGRATION_OP_DANS_LA_JOURNEE';

/**
 * The two migration codes share one message from the shop's wording. Other codes go through the
 * ineligibility table, which gives a key for that module's own wording; a code absent from the
 * table never reaches tReason.
 */
function reasonOf(code: string): string {
  if (code === IN_PROGRESS || code === TODAY) return t('modules.shopping.lineSelector.error');
  const key = ineligibilityReasonsDescriptionStart[code];
  return key ? tReason(key) : '';
}

interface NotEligiblePackageProps {
  name: string;
  errorContent: Maybe<Answered<{ code: string }>>;
}

/** A line whose plan can't be changed, and why. */
export function NotEligiblePackageComponent({ name, errorContent }: NotEligiblePackageProps) {
  if (!errorContent?.code) return null;
  return (
    <View style={styles.line}>
      <Text level={TextLevels.TWO} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
        {name}
      </Text>
      <Text level={TextLevels.TWO}>{reasonOf(errorContent.code)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({ line: { gap: SpacerSize.ONE } });
