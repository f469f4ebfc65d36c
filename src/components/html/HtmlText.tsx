import { Fragment } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Link, SpacerSize, Text, TextLevels, TypographyBold, View } from '@/design/app';

import { parseHtml } from './parseHtml';
import type { HtmlElement, HtmlNode } from './parseHtml';

type OnLink = (address: string) => void;

interface HtmlTextProps {
  /** Paragraphs, lists, bold words and links. Whatever else is marked up is drawn as plain words. */
  html: string;
  onLink: OnLink;
}

const isBlock = (node: HtmlNode): node is HtmlElement =>
  typeof node !== 'string' && /^(p|div|ul|ol|li|h\d)$/.test(node.name);

/** Blocks, and between them the words that form a paragraph without being marked as one. */
function paragraphsOf(nodes: HtmlNode[]): (HtmlElement | HtmlNode[])[] {
  const paragraphs: (HtmlElement | HtmlNode[])[] = [];
  for (const node of nodes) {
    const last = paragraphs.at(-1);
    if (isBlock(node)) paragraphs.push(node);
    else if (Array.isArray(last)) last.push(node);
    else paragraphs.push([node]);
  }
  return paragraphs;
}

/** Words keep the spaces between them, and a paragraph has none at its ends. */
function trimEnds(text: string, index: number, { length }: HtmlNode[]): string {
  const begun = index === 0 ? text.trimStart() : text;
  return index === length - 1 ? begun.trimEnd() : begun;
}

function drawWord({ name, href, children }: HtmlElement, key: number, onLink: OnLink): ReactNode {
  const words = children.map((node, index) =>
    typeof node === 'string' ? node : drawWord(node, index, onLink),
  );
  switch (name) {
    case 'br':
      return '\n';
    case 'a':
      return (
        <Link key={key} inline level={TextLevels.TWO} onClick={() => onLink(href)}>
          {words}
        </Link>
      );
    case 'b':
    case 'strong':
      return (
        <Text key={key} level={TextLevels.TWO} typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
          {words}
        </Text>
      );
    default:
      return <Fragment key={key}>{words}</Fragment>;
  }
}

function Paragraph({ nodes, onLink }: { nodes: HtmlNode[]; onLink: OnLink }) {
  const words = nodes.map((node, index) =>
    typeof node === 'string' ? trimEnds(node, index, nodes) : drawWord(node, index, onLink),
  );
  return words.some(Boolean) ? <Text level={TextLevels.TWO}>{words}</Text> : null;
}

function Block({ name, children, onLink }: HtmlElement & { onLink: OnLink }) {
  const blocks = <Blocks nodes={children} onLink={onLink} />;
  if (/^[uo]l$/.test(name)) return <View style={styles.list}>{blocks}</View>;
  if (name !== 'li') return blocks;
  return (
    <View style={styles.item}>
      <Text level={TextLevels.TWO}>•</Text>
      <View fullwidth={false} style={styles.words}>
        {blocks}
      </View>
    </View>
  );
}

const Blocks = ({ nodes, onLink }: { nodes: HtmlNode[]; onLink: OnLink }) =>
  paragraphsOf(nodes).map((paragraph, index) =>
    Array.isArray(paragraph) ? (
      <Paragraph key={index} nodes={paragraph} onLink={onLink} />
    ) : (
      <Block key={index} {...paragraph} onLink={onLink} />
    ),
  );

/** A text that the operator writes in HTML. */
export const HtmlText = ({ html, onLink }: HtmlTextProps) => (
  <View style={styles.text}>
    <Blocks nodes={parseHtml(html)} onLink={onLink} />
  </View>
);

const styles = StyleSheet.create({
  text: { gap: SpacerSize.THREE },
  list: { gap: SpacerSize.ONE },
  item: { flexDirection: 'row', gap: SpacerSize.TWO },
  words: { flex: 1 },
});
