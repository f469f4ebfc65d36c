/*
 * Lays out one counter in full: texts beside a ring, then optional content, an action, up to two
 * buttons and a closing line. Titles receives the whole set of props and picks out the texts,
 * while the gauge is handed its figures one by one. A shared test id ends the ids of both, so that
 * several counters on a screen can be told apart.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import {
  Button,
  ButtonVariant,
  Divider,
  SpacerSize,
  Text,
  TextLevels,
  TypographyBold,
  View,
} from '@/design/app';

import { Gauge } from './Gauge';
import type { GaugeProps } from './Gauge';
import { withEnding } from './ProgressInfo';

export interface ConsumptionProgressProps extends GaugeProps {
  title?: string | null | undefined;
  subtitle?: string | null | undefined;
  description?: string | null | undefined;
  content?: ReactNode;
  /**
   * Drawn after the content and before the buttons.
   */
  contentAction?: ReactNode;
  /** A button is there when it has a label. */
  firstLinkString?: string | undefined;
  /**
   * Has no effect without its label, since the label decides whether the button is drawn.
   */
  firstLinkFn?: () => void;
  secondLinkString?: string | undefined;
  secondLinkFn?: () => void;
  /** Between the texts and the ring. */
  gap?: number;
  /** Ends it with a line. */
  separator?: boolean;
  /** Centres the texts beside the ring. */
  isRechargePass?: boolean;
}

/**
 * The title's element is drawn even without a title, whereas an empty subtitle or description
 * leaves no element and so no gap.
 */
function Titles({ title, subtitle, description, testId }: ConsumptionProgressProps) {
  // With the test id "data", the title's id becomes "consumptionProgressTitle_data"; without one
  // it stays "consumptionProgressTitle".
  const idOf = (line: string) => withEnding(`consumptionProgress${line}`, testId);
  return (
    <View flexable style={styles.titles}>
      <Text typo={TypographyBold.TEXT_WEIGHT_SEMIBOLD} testId={idOf('Title')}>
        {title}
      </Text>
      {!!subtitle && (
        <Text level={TextLevels.TWO} testId={idOf('Subtitle')}>
          {subtitle}
        </Text>
      )}
      {!!description && (
        <Text level={TextLevels.THREE} testId={idOf('Description')}>
          {description}
        </Text>
      )}
    </View>
  );
}

/** One counter: what it counts, its ring, and what can be done about it. */
export function ConsumptionProgress(props: ConsumptionProgressProps) {
  // The default gap applies when the prop is undefined, so a caller can still ask for 0.
  const { content, contentAction, gap = SpacerSize.FOUR, isRechargePass, separator } = props;
  const { firstLinkFn, firstLinkString, secondLinkFn, secondLinkString } = props;
  return (
    <View style={styles.counter}>
      <View style={[styles.row, { gap }, isRechargePass && styles.centred]}>
        <Titles {...props} />
        <Gauge
          percent={props.percent}
          secondPercent={props.secondPercent}
          progressValue={props.progressValue}
          progressLimit={props.progressLimit}
          testId={props.testId}
        />
      </View>
      {content}
      {contentAction}
      {!!firstLinkString && (
        <Button variant={ButtonVariant.CONVERSION} onClick={firstLinkFn}>
          {firstLinkString}
        </Button>
      )}
      {!!secondLinkString && (
        <Button variant={ButtonVariant.SECONDARY} onClick={secondLinkFn}>
          {secondLinkString}
        </Button>
      )}
      {separator && <Divider marginless />}
    </View>
  );
}

/**
 * Texts and ring start at the same height by default; the centred style comes later in the style
 * array and so overrides that.
 */
const styles = StyleSheet.create({
  counter: { gap: SpacerSize.THREE },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  centred: { alignItems: 'center' },
  titles: { gap: SpacerSize.ONE },
});
