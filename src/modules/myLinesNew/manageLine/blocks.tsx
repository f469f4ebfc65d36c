import type { ReactElement } from 'react';

import type { Contract } from '@/core/types/contract';
import type { IconName } from '@/design/app';

import { entriesOf } from './entries';
import type { EntryDraft } from './entries';
import { ManageLineTemplate } from './ManageLineTemplate';
import type { ManageLineTemplateProps } from './ManageLineTemplate';
import { manageText } from './wording.fr';

/** What the blocks about a line depend on. */
export interface BlockFacts {
  contract: Contract;
  isRestricted: boolean;
  isDelegatedOrRestricted: boolean;
  isBlockedCallsEnabled: boolean;
  isConsultTheManualOutside: boolean;
  isInsuredBySpb: boolean;
  /** Absent until the phone has said whether it has the TV application. */
  tvApp: { canOpen: boolean; uri: string } | undefined;
  explainMove: () => void;
}

/** A box of things to do about a line. It holds no state, so that tests can read its entries. */
export type Block = (facts: BlockFacts) => ReactElement<ManageLineTemplateProps>;

export const draw = (
  texts: string,
  iconName: IconName,
  drafts: Record<string, EntryDraft>,
  category?: string,
  title = manageText(`${texts}.title`),
) => <ManageLineTemplate title={title} iconName={iconName} blocksData={entriesOf(texts, drafts, category)} />;
