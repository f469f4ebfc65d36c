/*
 * Lays the steps of a trail in a row that wraps, with an arrow before each step but the first.
 * Steps may be bare text, which gets a `Text` around it, or a `BreadcrumbItem`, which is a link
 * that can be marked as the current page. The two parts share one measure, `slopFor(21)`: it
 * widens the touch area of a step and sets the gap between lines.
 */
import { Children, Fragment, type ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { wrapText } from '../helpers/content';
import { followLink } from '../helpers/followLink';
import { slopFor } from '../helpers/touch';
import { IconName } from '../icons/iconNames';
import { t } from '../wording.fr';
import { Icon } from './Icon';
import { Pressable, type PressableProps } from './Pressable';
import { Text } from './Text';

interface BreadcrumbProps extends ViewProps {
  testId?: string;
}

/** The way that leads to a page, step by step. */
export function Breadcrumb({ children, testId, ...rest }: BreadcrumbProps) {
  // `Children.toArray` drops null and booleans, so a step left out by a condition leaves no stray
  // arrow: three children with one null give two steps and one arrow. `rest` comes last, so a
  // `style` given here replaces that of the row.
  return (
    <View role="navigation" aria-label={t('design.breadcrumb')} testID={testId} style={styles.row} {...rest}>
      {Children.toArray(children).map((step, index) => (
        <Fragment key={index}>
          {index > 0 && (
            <Icon name={IconName.ARROW_RIGHT} size="smaller" testId="breadcrumb-arrow" style={styles.arrow} />
          )}
          {wrapText(step, (text) => (
            <Text>{text}</Text>
          ))}
        </Fragment>
      ))}
    </View>
  );
}

Breadcrumb.displayName = 'Breadcrumb';

interface BreadcrumbItemProps extends Omit<PressableProps, 'children'> {
  children?: ReactNode;
  /** It names the page that is shown. */
  active?: boolean;
  /** An address that a press opens. */
  to?: string;
  testId?: string;
}

/** Only browsers know the word. */
const currentPage: object = { 'aria-current': 'page' };

/**
 * `followLink` gets both the address and the handler, and what it returns answers the press. A
 * null `onClick` is passed to it as undefined.
 */
export function BreadcrumbItem({ children, active, to, onClick, testId, ...rest }: BreadcrumbItemProps) {
  return (
    <Pressable
      role="link"
      {...(active && currentPage)}
      testID={testId}
      slop={slopFor(21)}
      onClick={followLink(to, onClick ?? undefined)}
      style={styles.step}
      {...rest}
    >
      <Text typo={active ? 'has-text-tertiary' : 'has-text-secondary'}>{children}</Text>
    </Pressable>
  );
}

BreadcrumbItem.displayName = 'BreadcrumbItem';

/**
 * The row gap counts the slop twice, once for the line above and once for the line below. If 21
 * changes here, it must change in `BreadcrumbItem` too.
 */
const styles = StyleSheet.create({
  // Lines stand so far apart that their touch areas do not meet.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: 2 * slopFor(21) },
  step: { maxWidth: '100%' },
  arrow: { marginHorizontal: 5 },
});
