import omit from 'lodash/omit';
import { createElement, Fragment } from 'react';
import type { Key, ReactNode } from 'react';

import { holdsCode, isScriptAddress, readElement } from '@/core/utils/remoteContent';
import type { ContentElement, ContentNode } from '@/core/utils/remoteContent';
import { Text } from '@/design/editions/remoteContent';
import { remoteContentTags } from '@/design/editions/remoteContentTags';
import { hostPage } from '@/platform/hostPage';

import { convertAll, rulesOf } from './convert';
import type { Converter } from './types';

/** Draws the component that a tag names, or only the children where it names none. */
function drawComponent(
  { tag, attributes, children }: ContentElement,
  key: Key,
  converters: readonly Converter[],
): ReactNode {
  if (holdsCode(tag)) return null;
  const converted = () => convertAll(children, rulesOf(converters));
  if (!remoteContentTags.components.has(tag)) return createElement(Fragment, { key }, ...converted());

  // A single text is the component's own, such as the label of a button.
  const [first, ...others] = children;
  const content = typeof first === 'string' && others.length === 0 ? [first] : converted();
  return remoteContentTags.draw(tag, attributes, content, key);
}

function addressOf(node: ContentNode): string {
  const to = typeof node === 'string' ? undefined : readElement(node).attributes.to;
  return typeof to === 'string' ? to : '';
}

const linkTo = (address: string) => ({
  href: address,
  // An address that nothing can open leaves the person where they are.
  onClick: () => void hostPage.goTo(address).catch(() => undefined),
});

export const TransformRawTextToText: Converter = () => ({
  accepts: (node) => typeof node === 'string',
  draw: (text, key) => createElement(Text, { key }, text as string),
});

export const WebNavigationForLinksAndButtons: Converter = (converters) => ({
  accepts: (node) => addressOf(node) !== '',
  draw(node, key) {
    const { tag, attributes, children } = readElement(node);
    const address = addressOf(node);
    const link = {
      // "Menu.Link", the link of a menu, is "MenuLink" in the table of components.
      tag: tag.replaceAll('.', ''),
      attributes: { ...omit(attributes, 'to'), ...(!isScriptAddress(address) && linkTo(address)) },
      children,
    };
    return drawComponent(link, key, converters);
  },
});

export const TransformTesseraComponents: Converter = (converters) => ({
  accepts: (node) => typeof node !== 'string' && remoteContentTags.components.has(readElement(node).tag),
  draw: (node, key) => drawComponent(readElement(node), key, converters),
});

/** Links come before components: a component with an address is a link. */
export const DefaultConverters: readonly Converter[] = [
  TransformRawTextToText,
  WebNavigationForLinksAndButtons,
  TransformTesseraComponents,
];
