import type { Key, ReactNode } from 'react';

import type { ContentNode } from '@/core/utils/remoteContent';

/** Recognises some nodes, and draws them. */
export interface Rule {
  accepts(node: ContentNode): boolean;
  draw(node: ContentNode, key: Key): ReactNode;
}

/** Makes a rule. It is given all converters, so that it can convert what a node holds. */
export type Converter = (converters: readonly Converter[]) => Rule;
