import uniqueId from 'lodash/uniqueId';
import type { ReactNode } from 'react';

import { base64 } from '@/core/utils/base64';
import type { ContentNode } from '@/core/utils/remoteContent';
import { hostPage } from '@/platform/hostPage';

import { convert, rulesOf } from './convert';
import { DefaultConverters } from './converters';
import type { Converter } from './types';

interface ViewOptions {
  converters?: readonly Converter[];
}

/** Returns a function that builds the view of a content, anew at each call. */
export function toView(
  node: ContentNode,
  { converters = [] }: ViewOptions = { converters: DefaultConverters },
): () => ReactNode {
  const rules = rulesOf(converters);
  return () => convert(node, uniqueId(), rules);
}

/** For browsers, which load what writes HTML at the first call. Rejects on a phone. */
export const toHTML = async (node: ContentNode): Promise<string> => hostPage.markupOf(toView(node)());

export const toString = (node: ContentNode): string => JSON.stringify(node);

export const toBase64 = (node: ContentNode): string => base64(new TextEncoder().encode(toString(node)));
