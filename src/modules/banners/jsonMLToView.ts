import type { ReactNode } from 'react';

import type { JsonML } from '@/core/types/JsonML';
import { holdsCode, readElement } from '@/core/utils/remoteContent';
import type { ContentNode } from '@/core/utils/remoteContent';
import { bannerTags } from '@/design/editions/bannerTags';
import { textOf } from '@/design/helpers/content';

function convert(node: ContentNode, key: string): ReactNode[] {
  if (typeof node === 'string') return node ? [node] : [];
  const { tag, attributes, children } = readElement(node);
  if (holdsCode(tag)) return [];
  const content = children.flatMap((child, index) => convert(child, `${key}-${index}`));
  const drawn = bannerTags.draw(tag, attributes, content, key);
  return drawn ? [drawn] : content;
}

/**
 * Draws a content with the application's components. Where a tag names none, its children take its place.
 * This file brings every component with it: load it when there is something to draw.
 */
export function jsonMLToView(content: JsonML, key: string): ReactNode {
  const views = convert(content, key);
  return textOf(views) ?? (views.length > 1 ? bannerTags.written(views) : views[0]);
}
