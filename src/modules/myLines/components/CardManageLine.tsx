import type { Maybe } from '@/core/types/Answered';
import { Spacer, SpacerSize } from '@/design/app';

import { HandleMyLine } from './HandleMyLine';

/** Ends the page about a line's offer. */
export const CardManageLine = ({ typeLine }: { typeLine: Maybe<string> }) => (
  <>
    <HandleMyLine typeLine={typeLine} />
    <Spacer size={SpacerSize.ONE} />
  </>
);
