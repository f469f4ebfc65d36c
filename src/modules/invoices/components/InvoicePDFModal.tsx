import { useState } from 'react';
import { StyleSheet } from 'react-native';

import {
  Button,
  Icon,
  IconColor,
  IconName,
  IconSize,
  Modal,
  ModalBody,
  ModalFooter,
  Radio,
  SpacerSize,
  Text,
  TextLevels,
  TypographyAlign,
  View,
} from '@/design/app';
import type { DownloadLinks } from '@/packages/invoices';

import { t } from '../wording.fr';

enum DocumentKind {
  CLASSIC = 'CLASSIC',
  CERTIFIED = 'CERTIFIED',
}

interface InvoicePDFModalProps {
  openModal: boolean;
  /** Gets the link of the chosen document, or nothing when none was chosen. */
  onClosed: (link?: string) => void;
  download: Exclude<DownloadLinks, string>;
}

/** Asks which of an invoice's two documents to download. */
export function InvoicePDFModal({ openModal, onClosed, download }: InvoicePDFModalProps) {
  const [kind, setKind] = useState<DocumentKind>();
  const choose = (chosen: DocumentKind) => ({
    name: 'radio1',
    checked: kind === chosen,
    onChange: () => setKind(chosen),
  });

  return (
    <Modal active={openModal} onClose={() => onClosed()}>
      <ModalBody style={styles.body}>
        <View style={styles.icon}>
          <Icon name={IconName.FOLDER} size={IconSize.LARGE} color={IconColor.INFO} />
        </View>
        <Text level={TextLevels.TWO} typo={TypographyAlign.TEXT_CENTERED} testId="downloadTitle">
          {t('modules.invoices.download.title')}
        </Text>
        <Radio
          label={t('modules.invoices.download.classic')}
          value="CLASSIC"
          {...choose(DocumentKind.CLASSIC)}
        />
        <Radio
          label={t('modules.invoices.download.certified')}
          value="radioCertified"
          {...choose(DocumentKind.CERTIFIED)}
        />
      </ModalBody>
      <ModalFooter>
        <Button
          disabled={!kind}
          onClick={() => onClosed(kind === DocumentKind.CLASSIC ? download.pdf : download.pdfdf)}
          testId="btnDownload"
        >
          {t('modules.invoices.download.download')}
        </Button>
      </ModalFooter>
    </Modal>
  );
}

const styles = StyleSheet.create({
  body: { gap: SpacerSize.FIVE },
  icon: { alignItems: 'center' },
});
