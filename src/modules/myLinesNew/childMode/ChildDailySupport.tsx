import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { Box, BoxContent, Image, Link, SpacerSize, Text, Title, View } from '@/design/app';
import type { Article } from '@/screenHelpers/lineSelector/childModeOffers';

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
  const { articles, handleGoToSeeMore, onClickArticle } = useArticlesChildMode();
  if (articles.length === 0) return null;
  return (
    <View style={styles.block}>
      <Title inverted level="FOUR" typo="has-text-centered">
        {childText('masteryOfUsage.dailySupport.title')}
      </Title>
      {articles.slice(0, shownArticles).map((article) => (
        <ArticleCard key={article.title} article={article} onClick={() => onClickArticle(article)} />
      ))}
      <Link inverted typo="has-text-centered" onClick={handleGoToSeeMore}>
        {childText('masteryOfUsage.dailySupport.seeAllArticles')}
      </Link>
    </View>
  );
});

const styles = StyleSheet.create({
  block: { gap: SpacerSize.FOUR, marginTop: SpacerSize.FOUR },
  card: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.FOUR },
  texts: { gap: SpacerSize.ONE },
});
