import { Children, createContext, useContext, type ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { getColorStyle } from '../theme';
import { Icon } from './Icon';
import { Text } from './Text';

const LastContext = createContext(true);
const ActiveContext = createContext(false);

/** Steps, one below the other, joined by a line. */
export function Timeline({ children, style, ...rest }: ViewProps) {
  const items = Children.toArray(children);
  return (
    <View role="list" style={[styles.timeline, style]} {...rest}>
      {items.map((item, index) => (
        <LastContext key={index} value={index === items.length - 1}>
          {item}
        </LastContext>
      ))}
    </View>
  );
}

Timeline.displayName = 'Timeline';

export interface TimelineItemProps extends ViewProps {
  /** Marks the step at which things stand. */
  active?: boolean;
}

export function TimelineItem({ active = false, style, ...rest }: TimelineItemProps) {
  const last = useContext(LastContext);
  return (
    <ActiveContext value={active}>
      <View role="listitem" style={[styles.item, style]}>
        {!last && <View style={styles.line} />}
        <View style={styles.parts} {...rest} />
      </View>
    </ActiveContext>
  );
}

TimelineItem.displayName = 'TimelineItem';

export function TimelineMarker({ iconName }: { iconName?: string }) {
  const active = useContext(ActiveContext);
  return (
    <View style={[styles.marker, active && styles.activeMarker]}>
      <Icon name={iconName} color={active ? 'WHITE' : 'MAIN'} />
    </View>
  );
}

TimelineMarker.displayName = 'TimelineMarker';

export interface TimelineContentProps {
  heading?: string;
  content?: string;
  /** Takes the place of both texts. */
  children?: ReactNode;
}

export function TimelineContent({ heading, content, children }: TimelineContentProps) {
  const active = useContext(ActiveContext);
  return (
    <View style={styles.content}>
      {children ?? (
        <>
          {!!heading && <Text level="THREE">{heading}</Text>}
          {!!content && (
            <Text level="TWO" typo={active ? 'has-text-weight-semibold' : 'has-text-weight-normal'}>
              {content}
            </Text>
          )}
        </>
      )}
    </View>
  );
}

TimelineContent.displayName = 'TimelineContent';

const marker = 36;

const styles = StyleSheet.create({
  timeline: { width: '100%' },
  item: { width: '100%' },
  parts: { flexDirection: 'row', gap: 12 },
  line: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: marker / 2 - 1,
    width: 2,
    backgroundColor: getColorStyle('NEUTRAL'),
  },
  marker: {
    width: marker,
    height: marker,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: marker / 2,
    backgroundColor: getColorStyle('MAIN_FADE'),
  },
  activeMarker: { backgroundColor: getColorStyle('MAIN') },
  content: { flex: 1, gap: 4, paddingVertical: 8 },
});
