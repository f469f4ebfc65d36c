import { Column, Columns, Title, TitleLevels } from '@/design/app';

/** Stands for the strip until the lines are known. */
export const LineSelectorSkeleton = () => (
  <Columns>
    {[1, 2, 3].map((key) => (
      <Column key={key}>
        <Title skeleton level={TitleLevels.ONE}>
          000000
        </Title>
      </Column>
    ))}
  </Columns>
);
