import type { DistantConfigStore } from '@/core/config/remote/DistantConfigStore';
import { getUrl } from '@/core/config/urls';

import { t } from '../wording.fr';

/** One thing that can be done about a line, and what leads there. */
export interface ManageAndSetupContent {
  actionDisplay: boolean;
  actionLabel: string;
  /** An address, or the name of a route. */
  actionLink: string;
  actionType: 'webview' | 'locale';
  actionWebviewTitle: string;
  content: string;
}

interface ManageAndSetupSection {
  title: string;
  contents: ManageAndSetupContent[];
}

const text = (name: string) => t(`modules.myLines.manageAndSetup.mobile.simCard.${name}`);

/** The section about a line's SIM card, while its page is open to customers. */
export function getPuk(
  contractId: string,
  { isToggleActive }: Pick<DistantConfigStore, 'isToggleActive'>,
): ManageAndSetupSection | null {
  if (!isToggleActive('enable-webview-handle-sim')) return null;
  const { url } = getUrl({ key: 'manageSimCard', data: { id: contractId } });
  return {
    title: text('label'),
    contents: [
      {
        actionDisplay: true,
        actionLabel: text('actionLabel'),
        actionLink: url,
        actionType: 'webview',
        actionWebviewTitle: text('webviewTitle'),
        content: text('content'),
      },
    ],
  };
}
