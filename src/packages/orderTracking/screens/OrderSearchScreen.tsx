/*
 * Lets an adviser search for orders and open one from the results. Each start stores a new Search,
 * whose serial is the key of Results; a new search therefore mounts a fresh list. Results keeps
 * the page, reads it through findPage and draws a Result for each order found. Nothing is read
 * before the first search.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { LoadSwitch } from '@/components/screen/LoadSwitch';
import { Screen } from '@/components/screen/Screen';
import { readAnswer } from '@/core/gateway/ask';
import { AlertState, Box, BoxContent, Pagination, Text } from '@/design/editions/orderTracking';
import { useResolverNavigate } from '@/packages/kit';

import { Action, Heading, Hint, Notice, Row, Stack, Wide } from '../components/pieces';
import { SearchForm } from '../components/SearchForm';
import { getAddressKo, getSearchResult } from '../documents/search';
import type { FoundOrder, SearchVariables } from '../documents/search';
import { SearchType } from '../enums';
import { usePageTag } from '../hooks/usePageTag';
import { useRead } from '../hooks/useRead';
import { columnsOf, DEFAULT_LIMIT, pageVariables } from '../rules/search';
import { textsAt } from '../wording.fr';

const text = textsAt('screens.search');

interface Search {
  type: SearchType;
  /**
   * Left out for the address search, which takes no filters.
   */
  variables?: SearchVariables;
  /** The same search, sent again, is another one. */
  serial: number;
}

/**
 * Chooses the request by search type; both answers are lists with items and a count, so Results
 * need not know which was asked. The page variables are spread last and win over a filter of the
 * same name.
 */
async function findPage({ type, variables }: Search, page: number) {
  return type === SearchType.ADDRESS_KO
    ? readAnswer(await getAddressKo(pageVariables(page)), (data) => data.listerControlesAdressesCommandes)
    : readAnswer(
        await getSearchResult({ ...variables, ...pageVariables(page) }),
        (data) => data.rechercherCommandeCommerciale,
      );
}

function Result({ found }: { found: FoundOrder }) {
  const navigate = useResolverNavigate();
  // An order may come without its details; the empty object leaves the version and buyer undefined
  // instead of failing.
  const { version, acheteur } = found.consultationCommandeCommerciale ?? {};
  const params = { orderId: found.idCommande, version, personId: acheteur?.noPersonne };
  // Columns without a value are dropped, so cards may differ in their number of rows.
  const columns = Object.entries(columnsOf(found)).filter(([, value]) => value);
  return (
    <Box role="link" onClick={() => navigate({ name: 'OrderDetailCdc', params })}>
      <BoxContent>
        <Stack dense>
          {columns.map(([name, value]) => (
            <Row key={name}>
              <Wide>
                <Hint>{text(`columns.${name}`)}</Hint>
              </Wide>
              <Wide>
                <Text>{value}</Text>
              </Wide>
            </Row>
          ))}
        </Stack>
      </BoxContent>
    </Box>
  );
}

const Results = observer(function Results({ search }: { search: Search }) {
  // Starts at 1 for each search, because the changed key discards the page reached in the one
  // before.
  const [page, setPage] = useState(1);
  // The page goes in twice, as text and inside the reading function; both must stay the same
  // number.
  const { entry, retry } = useRead(search.type, String(page), () => findPage(search, page));
  // Converted for the comparison and the pager. Were the limit 10, then 11 results would bring up
  // the pager and 10 would not. Without a count the heading falls back on the items received, and
  // no pager is shown.
  const pageSize = Number(DEFAULT_LIMIT);
  return (
    <LoadSwitch
      entry={entry}
      isEmpty={({ items }) => !items?.length}
      onRetry={retry}
      errorTitle={text('error')}
      empty={<Notice alert={AlertState.INFO} title={text('empty')} />}
    >
      {({ items, resultsCount }) => (
        <>
          <Heading>{text('results', { count: String(resultsCount ?? items?.length) })}</Heading>
          {items?.map((found) => (
            <Result key={found.idCommande} found={found} />
          ))}
          {!!resultsCount && resultsCount > pageSize && (
            <Pagination
              quiet
              count={resultsCount}
              pageSize={pageSize}
              defaultPage={page}
              onClick={({ currentPage }) => setPage(currentPage)}
            />
          )}
        </>
      )}
    </LoadSwitch>
  );
});

/** For advisers: orders by their filters, or those whose address could not be checked. */
export function OrderSearchScreen() {
  const [search, setSearch] = useState<Search>();
  // The serial goes 1, 2, 3 and so on, so pressing search twice with equal filters still gives a
  // new key and a new reading.
  const start = (type: SearchType, variables?: SearchVariables) =>
    setSearch({ type, variables, serial: (search?.serial ?? 0) + 1 });
  usePageTag('Recherche_commande', true);
  return (
    <Screen header="none">
      <Heading>{text('title')}</Heading>
      <SearchForm onSearch={(variables) => start(SearchType.COMMANDS, variables)} />
      <Action outlined onClick={() => start(SearchType.ADDRESS_KO)}>
        {text('address-ko')}
      </Action>
      {search && <Results key={search.serial} search={search} />}
    </Screen>
  );
}
