import { createElement } from 'react';
import type { ComponentType, Key, ReactElement, ReactNode } from 'react';

import { harmlessAttributes } from '@/core/utils/remoteContent';
import type { Attributes } from '@/core/utils/remoteContent';

import { textOf } from '../helpers/content';
import { useFollowed } from '../helpers/useFollowed';
import { asProperties } from './asProperties';

type Component = ComponentType<Record<string, unknown>>;

const isComponent = (entry: [string, unknown]): entry is [string, Component] =>
  typeof entry[1] === 'function' && 'displayName' in entry[1];

/** Texts and elements flow together in these. */
const sentences = new Set(['Headline', 'Text', 'Title']);

/** The phone's pictures, fields and switches take no children. */
const childless = new Set(['CardImage', 'Image', 'Input', 'Switch', 'Textarea']);

/** These put their children into a view as they are, even a single text; all others know how to write one. */
const commonHolders =
  `Accordion AccordionItem AutoLayout AutoLayoutWrapper Box BoxItem ButtonList Card CardContent CheckboxTiles
  ChipsList Column Columns ColumnsItem Container FooterDesktop Hero List Menu Options RadioList RadioTiles Row
  RowItem Rows ScrollView Section Slice SliceContent SliceCta Slider SliderItem Spacer TabList Table TableBody
  TableHead TableTr TagList Toolbar ToolbarGroup ToolbarItem ToolbarSpace View`.split(/\s+/);

/** Content has no screen that would open and close its dialogs: they do it themselves. */
const ownDialog = (Dialog: Component): Component =>
  function OwnDialog({ active: first, ...rest }) {
    const [active, setActive] = useFollowed(!!first);
    const presses = { onOpen: () => setActive(true), onClose: () => setActive(false) };
    return createElement(Dialog, { ...rest, active, ...presses });
  };

/** What content from outside is drawn with. */
interface Tags {
  /** The components of an edition. Enumerations, helpers and inherited names would stop the screen. */
  components: ReadonlyMap<string, Component>;
  /** The component that a tag names, with what it understands of the attributes; nothing for another name. */
  draw(tag: string, attributes: Attributes, content: ReactNode[], key: Key): ReactElement | undefined;
  /** Content for a view: the phone shows no text that stands bare in one. */
  written(content: ReactNode[]): ReactNode[];
}

type Edition = { Text: ComponentType<{ children?: ReactNode }> };

export function tagsOf(edition: Edition, ownHolders: string[] = []): Tags {
  const holders = new Set([...commonHolders, ...ownHolders]);
  const components = new Map(Object.entries<unknown>(edition).filter(isComponent));
  const Dialog = components.get('Modal');
  if (Dialog) components.set('Modal', ownDialog(Dialog));

  const written = (content: ReactNode[]) =>
    joinTexts(content).map((item, index) =>
      typeof item === 'string' ? createElement(edition.Text, { key: `text-${index}` }, item) : item,
    );

  function draw(tag: string, attributes: Attributes, content: ReactNode[], key: Key) {
    const Component = components.get(tag);
    if (!Component) return undefined;
    const properties = { ...asProperties(harmlessAttributes(attributes)), key };
    if (childless.has(tag)) return createElement(Component, properties);
    const ownWords = sentences.has(tag) || (!holders.has(tag) && textOf(content) !== undefined);
    return createElement(Component, properties, ...(ownWords ? content : written(content)));
  }

  return { components, draw, written };
}

/** Texts that follow one another are one. */
function joinTexts(content: ReactNode[]): ReactNode[] {
  const joined: ReactNode[] = [];
  for (const item of content) {
    const last = joined.at(-1);
    if (typeof item === 'string' && typeof last === 'string') joined[joined.length - 1] = last + item;
    else joined.push(item);
  }
  return joined;
}
