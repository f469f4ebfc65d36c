/*
 * Shows a box that opens the `interComPrices` page in a web view when pressed. A null or missing
 * contract id is sent as an empty string.
 */
import type { Maybe } from '@/core/types/Answered';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { t } from '../wording.fr';
import { LeadingBox } from './LeadingBox';

const texts = 'modules.myLines.mobileDetailsPackage.boxInternationalPrice';

/** What calls to and from other countries cost. */
export function BoxInternationalPrice({ idContract }: { idContract?: Maybe<string> }) {
  const openPage = useWebView();
  // `as const` keeps `uriKey` a literal type; otherwise it would widen to `string`.
  const params = {
    title: t(`${texts}.webviewTitle`),
    uriKey: 'interComPrices',
    uriParams: { id: idContract ?? '' },
  } as const;
  return (
    <LeadingBox
      title={t(`${texts}.title`)}
      text={t(`${texts}.subtitle`)}
      onClick={() => void openPage({ params })}
    />
  );
}
