import type { RefObject } from 'react';
import { Keyboard } from 'react-native';
import type { ScrollView } from 'react-native';

import { useStores } from '@/core/stores';
import { Input } from '@/design/app';
import { navigate } from '@/navigation/navigate';

import { MEILI_SEARCH_BOX_CONFIG } from '../rules';
import { useSearchInput } from '../useSearchInput';
import { t } from '../wording.fr';

interface SearchBoxProps {
  onChange?: (text: string) => void;
  /** Follows a press on the cross. */
  goBack?: () => void;
  isResultPage?: boolean;
  /** What the result screen opens on. */
  searchedWord?: string;
  scrollViewRef: RefObject<ScrollView | null>;
}

export function SearchBoxMeilisearch(props: SearchBoxProps) {
  const { onChange, goBack, isResultPage = false, searchedWord, scrollViewRef } = props;
  const { meiliSearchStore } = useStores();
  const { inputValue, setQuery, searchNow, clear } = useSearchInput(isResultPage, searchedWord);

  function change(text: string) {
    scrollViewRef.current?.scrollTo({ y: 0, animated: false });
    onChange?.(text);
    setQuery(text);
  }

  function pressCross() {
    clear();
    goBack?.();
  }

  function submit() {
    const text = inputValue.trim();
    if (text.length < MEILI_SEARCH_BOX_CONFIG.MIN_SUBMITTED_CHARS) return;
    meiliSearchStore.addHistoryHit(text);
    if (isResultPage) {
      searchNow(text);
      return;
    }
    // The result screen may have left another text there.
    meiliSearchStore.setMeiliSearchSearchBoxValue(text);
    clear();
    onChange?.('');
    Keyboard.dismiss();
    navigate('MeiliSearchResultScreen');
  }

  return (
    <Input
      testId="meiliSearchBox"
      type="search"
      keyType="go"
      autoCapitalize="none"
      autoCorrect={false}
      autoFocus={!isResultPage}
      placeholder={t('modules.meiliSearch.assistanceFormSearch.placeholderSearch')}
      value={inputValue}
      onChange={(changed) => change(changed.inputValue)}
      onIconClick={pressCross}
      onSubmit={submit}
    />
  );
}
