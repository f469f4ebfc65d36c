import { StyleSheet, View } from 'react-native';

import {
  Card,
  CardContent,
  CardImage,
  Link,
  RowItem,
  Rows,
  Text,
  TypographyBold,
} from '@/design/editions/shopBanner';
import type { Article } from '@/screenHelpers/lineSelector/ChildMode';

const shownArticles = 2;

interface ArticlesAppMobileProps {
  articles: Article[];
  onClickArticle: (article: Article) => void;
}

/** The first articles, each with its picture beside its title. */
export const ArticlesAppMobile = ({ articles, onClickArticle }: ArticlesAppMobileProps) => (
  <Rows>
    {articles.slice(0, shownArticles).map((article, index) => (
      <RowItem key={index}>
        <Card horizontal>
          {!!article.thumbnail?.public_url && <CardImage src={article.thumbnail.public_url} size={7} />}
          <CardContent>
            <View style={styles.texts}>
              <Text level="TWO" typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD} numberOfLines={3}>
                {article.title}
              </Text>
              {!!article.redirect_url && (
                <Link onClick={() => onClickArticle(article)}>{article.redirect_label}</Link>
              )}
            </View>
          </CardContent>
        </Card>
      </RowItem>
    ))}
  </Rows>
);

const styles = StyleSheet.create({ texts: { flex: 1, justifyContent: 'center', gap: 4 } });
