import debounce from 'lodash/debounce';
import { useCallback, useEffect, useState } from 'react';

import { useStores } from '@/core/stores';

import { useMeiliContext } from './MeiliSearchProvider';
import { MEILI_SEARCH_BOX_CONFIG } from './rules';

const { MIN_CHARS, DEBOUNCE_DELAY } = MEILI_SEARCH_BOX_CONFIG;

/** The text of a search box. It is searched once the typing pauses. */
export function useSearchInput(isResultPage: boolean) {
  const { meiliSearchStore } = useStores();
  const { setRefineQuery } = useMeiliContext();
  const [inputValue, setInputValue] = useState('');
  const [refine] = useState(() =>
    debounce((text: string) => setRefineQuery(text.length >= MIN_CHARS ? text : ''), DEBOUNCE_DELAY),
  );

  useEffect(() => {
    // The popular searches are what the server answers to an empty text.
    if (!isResultPage) setRefineQuery('');
    return () => refine.cancel();
  }, [isResultPage, refine, setRefineQuery]);

  const setQuery = useCallback(
    (text: string) => {
      meiliSearchStore.setMeiliSearchSearchBoxValue(text);
      setInputValue(text);
      refine(text);
    },
    [meiliSearchStore, refine],
  );

  function clear() {
    setInputValue('');
    setRefineQuery('');
  }

  return { inputValue, setQuery, clear };
}
