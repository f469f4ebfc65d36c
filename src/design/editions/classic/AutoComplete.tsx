import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View, type BlurEvent } from 'react-native';

import { AutoCompleteMenuNative } from '../../components/AutoCompleteMenu';
import { getLabel, useSuggestions, type SuggestionSource } from '../../helpers/useSuggestions';
import { Input, type InputChange, type InputProps } from './Input';

interface AutoCompleteProps<Item = unknown>
  extends
    SuggestionSource<Item>,
    Pick<InputProps, 'name' | 'placeholder' | 'customIcon' | 'accessibilityLabel' | 'onChange' | 'onFocus'> {
  /** The text at first. */
  value?: string;
  /** The menu is open at first. */
  displayMenu?: boolean;
  /** `index` counts in `data`, or without any in the suggestions. */
  onItemSelected?: (choice: { value: Item; index: number }) => void;
  /** Looks up an emptied field too, in place of keeping the last suggestions. */
  eager?: boolean;
}

/** A field that suggests what may be meant. */
export function AutoComplete<Item>({
  value = '',
  displayMenu = false,
  eager,
  ...props
}: AutoCompleteProps<Item>) {
  const { data = [], name, placeholder, customIcon, accessibilityLabel } = props;
  const [text, setText] = useState(value);
  const [open, setOpen] = useState(displayMenu);
  const { suggestions, suggest, cancel } = useSuggestions(props, setOpen);
  const outer = useRef<View>(null);
  const typing = useRef(false);

  useEffect(() => {
    const listeners = [
      // The keyboard also comes for other fields.
      Keyboard.addListener('keyboardDidShow', () => typing.current && setOpen(true)),
      Keyboard.addListener('keyboardDidHide', () => setOpen(false)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);

  function type(change: InputChange) {
    setText(change.inputValue);
    if (change.inputValue || eager) suggest(change.inputValue);
    else cancel();
    props.onChange?.(change);
  }

  function close() {
    cancel();
    setOpen(false);
  }

  function leave(event?: BlurEvent) {
    typing.current = false;
    if (!movesInto(outer.current, event)) close();
  }

  function choose(item: Item) {
    setText(getLabel(item));
    close();
    Keyboard.dismiss();
    props.onItemSelected?.({ value: item, index: (data.length > 0 ? data : suggestions).indexOf(item) });
  }

  return (
    <View ref={outer} style={styles.outer}>
      <Input
        type="text"
        value={text}
        {...{ name, placeholder, customIcon, accessibilityLabel }}
        onChange={type}
        onFocus={(event) => {
          typing.current = true;
          setOpen(true);
          props.onFocus?.(event);
        }}
        onBlur={leave}
      />
      {open && suggestions.length > 0 && (
        <AutoCompleteMenuNative suggestions={suggestions} handleSelectItem={choose} onBlur={leave} />
      )}
    </View>
  );
}

AutoComplete.displayName = 'AutoComplete';

/** In a browser the focus goes on from the field to its suggestions, and the event says so. */
function movesInto(view: View | null, event?: BlurEvent) {
  const next = (event as { relatedTarget?: Node } | undefined)?.relatedTarget;
  return !!next && !!(view as unknown as Node | null)?.contains(next);
}

const styles = StyleSheet.create({ outer: { width: '100%' } });
