/*
 * Draws the help page of one line type from a list of blocks: the first becomes the header, the
 * others become sections of cards. Route parameters choose the type and may bring the list;
 * otherwise the configured content of that type is used. The type also selects the title and the
 * page tag, while the held contracts help to decide the style of the header.
 */
import { useScrollToTop } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { use, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScrollView } from 'react-native';

import { AboveTabsContext } from '@/components/layout/useBottomInset';
import { Screen } from '@/components/screen/Screen';
import type { UriKey } from '@/core/config/tables/uri';
import { TypeLine } from '@/core/enums';
import { useStores } from '@/core/stores';
import { SpacerSize } from '@/design/app';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useFlag } from '@/screenHelpers/config/useFlag';
import { usePageTag } from '@/screenHelpers/tags/usePageTag';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { AssistanceSectionHeader } from '../components/AssistanceSectionHeader';
import { AssistanceSectionItem, AssistanceSectionItemHeader } from '../components/AssistanceSectionItem';
import { IMComponent } from '../components/IMComponent';
import { getTypeLinesData, TypeLineAssistanceContent } from '../contents';
import { topicPage, topicText } from '../rules';
import { t } from '../wording.fr';

/** The help for one kind of line. */
export const AssistanceItemScreen = observer(function AssistanceItemScreen() {
  const params = useRouteParams<'AssistanceItemScreen'>() ?? {};
  // Defaults are worked out from left to right: with no parameters `type` becomes MOBILE, and
  // `data` is then looked up with that value. `type` must therefore stay before `data`.
  const { type = TypeLine.MOBILE, data = TypeLineAssistanceContent[type].data, goBack } = params;
  const [headerBlock, ...sections] = data;
  const { contracts, currentContractId } = useStores().lineSelectoreStore;
  const { isImSasAssistanceEnabled } = useFlag('ENABLE_IM_SAS_ASSISTANCE');
  // The tab header is for a page that stands at the root of its tab: inside the tabs, not opened
  // with `goBack`, and with one line type at most. A customer with two types gets the page header.
  const isTabRoot = use(AboveTabsContext) && !goBack && getTypeLinesData(contracts).length <= 1;
  const openPage = useWebView();
  const scrollView = useRef<ScrollView>(null);

  useScrollToTop(scrollView);
  usePageTag(topicPage(type), 'focus', [type]);

  const handleGoToWebview = (uriKey: UriKey) =>
    void openPage({
      params: { uriKey, uriParams: { id: currentContractId ?? '' }, title: t('common.support') },
      pageParams: topicPage(type),
    });

  return (
    <Screen header={isTabRoot ? 'tab' : 'page'} title={topicText(type, 'title')} scroll={{ ref: scrollView }}>
      <AssistanceSectionHeader type={type} {...headerBlock} handleGoToWebview={handleGoToWebview} />
      {sections.map((section) => (
        <View key={section.title} style={styles.section}>
          <AssistanceSectionItemHeader section={section} type={type} />
          {section.data.map((item) => (
            <AssistanceSectionItem
              key={item.description}
              item={item}
              type={type}
              testId={`sectionCard-${item.link}`}
            />
          ))}
        </View>
      ))}
      <IMComponent enabled={isImSasAssistanceEnabled} shouldOptIn showlabel={false} type={type} />
    </Screen>
  );
});

const styles = StyleSheet.create({ section: { gap: SpacerSize.THREE, marginTop: SpacerSize.TWO } });
