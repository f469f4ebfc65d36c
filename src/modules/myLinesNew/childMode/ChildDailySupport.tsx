import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { Link, SpacerSize, Title, View } from '@/design/app';

import { ArticlesAppMobile } from './ArticlesAppMobile';
import { useArticlesChildMode } from './useArticlesChildMode';
import { childText } from './wording.fr';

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
            <ArticlesAppMobile articles={known} onClickArticle={onClickArticle} />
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
});
