/*
 * Draws the suggestions of a field as a bordered menu that scrolls, one pressable row for each
 * item, labelled by `getLabel`. It holds no state: the parent passes the items, and a press goes
 * from the row through `onSelect` to `handleSelectItem` with the item itself, not its label.
 */
import { ScrollView, StyleSheet, type ScrollViewProps } from 'react-native';

import { getLabel } from '../helpers/useSuggestions';
import { getColorStyle } from '../theme';
import { t } from '../wording.fr';
import { Pressable } from './Pressable';
import { Text } from './Text';

interface AutoCompleteMenuProps<Item> extends Pick<ScrollViewProps, 'onBlur'> {
  suggestions?: Item[];
  handleSelectItem?: (item: Item) => void;
}

/** The suggestions under a field. They are few, and stand in pages that scroll: a plain list, not a virtual one. */
export function AutoCompleteMenuNative<Item>({
  suggestions = [],
  handleSelectItem,
  onBlur,
}: AutoCompleteMenuProps<Item>) {
  // With "handled", a row gets the first tap while the keyboard is open; by default that tap would
  // just close the keyboard.
  return (
    <ScrollView
      role="menu"
      aria-label={t('design.suggestions')}
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      onBlur={onBlur}
      style={styles.menu}
    >
      {suggestions.map((item, index) => (
        <AutoCompleteItemNative key={index} item={item} onSelect={() => handleSelectItem?.(item)} />
      ))}
    </ScrollView>
  );
}

AutoCompleteMenuNative.displayName = 'AutoCompleteMenuNative';

export function AutoCompleteItemNative({ item, onSelect }: { item?: unknown; onSelect?: () => void }) {
  return (
    <Pressable role="menuitem" onClick={() => onSelect?.()} style={styles.item}>
      <Text>{getLabel(item)}</Text>
    </Pressable>
  );
}

AutoCompleteItemNative.displayName = 'AutoCompleteItemNative';

/**
 * `flexGrow: 0` undoes the growth of a ScrollView, so a short list stays short. Rows are at least
 * 44 high, so the fourth is cut at 165 and shows that the list goes on.
 */
const styles = StyleSheet.create({
  menu: {
    flexGrow: 0,
    width: '100%',
    maxHeight: 165,
    marginVertical: 6,
    borderWidth: 1,
    borderColor: getColorStyle('GREY'),
    borderRadius: 3,
    backgroundColor: getColorStyle('WHITE'),
  },
  item: { minHeight: 44, justifyContent: 'center', padding: 10, outlineOffset: -2 },
});
