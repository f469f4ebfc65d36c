import type { ReactNode } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import type { FlatListProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { GreyBackground } from '@/components/layout/GreyBackground';
import { SpacerSize } from '@/design/app';
import { pageMargin } from '@/design/helpers/spacing';

import { ToolHeader } from './ToolPage';

interface ToolListProps<Item> extends FlatListProps<Item> {
  /** Stays in view above the list. */
  header?: ReactNode;
  gap?: number;
}

/** A tool that is one long list. */
export function ToolList<Item>({ header, gap = SpacerSize.TWO, ...list }: ToolListProps<Item>) {
  const { bottom } = useSafeAreaInsets();
  return (
    <GreyBackground>
      {header && <ToolHeader>{header}</ToolHeader>}
      <FlatList
        // A list that holds no control must still scroll by keyboard.
        tabIndex={0}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { gap, paddingBottom: pageMargin + bottom }]}
        {...list}
      />
    </GreyBackground>
  );
}

const styles = StyleSheet.create({ content: { padding: pageMargin } });
