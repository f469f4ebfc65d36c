import { Children, Fragment, isValidElement, type ReactNode } from 'react';
import { View } from 'react-native';

import { members } from '../members';
import { Spacer } from './Spacer';

export const SpacingMatrixMode = members('INSERT_SPACE_BETWEEN');
export type SpacingMatrixMode = keyof typeof SpacingMatrixMode;

/** So much space between a child named `earlier` and the next one, named `later`; "default" is any child. */
export type SpacingRule = [mode: SpacingMatrixMode, earlier: string, later: string, size: number];

/** Screens that place a `Spacer` themselves get no second one. */
export const DEFAULT_SPACING_MATRIX: SpacingRule[] = [
  ['INSERT_SPACE_BETWEEN', 'Spacer', 'default', 0],
  ['INSERT_SPACE_BETWEEN', 'default', 'Spacer', 0],
  ['INSERT_SPACE_BETWEEN', 'default', 'default', 8],
];

interface AutoLayoutProps {
  children?: ReactNode;
  /** Where space is added around the stack. */
  edges?: ('top' | 'bottom')[];
  edgeSize?: number;
  /** Rules that stand before the default ones; the first that fits holds. */
  matrix?: SpacingRule[];
}

/** Stacks its children, with space between them by their kinds. */
export function AutoLayout({ children, edges = [], edgeSize = 0, matrix = [] }: AutoLayoutProps) {
  const rules = [...matrix, ...DEFAULT_SPACING_MATRIX];
  const items = Children.toArray(children);
  return (
    <View style={{ width: '100%' }}>
      {edges.includes('top') && <Spacer size={edgeSize} />}
      {items.map((item, index) => (
        <Fragment key={isValidElement(item) ? item.key : index}>
          {index > 0 && <Spacer size={spaceBetween(items[index - 1], item, rules)} />}
          {item}
        </Fragment>
      ))}
      {edges.includes('bottom') && <Spacer size={edgeSize} />}
    </View>
  );
}

AutoLayout.displayName = 'AutoLayout';

export function AutoLayoutWrapper({ autolayout, children }: { autolayout?: boolean; children?: ReactNode }) {
  return autolayout ? <AutoLayout>{children}</AutoLayout> : children;
}

AutoLayoutWrapper.displayName = 'AutoLayoutWrapper';

function kindOf(item: ReactNode): string | undefined {
  if (!isValidElement(item) || typeof item.type === 'string') return undefined;
  return (item.type as { displayName?: string }).displayName;
}

function spaceBetween(earlier: ReactNode, later: ReactNode, rules: SpacingRule[]): number {
  const fits = (name: string, item: ReactNode) => name === 'default' || name === kindOf(item);
  return rules.find(([, before, after]) => fits(before, earlier) && fits(after, later))?.[3] ?? 0;
}
