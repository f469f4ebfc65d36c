import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, IconName, IconSize, Text } from '@/design/editions/offerChange';

import { SpecialCharModal } from './SpecialCharModal';
import { t } from './wording.fr';

interface RuleInfoProps {
  description: string;
  validated: boolean;
  /** Offers the list of the special characters. */
  specialChar?: boolean;
}

/** One line of a password's checklist. */
export function RuleInfo({ description, validated, specialChar = false }: RuleInfoProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.line}>
      <Icon
        name={validated ? IconName.CHECK_CIRCLE : IconName.TIMES_CIRCLE}
        color={validated ? 'SUCCESS' : 'DANGER'}
        size={IconSize.SMALL}
        accessibilityLabel={t(`common.password.${validated ? 'met' : 'unmet'}`)}
      />
      <Text level="TWO" style={styles.text}>
        {description}
      </Text>
      {specialChar && (
        <>
          <Icon
            name={IconName.INFOS_CIRCLE}
            size={IconSize.SMALL}
            accessibilityLabel={t('common.password.seeSpecialChars')}
            onClick={() => setOpen(true)}
          />
          <SpecialCharModal openModal={isOpen} onClosed={() => setOpen(false)} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
});
