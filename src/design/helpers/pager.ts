import range from 'lodash/range';

export interface Pager {
  /** Counted from 1. */
  currentPage: number;
  pageSize: number;
  totalPages: number;
  /** The last of `pages`. */
  endPage: number;
  /** The numbers that are shown. */
  pages: number[];
}

const mostShown = 5;

function firstShown(page: number, total: number) {
  if (total <= mostShown || page <= 3) return 1;
  return page + 3 >= total ? total - mostShown + 1 : page - 2;
}

/** Which pages are shown around the wanted one; a page that does not exist gives way to the nearest. */
export function pagerOf(count: number, pageSize: number, wanted: number): Pager {
  const totalPages = count > 0 && pageSize > 0 ? Math.ceil(count / pageSize) : 0;
  const currentPage = Math.max(1, Math.min(Math.round(wanted), totalPages));
  const first = firstShown(currentPage, totalPages);
  const endPage = Math.min(first + mostShown - 1, totalPages);
  return { currentPage, pageSize, totalPages, endPage, pages: range(first, endPage + 1) };
}
