import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { SpacerSize, Text, Title } from '@/design/app';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import type { eSimScreen } from '../enums';
import { t } from './wording.fr';

export interface StepProps {
  onChangeScreen: (step: eSimScreen) => void;
}

interface FrameProps {
  /** What the statistics call the step. */
  page: string;
  pageCategorie?: string;
  title: string;
  /** Stands between the title and the description. */
  picture?: ReactNode;
  description: ReactNode;
  children?: ReactNode;
  buttons?: ReactNode;
}

/** An account may have several lines, and a link to this screen names none. */
const LineName = observer(function LineName() {
  const { currentContract, getLineNameOrNumber } = useStores().lineSelectoreStore;
  const name = getLineNameOrNumber(currentContract) ?? currentContract?.abonnement?.libelle;
  if (!name) return null;
  return (
    <Text level="ONE" typo={['has-text-centered', 'has-text-weight-semibold']}>
      {t('modules.esim.line', { name })}
    </Text>
  );
});

/** The frame of each step of an installation. */
export function Step({ page, pageCategorie = 'Information', ...props }: FrameProps) {
  usePageTag({ page, pageCategorie, parcours: 'Gestion_sim', univers: 'Offre' }, 'focus');
  return (
    <Screen title={t('modules.esim.header')} scroll={{ centerContent: true }} footer={props.buttons}>
      <View style={styles.content}>
        <Title level="THREE" typo="has-text-centered">
          {props.title}
        </Title>
        <LineName />
        {!!props.picture && <View style={styles.picture}>{props.picture}</View>}
        <Text level="ONE" typo="has-text-centered">
          {props.description}
        </Text>
        {props.children}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ content: { gap: SpacerSize.FIVE }, picture: { alignSelf: 'center' } });
