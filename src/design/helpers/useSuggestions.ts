import { useEffect, useRef, useState } from 'react';

/** What stands for an item: a text itself, a record its `label`. */
export function getLabel(item: unknown): string {
  const label = typeof item === 'object' && item && 'label' in item ? item.label : item;
  return typeof label === 'string' || typeof label === 'number' ? String(label) : '';
}

/** The items whose label holds the text, in small letters or capitals. */
export const defaultMatching = <Item>(items: Item[], text: string): Item[] =>
  items.filter((item) => getLabel(item).toLowerCase().includes(text.toLowerCase()));

export interface SuggestionSource<Item> {
  /** The items among which the text is looked for; all of them are suggested at first. */
  data?: Item[];
  matching?: (items: Item[], text: string) => Item[];
  /** Looks the text up elsewhere, in place of `matching`. */
  getSuggestions?: (text: string) => Promise<Item[] | undefined | void> | Item[] | undefined;
  /** How long typing must pause before the text is looked up, in milliseconds. */
  debounceSuggestionsTimeout?: number;
}

/** The suggestions for what is typed. Only the latest lookup counts: `onFound` hears whether it found any. */
export function useSuggestions<Item>(source: SuggestionSource<Item>, onFound: (any: boolean) => void) {
  const [found, setFound] = useState<Item[]>();
  /** Forgets the lookup that waits, or the answer that is on its way. */
  const forget = useRef<() => void>(undefined);
  useEffect(() => () => forget.current?.(), []);

  function settle(items?: Item[] | void) {
    if (items) setFound(items);
    onFound(!!items?.length);
  }

  function suggest(text: string) {
    const { data = [], matching = defaultMatching, getSuggestions, debounceSuggestionsTimeout } = source;
    let wanted = true;
    async function lookUp() {
      if (!getSuggestions) return data.length > 0 ? settle(matching(data, text)) : undefined;
      try {
        const items = await getSuggestions(text);
        if (wanted) settle(items);
      } catch {
        // The source is the screen's, and so is telling of its failure: typing goes on without new suggestions.
      }
    }

    forget.current?.();
    const pause = debounceSuggestionsTimeout ? setTimeout(lookUp, debounceSuggestionsTimeout) : undefined;
    forget.current = () => {
      wanted = false;
      clearTimeout(pause);
    };
    if (!pause) void lookUp();
  }

  return { suggestions: found ?? source.data ?? [], suggest, cancel: () => forget.current?.() };
}
