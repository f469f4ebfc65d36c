import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Box, BoxContent, Icon, IconName, SpacerSize, Text, Title } from '@/design/app';
import type { BoxProps } from '@/design/components/Box';

import { t } from '../wording.fr';

/** A box with its pieces one under the other. */
export function Card({ children, backgroundSrc, ...box }: BoxProps) {
  return (
    <Box {...box}>
      <BoxContent backgroundSrc={backgroundSrc} style={styles.stack}>
        {children}
      </BoxContent>
    </Box>
  );
}

interface IconRowProps {
  icon?: string;
  /** Stands in the place of the icon. */
  start?: ReactNode;
  /** Stands at the end of the row. */
  end?: ReactNode;
  children: ReactNode;
}

export function IconRow({ icon, start, end, children }: IconRowProps) {
  return (
    <View style={styles.row}>
      {icon ? <Icon name={icon} /> : start}
      <View style={styles.content}>{children}</View>
      {end}
    </View>
  );
}

export const Bold = ({ children, testId }: { children: ReactNode; testId?: string }) => (
  <Text level="TWO" typo="has-text-weight-semibold" testId={testId}>
    {children}
  </Text>
);

/** Ends a row of a list that leads somewhere. */
export const arrow = <Icon name={IconName.ARROW_RIGHT} size="smaller" />;

interface LinkCardProps {
  label: string;
  description?: string;
  icon?: string;
  onClick: () => void;
  testId?: string;
}

/** A box that leads somewhere. */
export function LinkCard({ label, description, icon, ...box }: LinkCardProps) {
  return (
    <Card {...box}>
      <IconRow icon={icon}>
        <Bold>{label}</Bold>
        {!!description && <Text level="TWO">{description}</Text>}
      </IconRow>
    </Card>
  );
}

interface DetailCardProps {
  heading?: string;
  /** Empty ones are left out. */
  lines: (string | null | undefined)[];
  'aria-label'?: string;
  /** Gives the box a pencil. */
  onClick?: () => void;
  testId?: string;
}

/** Something that the operator knows of the customer. */
export function DetailCard({ heading, lines, ...box }: DetailCardProps) {
  return (
    <Card chevron={false} {...box}>
      <IconRow
        end={box.onClick && <Icon name={IconName.PENCIL} accessibilityLabel={t('modules.myAccount.edit')} />}
      >
        {!!heading && <Bold>{heading}</Bold>}
        {lines.filter(Boolean).map((line, index) => (
          <Text key={index} level="TWO" style={styles.detail}>
            {line}
          </Text>
        ))}
      </IconRow>
    </Card>
  );
}

/** Each of the texts gives a placeholder its length. */
export function SkeletonCard({ lines = ['060606060606060606', '0606060606'] }: { lines?: string[] }) {
  return (
    <Card aria-busy>
      {lines.map((line) => (
        <Text key={line} level="TWO" skeleton>
          {line}
        </Text>
      ))}
    </Card>
  );
}

/** Boxes under a title. */
export function Group({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <View style={styles.stack}>
      {!!title && <Title level="FIVE">{title}</Title>}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  stack: { gap: SpacerSize.THREE },
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacerSize.THREE },
  content: { flex: 1 },
  // A long address breaks before the pencil, in browsers too.
  detail: { maxWidth: '100%' },
});
