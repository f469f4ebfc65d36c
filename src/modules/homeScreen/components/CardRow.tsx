import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { SpacerSize, View } from '@/design/app';
import { pageMargin } from '@/design/helpers/spacing';

/** Keeps a card within the margins of the page, in a list that is as wide as the screen. */
export const CardRow = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

const styles = StyleSheet.create({ row: { paddingHorizontal: pageMargin, paddingBottom: SpacerSize.FOUR } });
