/*
 * Draws a row of page numbers between two arrows and tells the screen which page is shown. The
 * only state is the page last asked for; the rest is worked out from it, the count and the page
 * size at each drawing. Presses on arrows and numbers meet in one function that changes this
 * state. The screen then hears either from an effect after the drawing or, when quiet, straight
 * from the press, never from both.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useEffectEvent } from '@/core/utils/useEffectEvent';

import { fill } from '../helpers/fill';
import { pagerOf, type Pager } from '../helpers/pager';
import { IconName } from '../icons/iconNames';
import { t } from '../wording.fr';
import { Icon } from './Icon';
import { Pressable } from './Pressable';
import { Text } from './Text';

interface PaginationProps extends Omit<ViewProps, 'children'> {
  /** How many entries there are. */
  count?: number;
  pageSize?: number;
  /** The current page at first; then only presses move it. */
  defaultPage?: number;
  /** Hears of the pages when they are first shown, and whenever they change. */
  onClick?: (pager: Pager) => void;
  /** Reports only the changes that a press made. */
  quiet?: boolean;
}

export function Pagination({ count = 0, pageSize = 10, defaultPage = 1, ...props }: PaginationProps) {
  const { onClick, quiet, ...rest } = props;
  // Read from defaultPage at the first drawing only, so a screen that passes another one later
  // does not move the page. Mounting the component anew does.
  const [wanted, setWanted] = useState(defaultPage);
  const pager = pagerOf(count, pageSize, wanted);
  const { currentPage, totalPages, endPage, pages } = pager;

  // Screens write their handler anew at each drawing: that alone is no news.
  const report = useEffectEvent(() => !quiet && onClick?.(pager));
  // Runs after the first drawing and again when one of these three values differs, so a new count
  // is reported without any press. When quiet, the effect still runs but calls nothing.
  useEffect(() => void report(), [count, pageSize, currentPage]);

  function turnTo(page: number) {
    // A press on the current number changes nothing and reports nothing, even when quiet.
    if (page === currentPage) return;
    setWanted(page);
    // The new state shows only at the next drawing, and the pager at hand still describes the page
    // being left, so the one for the target page is worked out here.
    if (quiet) onClick?.(pagerOf(count, pageSize, page));
  }

  const arrow = (way: 'previous' | 'next', icon: IconName, page: number) => {
    // On the first page the previous arrow aims at 0, and on the last the next one aims at
    // totalPages + 1; both are disabled and turn pale.
    const inert = page < 1 || page > totalPages;
    return (
      <Pressable
        aria-label={t(`design.pagination.${way}`)}
        disabled={inert}
        onClick={() => turnTo(page)}
        style={styles.place}
      >
        <Icon name={icon} size="small" color={inert ? 'NEUTRAL' : 'GREY_DARK'} />
      </Pressable>
    );
  };
  return (
    <View role="navigation" aria-label={t('design.pagination.label')} style={styles.row} {...rest}>
      {arrow('previous', IconName.ARROW_LEFT, currentPage - 1)}
      {endPage > pages.length && <Gap />}
      {pages.map((page) => (
        <PageNumber key={page} page={page} current={page === currentPage} onClick={() => turnTo(page)} />
      ))}
      {endPage < totalPages && <Gap />}
      {arrow('next', IconName.ARROW_RIGHT, currentPage + 1)}
    </View>
  );
}

Pagination.displayName = 'Pagination';

function PageNumber({ page, current, onClick }: { page: number; current: boolean; onClick: () => void }) {
  return (
    <Pressable
      aria-label={t(`design.pagination.${current ? 'current' : 'page'}`, { page: `${page}` })}
      onClick={onClick}
      style={styles.place}
    >
      <View style={[styles.disc, current && fill('SECONDARY')]}>
        <Text typo="has-text-centered" style={[styles.number, current && styles.current]}>
          {page}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * Stands for pages left out of the row. It cannot be pressed, and is hidden from screen readers.
 */
const Gap = () => (
  <Text aria-hidden style={styles.gap}>
    …
  </Text>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  place: { flexShrink: 1, width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  disc: { minWidth: 30, minHeight: 30, justifyContent: 'center', paddingHorizontal: 3, borderRadius: 30 },
  number: { fontSize: 18, lineHeight: 24, color: '#333' },
  current: { color: '#fff' },
  gap: { alignSelf: 'center', color: '#D1D1D1' },
});
