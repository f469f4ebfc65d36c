import { Children, createContext, useContext, type ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { asText } from '../helpers/asText';
import { fill } from '../helpers/fill';
import type { ColorToken } from '../theme';
import type { Typo } from '../typography';
import { t } from '../wording.fr';
import { Icon } from './Icon';
import { Text } from './Text';

/** Where things stand with a step. */
interface TimelineState {
  /** It is the step at which things stand. */
  active?: boolean;
  done?: boolean;
  /** It is still to come. */
  undone?: boolean;
}

export const TimelineItemContext = createContext<TimelineState>({ active: false });
const PlaceContext = createContext({ last: true, horizontal: false });

interface TimelineProps extends ViewProps {
  /** The steps stand side by side, each with its marker above its texts. */
  horizontal?: boolean;
}

/** Steps, one after the other, joined by a line. */
export function Timeline({ children, horizontal = false, style, ...rest }: TimelineProps) {
  const items = Children.toArray(children);
  return (
    <View role="list" style={[styles.timeline, horizontal && styles.row, style]} {...rest}>
      {items.map((item, index) => (
        <PlaceContext key={index} value={{ last: index === items.length - 1, horizontal }}>
          {asText(item)}
        </PlaceContext>
      ))}
    </View>
  );
}

Timeline.displayName = 'Timeline';

type TimelineItemProps = ViewProps & TimelineState;

export function TimelineItem({ active = false, done, undone, children, style, ...rest }: TimelineItemProps) {
  const { last, horizontal } = useContext(PlaceContext);
  return (
    <TimelineItemContext value={{ active, done, undone }}>
      <View role="listitem" {...(active && current)} style={[horizontal ? styles.share : styles.item, style]}>
        {!last && (
          <View style={[horizontal ? styles.lineAcross : styles.line, fill(done ? 'SUCCESS' : 'NEUTRAL')]} />
        )}
        <View style={horizontal ? styles.stacked : styles.parts} {...rest}>
          {asText(children)}
        </View>
      </View>
    </TimelineItemContext>
  );
}

TimelineItem.displayName = 'TimelineItem';

const current: object = { 'aria-current': 'step' };

function markerColors({ active, done, undone }: TimelineState): [disc: ColorToken, icon: ColorToken] {
  if (active) return ['MAIN', 'WHITE'];
  if (done) return ['SUCCESS', 'WHITE'];
  return undone ? ['GREY20', 'GREY_DARK'] : ['MAIN_FADE', 'MAIN'];
}

/** In the order in which they count. */
const states = ['active', 'done', 'undone'] as const;

export function TimelineMarker({ iconName }: { iconName?: string }) {
  const item = useContext(TimelineItemContext);
  const [disc, icon] = markerColors(item);
  const state = states.find((name) => item[name]);
  return (
    <View style={[styles.marker, fill(disc)]}>
      <Icon name={iconName} color={icon} accessibilityLabel={state && t(`design.step.${state}`)} />
    </View>
  );
}

TimelineMarker.displayName = 'TimelineMarker';

export interface TimelineContentProps {
  heading?: string;
  headingTypo?: Typo;
  content?: string;
  /** Stands below both texts. */
  action?: ReactNode;
  /** Takes the place of all the above. */
  children?: ReactNode;
}

export function TimelineContent({ heading, headingTypo, content, action, children }: TimelineContentProps) {
  const { active } = useContext(TimelineItemContext);
  const { horizontal } = useContext(PlaceContext);
  return (
    <View style={[styles.content, !horizontal && styles.share]}>
      {asText(children) ?? (
        <>
          {!!heading && (
            <Text level="THREE" typo={headingTypo}>
              {heading}
            </Text>
          )}
          {!!content && (
            <Text level="TWO" typo={active ? 'has-text-weight-semibold' : 'has-text-weight-normal'}>
              {content}
            </Text>
          )}
          {action}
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
  row: { flexDirection: 'row' },
  share: { flex: 1 },
  stacked: { paddingRight: 8 },
  line: { position: 'absolute', top: 0, bottom: 0, left: marker / 2 - 1, width: 2 },
  lineAcross: { position: 'absolute', left: 0, right: 0, top: marker / 2 - 1, height: 2 },
  marker: {
    width: marker,
    height: marker,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: marker / 2,
  },
  content: { gap: 4, paddingVertical: 8 },
});
