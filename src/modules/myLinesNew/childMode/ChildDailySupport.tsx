import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { Box, BoxContent, Image, Link, SpacerSize, Text, Title, View } from '@/design/app';
import type { Article } from '@/screenHelpers/lineSelector/ChildMode';

import { useArticlesChildMode } from './useArticlesChildMode';
import { childText } from './wording.fr';

const shownArticles = 2;
const thumbnailSize = 72;

const ArticleCard = ({ article, onClick }: { article: Article; onClick: () => void }) => (
  <Box>
    <BoxContent style={styles.card}>
      {!!article.thumbnail?.public_url && (
        <Image src={article.thumbnail.public_url} width={thumbnailSize} height={thumbnailSize} alt="" />
      )}
      <View flexable style={styles.texts}>
        <Text level="TWO" typo="has-text-weight-semibold" numberOfLines={3}>
          {article.title}
        </Text>
        {!!article.redirect_url && <Link onClick={onClick}>{article.redirect_label}</Link>}
      </View>
    </BoxContent>
  </Box>
);

export const ChildDailySupport = observer(function ChildDailySupport() {
  const { articles, retry, handleGoToSeeMore, onClickArticle } = useArticlesChildMode();
  return (
    <View style={styles.block}>
      <LoadSwitch
        entry={articles}
        errorTitle={childText('masteryOfUsage.dailySupport.error')}
        onRetry={retry}
      >
        {(known) => (
          <>
            <Title inverted level="FOUR" typo="has-text-centered">
              {childText('masteryOfUsage.dailySupport.title')}
            </Title>
            {known.slice(0, shownArticles).map((article) => (
              <ArticleCard key={article.title} article={article} onClick={() => onClickArticle(article)} />
            ))}
            <Link inverted typo="has-text-centered" onClick={handleGoToSeeMore}>
              {childText('masteryOfUsage.dailySupport.seeAllArticles')}
            </Link>
          </>
        )}
      </LoadSwitch>
    </View>
  );
});

const styles = StyleSheet.create({
  block: { gap: SpacerSize.FOUR, marginTop: SpacerSize.FOUR },
  card: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.FOUR },
  texts: { gap: SpacerSize.ONE },
});
