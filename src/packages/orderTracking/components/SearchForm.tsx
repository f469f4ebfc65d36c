import { useState } from 'react';

import { AlertState, Checkbox, Select, SelectOption } from '@/design/editions/orderTracking';
import { useOauth } from '@/packages/kit';

import type { SearchVariables } from '../documents/search';
import { CommandStatus } from '../enums';
import { holderFilters, problemOf, variablesOf } from '../rules/search';
import { textsAt } from '../wording.fr';
import { Field } from './Field';
import { Action, Block, Hint, Notice } from './pieces';

const text = textsAt('screens.search');

const orderFilters = [
  'commandId',
  'email',
  'clientContactNumber',
  'msisdnPorte',
  'iccId',
  'imei',
  'creationDateStart',
  'creationDateEnd',
] as const;

export function SearchForm({ onSearch }: { onSearch: (variables: SearchVariables) => void }) {
  const { login } = useOauth().user;
  const [filters, setFilters] = useState<SearchVariables>({});
  const [problem, setProblem] = useState<string>();
  const change = (changed: SearchVariables) => setFilters((last) => ({ ...last, ...changed }));
  const field = (name: keyof SearchVariables) => (
    <Field
      key={name}
      label={text(`filters.${name}`)}
      value={filters[name] ?? ''}
      onChange={(value) => change({ [name]: value })}
    />
  );

  function search(): void {
    const found = problemOf(filters);
    setProblem(found);
    if (!found) onSearch(variablesOf(filters));
  }

  return (
    <>
      <Block title={text('by-order')}>
        {orderFilters.map(field)}
        <Select
          label={text('filters.commandStatut')}
          selected={filters.commandStatut ?? ''}
          onChange={(value) => change({ commandStatut: String(value) })}
        >
          <SelectOption value="" label={text('any-status')} />
          {Object.values(CommandStatus).map((status) => (
            <SelectOption key={status} value={status} label={status} />
          ))}
        </Select>
      </Block>
      <Block title={text('by-holder')}>
        <Hint>{text('holder-hint')}</Hint>
        {holderFilters.map(field)}
      </Block>
      {!!login && (
        <Checkbox
          label={text('mine')}
          checked={!!filters.login}
          onChange={() => change({ login: filters.login ? '' : login })}
        />
      )}
      {!!problem && <Notice alert={AlertState.WARNING} title={text(`problems.${problem}`)} />}
      <Action onClick={search}>{text('submit')}</Action>
    </>
  );
}
