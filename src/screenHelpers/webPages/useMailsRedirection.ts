import { useStores } from '@/core/stores';
import { ActionClic, TagCoType } from '@/core/tags/enums';
import { t } from '@/core/wording/t';

import { useTags } from '../tags/useTags';
import { useWebView } from './useWebView';

const pageParams = {
  page: 'Homepage',
  pageCategorie: 'Information',
  parcours: 'Homepage',
  univers: 'Homepage',
};

/** Opens the mails that come with a box. */
export function useMailsRedirection() {
  const { kaleon } = useStores();
  const { sendTags } = useTags();
  const openPage = useWebView();

  async function handleMailsRedirection(): Promise<void> {
    try {
      const fields = { actionclic: ActionClic.AFFICHAGE, categorieclic: 'Home', nomclic: 'Icone_mail' };
      await sendTags(TagCoType.CLIC, fields, pageParams);
      await openPage({ params: { uriKey: 'kuboMail', title: t('common.boxMail') }, pageParams });
    } catch (error) {
      kaleon.traceError(error, 'Mail: upperIcon');
    }
  }

  return { handleMailsRedirection };
}
