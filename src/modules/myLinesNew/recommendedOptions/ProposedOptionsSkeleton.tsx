import { Column, Columns, Icon, IconName, Text, TextLevels } from '@/design/app';

/** Stands where the options of a line will be. */
export const ProposedOptionsSkeleton = () => (
  <Columns>
    {[1, 2, 3, 4].map((place) => (
      <Column key={place} align="ALIGNED_CENTER">
        <Icon circled skeleton name={IconName.SAMPLES} />
        <Text skeleton level={TextLevels.TWO} numberOfLines={2} typo="has-text-centered">
          Ajouter
        </Text>
      </Column>
    ))}
  </Columns>
);
