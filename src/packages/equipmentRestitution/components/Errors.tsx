import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { RetryLink } from '@/components/errors/RetryLink';
import {
  BoxContent,
  Button,
  Icon,
  IconName,
  InfoBlock,
  InfoBlockAction,
  InfoBlockContent,
  InfoBlockHeader,
  Text,
} from '@/design/editions/restitution';
import { spoken } from '@/design/helpers/spoken';
import { useTags } from '@/packages/kit';

import { useGoHome } from '../platform';
import { useStore } from '../stores';
import { pageTag } from '../tags';
import { t } from '../wording.fr';

interface ErrorsProps {
  /** Only reads: it is also called without a press. */
  onRetry: () => unknown;
}

/** The technical error. It needs neither stores nor routes, so it also serves before they exist. */
export function Failure({ onRetry, children }: ErrorsProps & { children?: ReactNode }) {
  useTags(pageTag('Erreur_technique', 'Erreur'));
  return (
    <View>
      <BoxContent background="GREY_LIGHT">
        <InfoBlock>
          <InfoBlockHeader {...spoken} customIcon={<Icon name={IconName.HAND_TOOLS} size="large" />}>
            {t('components.Errors.title')}
          </InfoBlockHeader>
          <InfoBlockContent>
            <Text level="TWO" typo="has-text-centered">
              {t('components.Errors.description')}
            </Text>
          </InfoBlockContent>
          <View style={styles.retry}>
            <RetryLink onRetry={onRetry} />
          </View>
          {children}
        </InfoBlock>
      </BoxContent>
    </View>
  );
}

export function Errors({ onRetry }: ErrorsProps) {
  const returnLabelStore = useStore('returnLabelStore');
  const goHome = useGoHome();

  function leave() {
    goHome();
    returnLabelStore.reset();
  }

  return (
    <Failure onRetry={onRetry}>
      <InfoBlockAction>
        <Button variant="SECONDARY" onClick={leave}>
          {t('components.Errors.cta')}
        </Button>
      </InfoBlockAction>
    </Failure>
  );
}

const styles = StyleSheet.create({ retry: { alignSelf: 'center' } });
