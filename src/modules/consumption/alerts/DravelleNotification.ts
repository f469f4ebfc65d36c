import type { UriKey } from '@/core/config/tables/uri';

import type { DravellePageVarianteEnum } from './enums';

/** An alert about data outside the plan, in words. */
export interface DravelleNotification {
  title: string;
  description: string;
  pageVariantParam: DravellePageVarianteEnum;
  /** Whether its button opens a page. */
  isCtaToLoad: boolean;
  titleCta: string | null;
  useWebviewParams: { uriKey: UriKey; uriParams: { currentContractId: string } } | null;
}
