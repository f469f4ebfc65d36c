import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorNotification } from '@/components/errors/ErrorNotification';
import { getMeiliSearchConfig } from '@/core/config/appConfig';
import { useStores } from '@/core/stores';
import {
  Button,
  Divider,
  SpacerSize,
  Text,
  TextLevels,
  Title,
  TitleLevels,
  TypographyBold,
} from '@/design/app';

import { useMeiliIndexResults } from '../MeiliSearchProvider';
import { t } from '../wording.fr';
import { HitBoxDetail, HitComponent, HitResultComponent, SearchComponent } from './hits';

interface SectionProps {
  title: string;
  iconName?: string;
}

const Preview = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <Text level={TextLevels.ONE} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD} style={styles.previewTitle}>
      {title}
    </Text>
    {children}
  </View>
);

export const HistoryHits = observer(function HistoryHits({ title, iconName }: SectionProps) {
  const { historyHits } = useStores().meiliSearchStore;
  if (historyHits.length === 0) return null;
  return (
    <Preview title={title}>
      {historyHits.map((text) => (
        <SearchComponent key={text} searchText={text} iconName={iconName} />
      ))}
    </Preview>
  );
});

interface MeiliSearchIndexProps extends SectionProps {
  indexName: string;
  hitsPerPage?: number;
  isResultPage?: boolean;
}

/** What was found in one index; nothing, not even a title, when that is nothing. */
export const MeiliSearchIndex = observer(function MeiliSearchIndex(props: MeiliSearchIndexProps) {
  const { indexName, hitsPerPage = 5, title, iconName, isResultPage } = props;
  const { results, ...paging } = useMeiliIndexResults(indexName, hitsPerPage);
  const [first] = results;
  if (!first) return null;

  if (!isResultPage) {
    return (
      <Preview title={title}>
        {results.map((hit) =>
          hit.titre ? (
            <HitComponent key={hit.documentId} hit={hit} iconName={iconName} />
          ) : (
            <SearchComponent key={hit.documentId} searchText={hit.objectID} iconName={iconName} />
          ),
        )}
      </Preview>
    );
  }
  if (indexName === getMeiliSearchConfig().indices.assistanceTools) return <HitBoxDetail hit={first} />;
  return (
    <View style={styles.results}>
      <Title level={TitleLevels.THREE}>{title}</Title>
      <Divider />
      {results.map((hit) => (
        <HitResultComponent key={hit.documentId} hit={hit} />
      ))}
      <ShowMore {...paging} />
    </View>
  );
});

function ShowMore(paging: Omit<ReturnType<typeof useMeiliIndexResults>, 'results'>) {
  const { isLastPage, isLoadingMore, hasMoreFailed, loadMore } = paging;
  if (hasMoreFailed)
    return <ErrorNotification title={t('modules.meiliSearch.moreFailed')} onRetry={loadMore} />;
  if (isLastPage) return null;
  return (
    <Button variant="SECONDARY" loading={isLoadingMore} onClick={() => void loadMore()}>
      {t('modules.meiliSearch.showMore')}
    </Button>
  );
}

const styles = StyleSheet.create({
  previewTitle: { marginBottom: SpacerSize.TWO },
  results: { gap: SpacerSize.THREE, marginBottom: SpacerSize.FOUR },
});
