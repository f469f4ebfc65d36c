import type { ReactNode } from 'react';

import { Text } from '../../components/Text';
import { View } from '../../components/View';
import { textOf } from '../../helpers/content';
import type { Edited } from '../../preset';

/** A component that draws a text as `Text`, and anything else in a view. */
export function freeContent(displayName: string): Edited<{ children?: ReactNode }> {
  const FreeContent = ({ children }: { children?: ReactNode }) => {
    const text = textOf(children);
    return text === undefined ? <View>{children}</View> : <Text>{text}</Text>;
  };
  FreeContent.displayName = displayName;
  return FreeContent;
}
