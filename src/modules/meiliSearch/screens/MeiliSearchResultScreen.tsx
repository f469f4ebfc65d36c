/*
 * Shows the results of one search in full, with filters and a count of the hits. `Results` takes
 * the text from `meiliSearchStore` and hands it to the search box, while the page tag waits in the
 * provider's context for the first answer. The box, the layout and the filter share one scroll
 * reference, so they all act on the same list.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import type { ScrollView } from 'react-native';

import { Screen } from '@/components/screen/Screen';
import { getMeiliSearchConfig } from '@/core/config/appConfig';
import { useStores } from '@/core/stores';
import { goBack } from '@/navigation/navigate';
import { useBackKey } from '@/screenHelpers/screen/useBackKey';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';

import { HeaderRight, MeiliSearchFilter } from '../components/MeiliSearchFilter';
import { NbResultsFound, NoResultsBoundary } from '../components/outcome';
import { SearchBoxMeilisearch } from '../components/SearchBoxMeilisearch';
import { SearchLayout } from '../components/SearchLayout';
import { MeiliSearchIndex } from '../components/sections';
import { MeiliSearchProvider, useMeiliContext } from '../MeiliSearchProvider';
import { resultPage } from '../rules';
import { t } from '../wording.fr';

/**
 * `title` is the last part of a key below `notEmptyState`, so `tools` becomes the heading
 * "Outils". A new section needs its text there first.
 */
const section = (indexName: string, title: string) => (
  <MeiliSearchIndex
    isResultPage
    indexName={indexName}
    hitsPerPage={4}
    title={t(`modules.meiliSearch.notEmptyState.${title}`)}
  />
);

const Results = observer(function Results() {
  const { meiliSearchStore } = useStores();
  const text = meiliSearchStore.meiliSearchSearchBoxValue;
  const { answeredQuery, getMeiliSearchIndicesInDisplayOrder } = useMeiliContext();
  const navigation = useNavigation();
  const scrollView = useRef<ScrollView>(null);
  const { assistanceTools, assistanceLinks, assistanceArticle } = getMeiliSearchConfig().indices;

  // One screen at a time, unlike the arrow.
  useBackKey(goBack);
  // The tag is built from the answered query, not from the text in the box, so that the page name
  // and the hits belong together: "carte sim" gives `Resultats_recherche_carte_sim`. An empty
  // query counts as answered too.
  const page =
    answeredQuery === undefined
      ? undefined
      : resultPage(answeredQuery, getMeiliSearchIndicesInDisplayOrder());
  usePageTag(page, 'mount');

  return (
    <Screen
      title={t('modules.meiliSearch.resultPage.title')}
      // Past the search screen, to where the customer came from.
      onBack={() => navigation.dispatch(StackActions.pop(2))}
      action={<HeaderRight />}
      background="white"
      scroll={false}
      padded={false}
    >
      <SearchLayout
        box={
          <SearchBoxMeilisearch isResultPage searchedWord={text} goBack={goBack} scrollViewRef={scrollView} />
        }
        scrollViewRef={scrollView}
      >
        {section(assistanceTools, 'tools')}
        <NbResultsFound />
        {section(assistanceLinks, 'links')}
        {section(assistanceArticle, 'faq')}
        <NoResultsBoundary />
      </SearchLayout>
      <MeiliSearchFilter scrollViewRef={scrollView} />
    </Screen>
  );
});

/**
 * The provider has to stand outside `Results`, which reads its context; a component can't read a
 * context from a provider that it renders itself.
 */
export const MeiliSearchResultScreen = () => (
  <MeiliSearchProvider>
    <Results />
  </MeiliSearchProvider>
);
