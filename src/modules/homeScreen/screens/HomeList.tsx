/*
 * Draws the home screen as one virtualised list: some sections as its header, a card for each
 * shown line as its rows, and the other sections as its footer. The rows come from useShownLines;
 * when there are none, skeletons fill the gap as long as the lines' store is OFFLINE.
 */
import { observer } from 'mobx-react-lite';
import { useImperativeHandle, useRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import type { ListRenderItem, ScrollView } from 'react-native';

import { useInView } from '@/components/inView/InViewProvider';
import { drawSections } from '@/components/layout/sections';
import type { SectionRow } from '@/components/layout/sections';
import { useStores } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import type { KnownContract } from '@/core/utils/contracts';
import { SpacerSize } from '@/design/app';
import { SkeletonBoxes } from '@/design/components/SkeletonBoxes';
import { useProfileRights } from '@/screenHelpers/customer/useProfileRights';
import { useScrollTop } from '@/screenHelpers/screen/useScrollTop';

import { AfterFirstFrame } from '../components/AfterFirstFrame';
import { CardRow } from '../components/CardRow';
import { MyLinesCard } from '../lines/MyLinesCard';
import { useShownLines } from '../lines/useShownLines';
import { sectionsAboveLines, sectionsBelowLines } from './homeSections';
import type { HomeFacts } from './homeSections';

/**
 * Reads the profile's rights itself, so that a change redraws these sections and not the list
 * around them.
 */
const Sections = observer(function Sections({ rows }: { rows: SectionRow<HomeFacts>[] }) {
  const { isHolder } = useProfileRights();
  return drawSections(rows, { isHolder });
});

/**
 * Created once, outside the component: React gets the same element at each render of the list, and
 * need not draw the header again.
 */
const above = <Sections rows={sectionsAboveLines} />;
const below = (
  <AfterFirstFrame>
    <Sections rows={sectionsBelowLines} />
  </AfterFirstFrame>
);
/** As high as the cards of mobile lines. */
const AwaitedLines = observer(
  () =>
    useStores().lineSelectoreStore.storeStatus === StoreStatus.OFFLINE && (
      <CardRow>
        <SkeletonBoxes heights={[122, 122, 122]} />
      </CardRow>
    ),
);
/**
 * Constant as well, because a new renderItem would make the list draw its rows again.
 */
const drawLine: ListRenderItem<KnownContract> = ({ item }) => <MyLinesCard contract={item} />;

/** As many cards as a tall phone shows under the greeting. */
const firstCards = 4;

/**
 * The whole screen is one list, whose rows are the lines: only those near the screen are drawn. A list inside a
 * scroll view would draw them all.
 */
export const HomeList = observer(function HomeList() {
  const { checkAllInView } = useInView();
  const list = useRef<FlatList<KnownContract>>(null);
  // Hands useScrollTop the native scroll view inside the list, as the FlatList's own ref is not
  // one. The empty dependencies set it once, at mounting, when the list's ref is already filled.
  useImperativeHandle(useScrollTop(), () => list.current?.getNativeScrollRef() as ScrollView, []);
  // A windowSize of 5 keeps about five screen heights drawn: the visible one, two above and two
  // below. Content can move into view without a scroll when heights change, so onContentSizeChange
  // runs the same check as onScroll.
  return (
    <FlatList
      ref={list}
      testID="homeList"
      data={useShownLines()}
      renderItem={drawLine}
      ListEmptyComponent={AwaitedLines}
      ListHeaderComponent={above}
      ListFooterComponent={below}
      initialNumToRender={firstCards}
      maxToRenderPerBatch={firstCards}
      windowSize={5}
      onScroll={checkAllInView}
      onContentSizeChange={checkAllInView}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
});

const styles = StyleSheet.create({ content: { paddingBottom: SpacerSize.TEN } });
