import { useEffect, useState } from 'react';

import { localConfig } from '@/core/config/localHosts';
import { useStores } from '@/core/stores';

import { holds } from '../texts';

/** Somebody whose data the stub back ends answer. */
export interface StubAccount {
  label?: string;
  login?: string;
  idPersonne?: string;
  scope?: string;
}

/** The accounts of the stub server on the developer's machine; none as long as it does not answer. */
export function useStubAccounts(): StubAccount[] {
  const { httpClient, kaleon } = useStores();
  const [accounts, setAccounts] = useState<StubAccount[]>([]);
  useEffect(() => {
    const headers = { 'Cache-Control': 'no-cache' };
    httpClient
      .get<{ accounts?: StubAccount[] }>(`${localConfig.api_base}/accounts`, { headers })
      .then(({ data }) => setAccounts(Array.isArray(data.accounts) ? data.accounts : []))
      .catch((error: unknown) => kaleon.traceError(error, 'useStubAccounts'));
  }, [httpClient, kaleon]);
  return accounts;
}

const nameOf = ({ label, login }: StubAccount) => label || login || '';

/** The accounts whose name holds what was typed, in the order of their characters' codes. */
export const findAccounts = (accounts: StubAccount[], typed: string): StubAccount[] =>
  accounts
    .filter((account) => holds(nameOf(account), typed))
    .sort((a, b) => Number(nameOf(a) > nameOf(b)) - Number(nameOf(a) < nameOf(b)));
