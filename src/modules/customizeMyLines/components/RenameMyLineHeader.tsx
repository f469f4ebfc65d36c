/*
 * Displays a coloured band with the icon, title and subtitle of the line it is given.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import type { Contract } from '@/core/types/contract';
import { Icon, IconSize, Section, SpacerSize, TesseraColor, Text, Title, View } from '@/design/app';

import { useLineIdentity } from '../useLineIdentity';

/** Says which line is being renamed. */
export const RenameMyLineHeader = observer(function RenameMyLineHeader({ item }: { item: Contract }) {
  // The same hook feeds the cards in the list, so a line is presented alike in both places. The
  // observer renders the band again when observable values read here change.
  const { icon, title, subtitle } = useLineIdentity(item);
  return (
    <Section backgroundColor={TesseraColor.FONT} style={styles.band}>
      <Icon
        circled
        name={icon}
        size={IconSize.MEDIUM}
        color="MAIN"
        backgroundColor={TesseraColor.BACKGROUND}
      />
      <View flexable>
        <Title inverted level="TWO">
          {title}
        </Title>
        <Text inverted level="THREE" numberOfLines={2}>
          {subtitle}
        </Text>
      </View>
    </Section>
  );
});

const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.FOUR },
});
