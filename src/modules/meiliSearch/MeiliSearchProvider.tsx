import { observer } from 'mobx-react-lite';
import { createContext, use, useEffect, useState } from 'react';
import type { ReactNode } from 'react';

import { useStores } from '@/core/stores';

import { createSearchClient } from './client';
import { HelpSearch } from './HelpSearch';

const MeiliContext = createContext<HelpSearch | null>(null);

/** Gives a screen a search of its own. Sections that register in one render share one request. */
export const MeiliSearchProvider = observer(function MeiliSearchProvider({
  children,
}: {
  children: ReactNode;
}) {
  const { httpClient, kaleon } = useStores();
  const [search] = useState(() => new HelpSearch(createSearchClient(httpClient), kaleon));
  const { refineQuery, isRefined, filterQuery, registrations } = search;
  useEffect(() => {
    if (isRefined) void search.search();
  }, [search, refineQuery, isRefined, filterQuery, registrations]);
  return <MeiliContext value={search}>{children}</MeiliContext>;
});

export function useMeiliContext(): HelpSearch {
  const search = use(MeiliContext);
  if (!search) throw new Error('useMeiliContext must be used inside <MeiliSearchProvider>');
  return search;
}

/** For an observing section: has its index searched, and returns what was found there. */
export function useMeiliIndexResults(indexUid: string, limit: number) {
  const search = useMeiliContext();
  useEffect(() => search.registerIndex(indexUid, limit), [search, indexUid, limit]);
  return { ...search.resultsOf(indexUid), loadMore: () => search.fetchMoreByIndex(indexUid) };
}
