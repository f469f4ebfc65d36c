/*
 * Offers suggestions while the text is short and previews of the hits once it is long enough. The
 * search box reports its text to `MeiliSearchScreen`, which picks one of the two views by length.
 * Both views stand within one provider, so its state outlives the switch between them, and each
 * reads the answers from there.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import type { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { Screen } from '@/components/screen/Screen';
import { getMeiliSearchConfig } from '@/core/config/appConfig';
import { IconName, Link } from '@/design/app';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { goBack } from '@/navigation/navigate';
import { useFlag } from '@/screenHelpers/config/useFlag';

import { NoResultsBoundary } from '../components/outcome';
import { SearchBoxMeilisearch } from '../components/SearchBoxMeilisearch';
import { SearchLayout } from '../components/SearchLayout';
import { HistoryHits, MeiliSearchIndex } from '../components/sections';
import { MeiliSearchProvider, useMeiliContext } from '../MeiliSearchProvider';
import { MEILI_SEARCH_BOX_CONFIG } from '../rules';
import { t } from '../wording.fr';

/**
 * Adds the module's prefix, so callers give paths such as `notEmptyState.faq`.
 */
const say = (name: string) => t(`modules.meiliSearch.${name}`);

/**
 * Each of the two flags governs its own part: without the popular searches there is neither an
 * error message nor a skeleton.
 */
const Suggestions = observer(function Suggestions() {
  const { isMeiliRecentEnabled, isMeiliPopularEnabled } = useFlag(
    'ENABLE_MEILI_RECENT',
    'ENABLE_MEILI_POPULAR',
  );
  // An undefined `answeredQuery` means no answer yet, and an empty one is the answer with the
  // popular searches. The skeleton therefore shows just before the first answer, and gives way to
  // the message if the search fails.
  const { answeredQuery, hasFailed, search } = useMeiliContext();
  return (
    <>
      {isMeiliRecentEnabled && (
        <HistoryHits title={say('emptyState.recentSearches')} iconName={IconName.CLOCK} />
      )}
      {isMeiliPopularEnabled && hasFailed && (
        <ErrorNotification title={say('searchFailed')} onRetry={search} />
      )}
      {isMeiliPopularEnabled && (
        <MeiliSearchIndex
          indexName={getMeiliSearchConfig().indices.assistanceForumPopulaire}
          hitsPerPage={6}
          title={say('emptyState.popularSearches')}
          iconName={IconName.SEARCH}
        />
      )}
      {isMeiliPopularEnabled && !hasFailed && answeredQuery === undefined && (
        <SkeletonBoxes heights={[20, 20, 20, 20, 20, 20, 20]} />
      )}
    </>
  );
});

function Previews() {
  const { assistanceTools, assistanceLinks, assistanceArticle } = getMeiliSearchConfig().indices;
  // Tools get a single hit here and the other two kinds four each.
  const preview = (indexName: string, hitsPerPage: number, title: string) => (
    <MeiliSearchIndex
      indexName={indexName}
      hitsPerPage={hitsPerPage}
      title={say(title)}
      iconName={IconName.SEARCH}
    />
  );
  return (
    <>
      {preview(assistanceTools, 1, 'notEmptyState.tools')}
      {preview(assistanceLinks, 4, 'notEmptyState.links')}
      {preview(assistanceArticle, 4, 'notEmptyState.faq')}
      <NoResultsBoundary />
    </>
  );
}

/**
 * `Keyboard.dismiss` acts on whichever field has the focus, so this needs no reference to the
 * search box.
 */
function cancel() {
  goBack();
  Keyboard.dismiss();
}

/** Answers while the customer types. */
export function MeiliSearchScreen() {
  // Serves the choice of view alone. "TV" has two characters and keeps the suggestions; "SIM" has
  // three and brings the previews.
  const [typed, setTyped] = useState('');
  const scrollView = useRef<ScrollView>(null);
  return (
    <Screen header="none" background="white" scroll={false} padded={false}>
      <SafeAreaView edges={['top']} style={styles.whole}>
        <MeiliSearchProvider>
          <SearchLayout
            box={<SearchBoxMeilisearch onChange={setTyped} scrollViewRef={scrollView} />}
            action={<Link onClick={cancel}>{say('cancel')}</Link>}
            scrollViewRef={scrollView}
          >
            {typed.length < MEILI_SEARCH_BOX_CONFIG.MIN_CHARS ? <Suggestions /> : <Previews />}
          </SearchLayout>
        </MeiliSearchProvider>
      </SafeAreaView>
    </Screen>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
