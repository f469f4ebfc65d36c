/*
 * Puts the search form above a topic's first block and lays out its cards by their number. One
 * card takes the full width, several go into a row that scrolls sideways, and an empty block
 * leaves just its title, if it has one. Presses are handed to the host with the key of the page to
 * open.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import type { AssistanceBlock } from '@/core/config/featureSections';
import type { UriKey } from '@/core/config/tables/uri';
import { ScrollDirectionEnum, ScrollView, SpacerSize, Title, TitleLevels } from '@/design/app';
import { pageMargin } from '@/design/helpers/spacing';
import { MeiliSearchForm } from '@/modules/meiliSearch';

import type { ContentType } from '../contents';
import { topicText } from '../rules';
import { HeaderCard, SectionCard } from './cards';

/**
 * The block's fields are optional, so a topic without any block can still show the search.
 */
interface AssistanceSectionHeaderProps extends Partial<AssistanceBlock> {
  type: ContentType;
  handleGoToWebview: (link: UriKey) => void;
}

const gap = SpacerSize.THREE;

/** The top of a topic: the search, and the cards that most customers come for. */
export function AssistanceSectionHeader(props: AssistanceSectionHeaderProps) {
  const { type, title, data = [], handleGoToWebview } = props;
  // Two cards and the gap between them fill the page inside its margins. Supposing a window of
  // 390, margins of 16 and a gap of 12, each card gets (390 - 32 - 12) / 2 = 173.
  const halfWidth = (useWindowDimensions().width - 2 * pageMargin - gap) / 2;
  const only = data.length === 1 ? data[0] : undefined;
  return (
    <>
      <MeiliSearchForm />
      <View style={styles.block}>
        {!!title && <Title level={TitleLevels.FIVE}>{topicText(type, title)}</Title>}
        {only && <SectionCard {...only} type={type} handleGoToWebview={() => handleGoToWebview(only.link)} />}
        {data.length > 1 && (
          <View style={styles.toTheEdges}>
            <ScrollView scrollDirection={ScrollDirectionEnum.HORIZONTAL}>
              <View style={styles.row}>
                {data.map((item) => (
                  <View key={item.title} style={{ width: halfWidth }}>
                    <HeaderCard item={item} type={type} handleGoToWebview={handleGoToWebview} />
                  </View>
                ))}
              </View>
            </ScrollView>
          </View>
        )}
      </View>
    </>
  );
}

/** What the scrolling row would cut off otherwise. */
const shadow = SpacerSize.TWO;

/**
 * The negative margins let the row scroll to the window's edges and give the shadows room; the
 * same amounts come back as padding, so the first card still lines up with the page and the block
 * grows no taller.
 */
const styles = StyleSheet.create({
  block: { gap },
  toTheEdges: { marginHorizontal: -pageMargin, marginVertical: -shadow },
  row: { flexDirection: 'row', gap, paddingHorizontal: pageMargin, paddingVertical: shadow },
});
