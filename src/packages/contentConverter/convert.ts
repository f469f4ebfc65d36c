import { createElement, Fragment } from 'react';
import type { Key, ReactNode } from 'react';

import { holdsCode, readElement } from '@/core/utils/remoteContent';
import type { ContentNode } from '@/core/utils/remoteContent';

import type { Converter, Rule } from './types';

export const rulesOf = (converters: readonly Converter[]): Rule[] =>
  converters.map((converter) => converter(converters));

/**
 * Draws a node by the first rule that accepts it. Of an element that none accepts only the children are drawn:
 * content from outside never names an element of the page or of the phone.
 */
export function convert(node: ContentNode, key: Key, rules: readonly Rule[]): ReactNode {
  const rule = rules.find((candidate) => candidate.accepts(node));
  if (rule) return rule.draw(node, key);
  if (typeof node === 'string') return node;
  const { tag, children } = readElement(node);
  return holdsCode(tag) ? null : createElement(Fragment, { key }, ...convertAll(children, rules));
}

export const convertAll = (nodes: readonly ContentNode[], rules: readonly Rule[]): ReactNode[] =>
  nodes.map((node, index) => convert(node, index, rules));
