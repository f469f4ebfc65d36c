import { runInAction } from 'mobx';

import type { GraphError } from '@/core/gateway/GraphClient';
import { takeOrAsk } from '@/core/gateway/Loader';
import type { LoadRequest } from '@/core/gateway/Loader';
import type { IsLasting } from '@/core/session/SignOuts';
import { StoreStatus } from '@/core/StoreStatus';
import { concatContract, hasLostContracts } from '@/core/utils/contracts';

import { fetchBoxPhotos } from './boxPhotos';
import { MOBILE_AND_LANDLINE_CONSUMPTION } from './documents';
import type { ConsumptionAnswer } from './documents';

export interface ConsumptionSettings {
  onCompleted?: (result: ConsumptionAnswer) => void;
  /** Takes the place of the trace. */
  onError?: (errors: readonly GraphError[]) => void;
}

async function loadPhotos({ client, stores }: LoadRequest, isLasting: IsLasting): Promise<void> {
  const { consumptionStore, kaleon } = stores;
  const photos = await fetchBoxPhotos(consumptionStore, client, kaleon);
  if (photos.length > 0 && isLasting()) consumptionStore.setPhotosBox(photos);
}

/** Loads what the person's lines have used. Without any figures in the answer, the known ones stay. */
export async function loadConsumption(
  request: LoadRequest,
  settings: ConsumptionSettings = {},
): Promise<boolean> {
  const { consumptionStore, eligibiliteDeblocageStore, kaleon, signOuts } = request.stores;
  const isLasting = request.isLasting ?? signOuts.watch();
  const { onCompleted, onError = (errors) => kaleon.traceError(errors, 'loadConsumption') } = settings;

  const { data, errors } = await takeOrAsk(request, MOBILE_AND_LANDLINE_CONSUMPTION, {
    id: request.idPerson,
  }).catch((error: unknown) => {
    if (isLasting()) consumptionStore.setStoreStatus(StoreStatus.ERROR);
    throw error;
  });
  if (errors) {
    consumptionStore.setStoreStatus(StoreStatus.ERROR);
    onError(errors);
  }
  runInAction(() => (consumptionStore.hasLostLines = hasLostContracts(data?.consulterPersonne, errors)));
  const contracts = concatContract(data?.consulterPersonne);
  if (!data || !contracts.some((contract) => contract.suiviConsoFixe ?? contract.suiviConsoMobile)) {
    runInAction(() => (consumptionStore.wasAnswered = true));
    return false;
  }

  consumptionStore.setStoreStatus(StoreStatus.ONLINE);
  consumptionStore.consumptionData = data.consulterPersonne;
  // The figures are shown at once; these two follow, and keep no other loader waiting.
  void loadPhotos(request, isLasting);
  void eligibiliteDeblocageStore.fetchEligibiliteDeblocage(request.client);
  onCompleted?.(data);
  return true;
}
