import { StyleSheet } from 'react-native';

import { Box, BoxContent, Icon, IconName, IconSize, SpacerSize, TesseraColor, Text } from '@/design/app';

import { ExplanationModal } from './ExplanationModal';
import type { ModalState } from './ExplanationModal';
import { cockpitText } from './wording.fr';

const BoxCallCustomerService = () => (
  <Box flat backgroundColor={TesseraColor.BACKGROUND}>
    <BoxContent style={styles.content}>
      <Icon name={IconName.USER_HEADSET} size={IconSize.LARGE} align="ALIGNED_CENTER" />
      <Text level="TWO" typo={['has-text-weight-semibold', 'has-text-centered']}>
        {cockpitText('boxCallCustomerService.title')}
      </Text>
      <Text level="TWO">{cockpitText('boxCallCustomerService.description')}</Text>
    </BoxContent>
  </Box>
);

const ModalMoveMyLine = () => (
  <>
    <Text level="TWO">{cockpitText('moveMyLineModal.description')}</Text>
    <BoxCallCustomerService />
  </>
);

/** A box on the mobile network is not moved online. */
export const AdministrationModal = (state: ModalState) => (
  <ExplanationModal
    {...state}
    title={cockpitText('moveMyLineModal.title')}
    closeLabel={cockpitText('restrictedModal.cta')}
  >
    <ModalMoveMyLine />
  </ExplanationModal>
);

const styles = StyleSheet.create({ content: { gap: SpacerSize.TWO } });
