/*
 * Draws the two shapes of help card: a full-width row, and a column for cards that stand side by
 * side. Both use Words for the title and the description, which are looked up for the topic's
 * type. SectionCard leaves the press wholly to its host, while HeaderCard picks between a deep
 * link and the host's web page.
 */
import { StyleSheet, View } from 'react-native';

import type { AssistanceItem } from '@/core/config/featureSections';
import type { UriKey } from '@/core/config/tables/uri';
import { openLink } from '@/core/deepLinks/openLink';
import {
  Box,
  BoxContent,
  Icon,
  IconName,
  IconSize,
  SpacerSize,
  Text,
  TextLevels,
  TypographyBold,
} from '@/design/app';

import type { ContentType } from '../contents';
import { topicText } from '../rules';

interface WordsProps extends Pick<AssistanceItem, 'title' | 'description'> {
  type: ContentType;
}

/**
 * The level applies to the description alone; the title stays at level two. An empty title or
 * description is left out, so it takes no gap.
 */
const Words = ({ type, title, description, level }: WordsProps & { level: TextLevels }) => (
  <View style={styles.words}>
    {!!title && (
      <Text level={TextLevels.TWO} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
        {topicText(type, title)}
      </Text>
    )}
    {!!description && <Text level={level}>{topicText(type, description)}</Text>}
  </View>
);

interface SectionCardProps extends WordsProps, Pick<AssistanceItem, 'icon' | 'iconLeft'> {
  handleGoToWebview: () => void;
  testId?: string;
}

/** A card as wide as the page. The arrow that the operator's contents name is the box's own. */
export function SectionCard({ handleGoToWebview, iconLeft, icon, testId, ...words }: SectionCardProps) {
  // The box's chevron and the icon on the right exclude each other. ARROW_RIGHT, or no icon, gives
  // an undefined mark and so the chevron; any other icon is drawn itself and the chevron goes.
  const mark = icon === IconName.ARROW_RIGHT ? undefined : icon;
  return (
    <Box testId={testId} chevron={!mark} onClick={() => handleGoToWebview()}>
      <BoxContent style={styles.row}>
        {!!iconLeft && <Icon name={iconLeft} size={IconSize.SMALL} />}
        <Words {...words} level={TextLevels.TWO} />
        {!!mark && <Icon name={mark} size={IconSize.SMALL} />}
      </BoxContent>
    </Box>
  );
}

interface HeaderCardProps {
  item: AssistanceItem;
  type: ContentType;
  handleGoToWebview: (link: UriKey) => void;
}

/** One of the cards side by side at the top of a topic. It leads into the application when it has a target. */
export function HeaderCard({ item, type, handleGoToWebview }: HeaderCardProps) {
  const { link, target, iconLeft, title, description } = item;
  const open = () => (target ? void openLink(`zuvep://${target}`) : handleGoToWebview(link));
  return (
    <Box fullheight chevron="corner" testId={`card-${link}`} onClick={open}>
      <BoxContent style={styles.column}>
        {!!iconLeft && <Icon name={iconLeft} size={IconSize.SMALL} />}
        <Words type={type} title={title} description={description} level={TextLevels.THREE} />
      </BoxContent>
    </Box>
  );
}

/**
 * The words grow to push a right-hand icon to the edge, and shrink so that long text wraps instead
 * of running out of the card.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.FOUR },
  column: { alignItems: 'flex-start', gap: SpacerSize.THREE },
  words: { flexGrow: 1, flexShrink: 1, maxWidth: '100%', gap: SpacerSize.ONE },
});
