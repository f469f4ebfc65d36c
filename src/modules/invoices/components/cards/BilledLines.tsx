/*
 * Lists the phone numbers of an invoice up to a fixed count, each with an icon chosen by the line
 * selector's store, and sums up the rest as a number.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { useStores } from '@/core/stores';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { Icon, IconSize, SpacerSize, Text, TextLevels, View } from '@/design/app';

import { t } from '../../wording.fr';

/**
 * Both the slice and the remainder use this, so they cannot drift apart.
 */
const named = 2;

/** The first lines that an invoice is for, and how many more there are. */
export const BilledLines = observer(function BilledLines({ lines }: { lines: string[] }) {
  const { lineSelectoreStore } = useStores();
  if (lines.length === 0) return null;
  // One line gives -1 and two give 0, so no remainder is shown; three give 1 and the singular,
  // five give 3 and the plural. The wording brings its own space after the number.
  const more = lines.length - named;
  return (
    <View style={styles.lines}>
      {lines.slice(0, named).map((line, index) => (
        <View key={index} fullwidth={false} style={styles.line}>
          <Icon name={lineSelectoreStore.getIconAccordingToTheTypeOfLine(line)} size={IconSize.MEDIUM} />
          <Text level={TextLevels.TWO} style={styles.text}>
            {nationalizeAndSpace(line)}
          </Text>
        </View>
      ))}
      {more > 0 && (
        <Text level={TextLevels.TWO} style={styles.text}>
          {`+${more}${t(`modules.invoices.invoice.${more === 1 ? 'line' : 'lines'}`)}`}
        </Text>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  lines: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: SpacerSize.THREE,
    rowGap: SpacerSize.ONE,
  },
  text: { alignSelf: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.TWO },
});
