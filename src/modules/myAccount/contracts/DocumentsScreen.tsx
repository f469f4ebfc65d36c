import { useState } from 'react';
import { ActivityIndicator } from 'react-native';

import { Screen } from '@/components/screen/Screen';
import { useStores } from '@/core/stores';
import { Alert, getColorStyle, IconName, Text } from '@/design/app';
import { useRouteParams } from '@/navigation/useRouteParams';

import { Bold, Card, IconRow } from '../components/Card';
import { t } from '../wording.fr';
import { downloadDocumentPdf } from './downloadDocumentPdf';
import { getDocumentTypeWording } from './labels';

interface DocumentItemProps {
  idDocument: string;
  documentTitle: string;
}

function DocumentItem({ idDocument, documentTitle }: DocumentItemProps) {
  const stores = useStores();
  const [state, setState] = useState<'idle' | 'downloading' | 'failed'>('idle');
  const isDownloading = state === 'downloading';

  async function open() {
    if (isDownloading) return;
    setState('downloading');
    try {
      await downloadDocumentPdf(stores, idDocument, documentTitle);
      setState('idle');
    } catch (error) {
      stores.kaleon.traceError(error, 'DownloadDocumentPdf');
      setState('failed');
    }
  }

  return (
    <>
      <Card onClick={() => void open()} aria-busy={isDownloading}>
        <IconRow
          icon={IconName.FILE_PDF}
          end={isDownloading && <ActivityIndicator aria-hidden color={getColorStyle('MAIN')} />}
        >
          <Bold>{documentTitle}</Bold>
        </IconRow>
      </Card>
      <Alert
        display={state === 'failed'}
        status="ERROR"
        title={t('modules.myAccount.errors.document')}
        description={t('modules.myAccount.errors.documentRetry')}
      />
    </>
  );
}

/** The papers of one order. Those of a type that has no name are not offered. */
export function DocumentsScreen() {
  const { documentsList = [], title } = useRouteParams<'DocumentsScreen'>() ?? {};
  const shown = documentsList.flatMap(({ idDocument, typeDocument }) => {
    const documentTitle = getDocumentTypeWording(typeDocument);
    return idDocument && documentTitle ? { idDocument, documentTitle } : [];
  });

  return (
    <Screen title={title || t('modules.myAccount.myDocuments')} backTestID="documentsScreen">
      {shown.length === 0 && <Text level="ONE">{t('modules.myAccount.contactDocuments.noDocuments')}</Text>}
      {shown.map((item) => (
        <DocumentItem key={item.idDocument} {...item} />
      ))}
    </Screen>
  );
}
