/*
 * Renders one entry of a help section and opens its web page when pressed. The entry's cardType
 * chooses between a plain link and a card, and both share the same handler. Texts go through
 * topicText with the topic's type.
 */
import { StyleSheet, View } from 'react-native';

import { AssistanceSectionDataType } from '@/core/config/enums';
import type { AssistanceBlock, AssistanceItem } from '@/core/config/featureSections';
import { Link, SpacerSize, Title, TitleLevels } from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import type { ContentType } from '../contents';
import { topicText } from '../rules';
import { t } from '../wording.fr';
import { SectionCard } from './cards';

/**
 * The section's title on its own, so that the host places it apart from the items.
 */
export const AssistanceSectionItemHeader = ({
  section,
  type,
}: {
  section: AssistanceBlock;
  type: ContentType;
}) => <Title level={TitleLevels.FIVE}>{topicText(type, section.title)}</Title>;

interface SectionLinkProps {
  /** The label. */
  link: string;
  handleGoToWebview: () => void;
  testId?: string;
}

/**
 * The handler is called without arguments, so the press event does not reach it.
 */
const SectionLink = ({ link, handleGoToWebview, testId }: SectionLinkProps) => (
  <View style={styles.link}>
    <Link testId={testId} onClick={() => handleGoToWebview()}>
      {link}
    </Link>
  </View>
);

interface AssistanceSectionItemProps {
  item: AssistanceItem;
  type: ContentType;
  testId: string;
}

/** One help page of a section, as a card or as a link. */
export function AssistanceSectionItem({ item, type, testId }: AssistanceSectionItemProps) {
  const openPage = useWebView();
  // Here item.link is the key of the page, unlike SectionLink's link, which is the words shown.
  // The page gets the general support title, not the item's own.
  const open = () => void openPage({ params: { uriKey: item.link, title: t('common.support') } });
  // Only LINK gives a link, labelled with the item's description; its title is not shown. Every
  // other cardType, or none, gives a card.
  return item.cardType === AssistanceSectionDataType.LINK ? (
    <SectionLink link={topicText(type, item.description)} handleGoToWebview={open} testId={testId} />
  ) : (
    <SectionCard {...item} type={type} handleGoToWebview={open} testId={testId} />
  );
}

// With the section's gap, links stand far enough apart for a finger.
const styles = StyleSheet.create({ link: { paddingVertical: SpacerSize.TWO } });
