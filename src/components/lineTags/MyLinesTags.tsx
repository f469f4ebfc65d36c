import { Column, Columns } from '@/design/app';

import { ChildLineTag } from './ChildLineTag';
import type { TagPlaceProps } from './TagPlace';
import { TagSolvanta } from './TagSolvanta';

interface MyLinesTagsProps extends TagPlaceProps {
  contractId: string;
  /** The line's offer has family benefits. */
  shouldDisplayTagSolvanta: boolean;
}

/** What is special about a line, under its name. */
export const MyLinesTags = ({ contractId, shouldDisplayTagSolvanta, isLineScreen }: MyLinesTagsProps) => (
  <Columns verticalAlign="ALIGNED_CENTER">
    {shouldDisplayTagSolvanta && (
      <Column narrow>
        <TagSolvanta isLineScreen={isLineScreen} />
      </Column>
    )}
    <Column narrow>
      <ChildLineTag contractId={contractId} isLineScreen={isLineScreen} />
    </Column>
    <Column />
  </Columns>
);
