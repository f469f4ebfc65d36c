import { StyleSheet } from 'react-native';

import { SpacerSize, TesseraColor, View } from '@/design/app';

import { t } from '../wording.fr';
import { ErrorView } from './ErrorView';

interface FaultViewProps {
  onRetry: () => void;
  /** Absent where there is nothing to go back to. */
  onBack?: (() => void) | undefined;
}

/** Stands in place of a screen that could not be rendered. It reads no store, since a store may be the cause. */
export const FaultView = ({ onRetry, onBack }: FaultViewProps) => (
  <View flexable backgroundColor={TesseraColor.NEUTRAL_FADE} style={styles.whole}>
    <ErrorView
      title={t('common.genericError.title')}
      description={t('common.genericError.subtitle')}
      firstFnText={t('common.retry')}
      firstFnButton={onRetry}
      secondFnText={onBack && t('common.back')}
      secondFnButton={onBack}
    />
  </View>
);

// The tab bar rises above its own place, and must not touch the buttons.
const styles = StyleSheet.create({ whole: { paddingBottom: SpacerSize.SIX } });
