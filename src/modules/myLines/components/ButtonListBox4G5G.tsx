import type { Maybe } from '@/core/types/Answered';
import { Button } from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { t } from '../wording.fr';

/** What can be done about the offer of a box on the mobile network. */
export function ButtonListBox4G5G({ contractId }: { contractId: Maybe<string> }) {
  const openPage = useWebView();
  const title = t('modules.myLines.offer.cta.changePackage');
  const uriParams = { id: contractId ?? '' };
  return (
    <Button onClick={() => void openPage({ params: { title, uriKey: 'changePackage4gBox', uriParams } })}>
      {title}
    </Button>
  );
}
