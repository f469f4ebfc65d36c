import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Box, BoxContent, SpacerSize, Text, Title, TypographyBold, TypographyColor } from '@/design/app';

import { cardStyles } from '../components/cardStyles';

export const CardName = ({ children }: { children: string }) => (
  <Text level="TWO" typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD}>
    {children}
  </Text>
);

/** Looks like a link, in a box that is pressed as a whole: such a box needs no chevron. */
export const CardLink = ({ children }: { children: string }) => (
  <Text link level="TWO" typo={TypographyColor.TEXT_INFO}>
    {children}
  </Text>
);

/** Texts one above the other, with an icon before or after them. */
export const Beside = (props: { before?: ReactNode; after?: ReactNode; children: ReactNode }) => (
  <View style={styles.row}>
    {props.before}
    <View style={[styles.texts, cardStyles.close]}>{props.children}</View>
    {props.after}
  </View>
);

/** One line of text that leads somewhere. */
export const EntryBox = ({
  label,
  onClick,
  plain,
}: {
  label: string;
  onClick: () => void;
  plain?: boolean;
}) => (
  <Box onClick={onClick}>
    <BoxContent>{plain ? <Text level="TWO">{label}</Text> : <CardName>{label}</CardName>}</BoxContent>
  </Box>
);

export const Titled = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.titled}>
    <Title level="FOUR">{title}</Title>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.FOUR },
  texts: { flex: 1 },
  titled: { gap: SpacerSize.THREE, marginTop: SpacerSize.TWO },
});
