import { StyleSheet } from 'react-native';

import {
  Button,
  getColorStyle,
  Icon,
  IconName,
  IconSize,
  Loader,
  Spacer,
  SpacerSize,
  Text,
  Title,
  View,
} from '@/design/app';

import { PageState } from './usePageState';
import { t } from './wording.fr';

interface PageCoverProps {
  state: PageState;
  onRetry: () => void;
}

/** What stands over a page that isn't there. */
export function PageCover({ state, onRetry }: PageCoverProps) {
  if (state === PageState.SHOWN) return null;
  if (state !== PageState.FAILED) {
    return (
      <View style={[styles.cover, styles.veil]}>
        <Loader />
      </View>
    );
  }
  return (
    <View role="alert" style={[styles.cover, styles.failure]}>
      <Icon name={IconName.EXCLAMATION_CIRCLE} size={IconSize.LARGE} />
      <Spacer size={SpacerSize.THREE} />
      <Title level="FOUR" typo="has-text-centered">
        {t('components.webview.failedTitle')}
      </Title>
      <Spacer size={SpacerSize.TWO} />
      <Text level="ONE" typo="has-text-centered">
        {t('components.webview.failedText')}
      </Text>
      <Spacer size={SpacerSize.FIVE} />
      <Button variant="PRIMARY" onClick={onRetry}>
        {t('common.retry')}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  veil: { backgroundColor: 'rgba(255, 255, 255, 0.85)' },
  failure: { padding: SpacerSize.FIVE, backgroundColor: getColorStyle('BACKGROUND') },
});
