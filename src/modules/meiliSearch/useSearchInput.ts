import debounce from 'lodash/debounce';
import { useEffect, useState } from 'react';

import { useStores } from '@/core/stores';
import { useEffectEvent } from '@/core/utils/useEffectEvent';

import { useMeiliContext } from './MeiliSearchProvider';
import { MEILI_SEARCH_BOX_CONFIG } from './rules';

const { MIN_CHARS, DEBOUNCE_DELAY } = MEILI_SEARCH_BOX_CONFIG;

/** The text of a search box. It is searched once the typing pauses; the result screen's first one is at once. */
export function useSearchInput(isResultPage: boolean, searchedWord = '') {
  const { meiliSearchStore } = useStores();
  const { setRefineQuery } = useMeiliContext();
  const [inputValue, setInputValue] = useState(searchedWord);
  const [refine] = useState(() =>
    debounce((text: string) => {
      if (text.length >= MIN_CHARS) setRefineQuery(text);
      // The popular searches are what the server answers to an empty text. Results stay until there are others.
      else if (!isResultPage) setRefineQuery('');
    }, DEBOUNCE_DELAY),
  );

  const begin = useEffectEvent(() => setRefineQuery(inputValue));

  useEffect(() => {
    begin();
    return () => refine.cancel();
  }, [refine]);

  function setQuery(text: string) {
    meiliSearchStore.setMeiliSearchSearchBoxValue(text);
    setInputValue(text);
    refine(text);
  }

  function searchNow(text: string) {
    refine.cancel();
    setRefineQuery(text);
  }

  function clear() {
    setInputValue('');
    if (!isResultPage) searchNow('');
  }

  return { inputValue, setQuery, searchNow, clear };
}
