import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TagCoType } from '@/core/tags/enums';
import type { TagFields } from '@/core/tags/pageVariables';
import { Link, Modal, ModalBody, ModalFooter, RadioTile, SpacerSize, Text } from '@/design/app';
import { useTags } from '@/screenHelpers/tags/useTags';

import { OTPRadioEnum } from '../requests';
import { t } from '../wording.fr';
import { WaitingButton } from './WaitingButton';
import type { ResendProps } from './WaitingButton';

const texts = 'modules.accountForm.OTP.modal';

interface OTPModalProps extends ResendProps {
  isOpenModal: boolean;
  setOpenModal: (isOpen: boolean) => void;
  tag?: TagFields;
}

/** For somebody known by both a number and an address: lets them choose where another code goes. */
export function OTPModal({ isOpenModal, setOpenModal, tag, ...resend }: OTPModalProps) {
  const { email = '', noTel = '' } = resend;
  const { sendTags } = useTags();
  const [radio, setRadio] = useState(OTPRadioEnum.SMS);
  const close = () => setOpenModal(false);

  function open() {
    setOpenModal(true);
    void sendTags(TagCoType.PAGE, { ...tag, page: 'Demande_nouveau_code_verif' });
  }

  const tile = (id: string, means: OTPRadioEnum, description: string) => (
    <RadioTile
      horizontal
      id={id}
      name={id}
      value={means}
      description={description}
      checked={radio === means}
      onChange={() => setRadio(means)}
    />
  );

  return (
    <>
      <Link typo="has-text-centered" testId="OTPLink" onClick={open}>
        {t('modules.accountForm.OTP.link')}
      </Link>
      <Modal active={isOpenModal} title={t(`${texts}.title`)} onClose={close}>
        <ModalBody>
          <View style={styles.block}>
            <Text level="ONE" testId="OTPModalSubtitle1">
              {t(`${texts}.notif.title`)} <Text level="TWO">{t(`${texts}.notif.emoji`)}</Text>
            </Text>
            <Text level="TWO" typo="has-text-weight-semibold" testId="OTPModalSubtitle2">
              {t(`${texts}.subtitle`)}
            </Text>
            <View role="radiogroup" style={styles.block}>
              {tile('radio1', OTPRadioEnum.EMAIL, t(`${texts}.email`, { email }))}
              {tile('radio2', OTPRadioEnum.SMS, t(`${texts}.sms`, { noTel }))}
            </View>
          </View>
        </ModalBody>
        <ModalFooter>
          <View style={styles.block}>
            <WaitingButton
              {...resend}
              radio={radio}
              validationWording={t('common.confirm')}
              onClosed={close}
            />
          </View>
        </ModalFooter>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({ block: { gap: SpacerSize.THREE } });
