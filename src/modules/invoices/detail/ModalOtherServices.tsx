import { StyleSheet } from 'react-native';

import {
  Button,
  ButtonVariant,
  Link,
  Modal,
  ModalBody,
  ModalFooter,
  SpacerSize,
  Text,
  TextLevels,
  TypographyBold,
} from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { t } from '../wording.fr';

interface ModalOtherServicesProps {
  isOpenModal: boolean;
  closeModal: () => void;
}

const texts = 'modules.invoices.myInvoice.detail.otherServicesModal';

/** Explains what other companies charge through the invoice. */
export function ModalOtherServices({ isOpenModal, closeModal }: ModalOtherServicesProps) {
  const openPage = useWebView();

  function learnMore() {
    closeModal();
    void openPage({ params: { uriKey: 'otherServicesInfo', title: t(`${texts}.webviewTitle`) } });
  }

  return (
    <Modal active={isOpenModal} title={t(`${texts}.title`)} onClose={closeModal}>
      <ModalBody style={styles.body}>
        <Text level={TextLevels.TWO} testId="otherServicesModalContentTop">
          {t(`${texts}.contentTop`)}
        </Text>
        <Text level={TextLevels.TWO} testId="otherServicesModalContentGoodToKnow">
          <Text
            level={TextLevels.TWO}
            typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}
            testId="otherServicesModalContentBottom"
          >
            {t(`${texts}.contentGoodToKnow`)}
          </Text>
          {` ${t(`${texts}.contentBottom`)}`}
        </Text>
        <Link onClick={learnMore} testId="otherServicesModalContentLinkLabel">
          {t(`${texts}.contentLinkLabel`)}
        </Link>
      </ModalBody>
      <ModalFooter>
        <Button variant={ButtonVariant.PRIMARY} onClick={closeModal} testId="otherServicesModalCtaLabel">
          {t(`${texts}.ctaLabel`)}
        </Button>
      </ModalFooter>
    </Modal>
  );
}

const styles = StyleSheet.create({ body: { gap: SpacerSize.FOUR } });
