import { StyleSheet, View } from 'react-native';

import { specialCharacters } from '@/core/utils/passwordRules';
import { Button, Icon, IconName, IconSize, Modal, Text, Title } from '@/design/editions/offerChange';

import { t } from './wording.fr';

export function SpecialCharModal({ openModal, onClosed }: { openModal: boolean; onClosed: () => void }) {
  const title = t('common.password.specialCharsTitle');
  return (
    <Modal bottom active={openModal} title={title} onClose={() => onClosed()}>
      <View style={styles.content}>
        <Icon name={IconName.INFOS_CIRCLE} size={IconSize.LARGE} style={styles.icon} />
        <Title level="THREE" typo="has-text-centered">
          {title}
        </Title>
        <Text level="THREE" typo="has-text-centered">
          {specialCharacters}
        </Text>
        <Button variant="PRIMARY" onClick={() => onClosed()}>
          {t('common.close')}
        </Button>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ content: { padding: 24, gap: 16 }, icon: { alignSelf: 'center' } });
