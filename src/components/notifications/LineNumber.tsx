import { Spacer, SpacerSize, Text, TextLevels } from '@/design/app';

/** The number of a line, under a text about it. */
export const LineNumber = ({ lineNumberItem }: { lineNumberItem: string }) =>
  lineNumberItem ? (
    <>
      <Spacer size={SpacerSize.FOUR} />
      <Text level={TextLevels.THREE}>{lineNumberItem}</Text>
    </>
  ) : null;
