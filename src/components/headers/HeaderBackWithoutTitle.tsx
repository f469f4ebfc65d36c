import { StyleSheet, View } from 'react-native';

import { Icon, IconName, IconSize } from '@/design/app';

import { t } from '../wording.fr';

interface HeaderBackWithoutTitleProps {
  testId?: string;
  goBack: () => void;
}

/** The bare arrow that leads back. */
export function HeaderBackWithoutTitle({ testId, goBack }: HeaderBackWithoutTitleProps) {
  return (
    <View style={styles.place}>
      <Icon
        name={IconName.ARROW_LEFT}
        size={IconSize.MEDIUM}
        onClick={() => goBack()}
        testId={testId}
        accessibilityLabel={t('common.back')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { flexDirection: 'row', marginLeft: 10 } });
