import { use, useState } from 'react';

import { Button, ToasterContext } from '@/design/editions/restitution';
import { useTags } from '@/packages/kit';
import { toasterConfig } from '@/packages/shared-helpers';

import { readStrictly, required } from '../../answers';
import { getDownloadLink } from '../../documents';
import { kit } from '../../kit';
import { usePlatform } from '../../platform';
import { useStore } from '../../stores';
import { clicks } from '../../tags';
import { t } from '../../wording.fr';

/** Busy until the document is open. A failure says so, and another press tries again. */
function DownloadButton({ text, findUrl }: { text: string; findUrl: () => string | Promise<string> }) {
  const { uri } = usePlatform();
  const toaster = use(ToasterContext);
  const [isBusy, setIsBusy] = useState(false);

  async function download() {
    setIsBusy(true);
    try {
      await uri.downloadFromUrl(required(await findUrl(), 'The document has no address'));
    } catch {
      toaster.show({ ...toasterConfig.ERROR, title: t('components.Errors.download') });
    } finally {
      setIsBusy(false);
    }
  }

  return (
    <Button variant="SECONDARY" loading={isBusy} pressWhileLoading={false} onClick={() => void download()}>
      {text}
    </Button>
  );
}

export function LabelDownload() {
  const returnLabelStore = useStore('returnLabelStore');
  const { sendTags } = useTags({}, false);

  function findUrl() {
    sendTags(clicks.downloadLabel);
    return returnLabelStore.linkReturnLabel;
  }

  return <DownloadButton text={t('screens.ConfirmationScreen.download')} findUrl={findUrl} />;
}

export function QrCodeDownload() {
  const { brId } = useStore('equipementsStore');

  async function findUrl() {
    const answer = await getDownloadLink({ brId });
    return kit.getURI(
      readStrictly(answer, (data) => data.recupererLienTelechargementDocumentsSAV?._actionsList?.[0]?.action),
    );
  }

  return <DownloadButton text={t('screens.ConfirmationScreen.qrCode')} findUrl={findUrl} />;
}
