import { useEffect, useMemo } from 'react';

import { readAnswer } from '@/core/gateway/ask';
import type { Request } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import { useEffectEvent } from '@/core/utils/useEffectEvent';
import { tracerOf, useKaleon } from '@/packages/kit';

import { getDemandeLogistique } from '../documents/afterSale';
import { getMsisdn } from '../documents/orders';
import { getContexteOperateur } from '../documents/payment';

/** What only one component needs: read when it opens and when `key` changes, never while that is empty. For observers. */
export function useRead<Value>(traceName: string, key: string, request: Request<Value>) {
  const { logger } = useKaleon();
  // eslint-disable-next-line react-hooks/exhaustive-deps -- another key starts from nothing, another logger doesn't
  const entry = useMemo(() => new Fetched<Value>(tracerOf(logger), traceName), [traceName, key]);
  const retry = () => entry.reload(request);
  const read = useEffectEvent(retry);
  useEffect(() => {
    if (key) void read();
  }, [key]);
  return { entry, retry };
}

/** The carrier's page of the first parcel that has one; "" when none has. */
export const useDemandeLogistique = (id = '') =>
  useRead('GetDemandeLogistique', id, async () =>
    readAnswer(await getDemandeLogistique({ id }), (data) => {
      const parcels = data.consulterDemandeLogistique?.expeditions?.flatMap(({ colis }) => colis ?? []);
      return parcels?.find((parcel) => parcel.urlSuiviTransporteur)?.urlSuiviTransporteur ?? '';
    }),
  );

/** The number of a contract; "" when it has none. */
export const useMsisdn = (personId: string, contractId: string, skip: boolean) =>
  useRead('GetMsisdn', skip ? '' : personId, async () =>
    readAnswer(
      await getMsisdn({ personId }),
      (data) =>
        data.consulterContratsSignesPersonne?.items?.find(({ id }) => id === contractId)?.numeroTel ?? '',
    ),
  );

export const useContexteOperateur = (personId: string) =>
  useRead('getContexteOperateur', personId, async () =>
    readAnswer(
      await getContexteOperateur({ personId }),
      (data) => data.consulterContexteOperateur?.personneUnique?.remisesPotentielles ?? [],
    ),
  );
