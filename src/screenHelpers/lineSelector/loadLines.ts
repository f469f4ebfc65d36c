import { runInAction } from 'mobx';

import { MIGRATION_STATUS } from '@/core/enums';
import { LINE_SELECTOR } from '@/core/gateway/documents/lineSelector';
import { takeOrAsk } from '@/core/gateway/Loader';
import type { LoadRequest } from '@/core/gateway/Loader';
import { StoreStatus } from '@/core/StoreStatus';
import type { RootStore } from '@/core/stores';
import type { Answered } from '@/core/types/Answered';
import type { Person } from '@/core/types/person';
import { concatContract, hasLostContracts } from '@/core/utils/contracts';
import { isMobile } from '@/core/utils/lineTypes';

import { fetchAdditionalOffers } from './fetchAdditionalOffers';

export type LinesData = Answered<{ consulterPersonne: Person }>;

export interface LinesSettings {
  /** False reads the lines again, and nothing that belongs to them. */
  shouldFetchData?: boolean | undefined;
  onCompleted?: ((data: LinesData) => void) | undefined;
  /** Told what was wrong with an answer. */
  onError?: ((error: unknown) => void) | undefined;
}

/** The home screen shows the consumption of this one first. */
function rememberFirstMobile({ homeStore, lineSelectoreStore }: RootStore): void {
  if (homeStore.firstMobileContractId !== '') return;
  const id = lineSelectoreStore.lineSelectorListAll.find(isMobile)?.id;
  if (id) homeStore.setFirstMobileContractId(id);
}

async function loadWhatBelongsToLines({ client, stores }: LoadRequest): Promise<void> {
  const { globalDataStore, homeStore, kaleon, lineSelectoreStore } = stores;
  const { globalData } = globalDataStore;
  runInAction(() => {
    lineSelectoreStore.profilType = globalData?.consulterContratsUtilisesPersonne;
    lineSelectoreStore.additionalSubscribableOffers =
      globalData?.consulterPersonne?.contratsSignes?.items ?? [];
  });
  const hasBox = lineSelectoreStore.accountHasKubo || lineSelectoreStore.has4GOr5GBoxLines;
  const type = hasBox ? MIGRATION_STATUS.FNB : MIGRATION_STATUS.FAI;
  await homeStore.fetchHomeData(client, kaleon, { type });
  await lineSelectoreStore.fetchPersonalizedContracts(client);
  await lineSelectoreStore.loadAdditionalOffers(client, fetchAdditionalOffers, kaleon);
}

/** Loads the person's lines in the order that they chose, then what the lines are called and what they have. */
export async function loadLines(request: LoadRequest, settings: LinesSettings = {}): Promise<boolean> {
  const { shouldFetchData = true, onCompleted, onError } = settings;
  const { kaleon, lineSelectoreStore } = request.stores;
  await lineSelectoreStore.initLinesOrder(request.client);
  const { data, errors } = await takeOrAsk(request, LINE_SELECTOR, { id: request.idPerson });
  if (errors) {
    kaleon.traceError(errors);
    onError?.(errors);
  }
  if (!data) return false;

  const hasLostLines = hasLostContracts(data.consulterPersonne);
  runInAction(() => (lineSelectoreStore.hasLostLines = hasLostLines));
  // When every line failed, those that are known stay.
  if (hasLostLines && concatContract(data.consulterPersonne).length === 0) return false;

  try {
    lineSelectoreStore.setStoreStatus(StoreStatus.ONLINE);
    if (data.consulterPersonne) {
      runInAction(() => (lineSelectoreStore.lineSelectorData = data.consulterPersonne));
      onCompleted?.(data);
    }
    rememberFirstMobile(request.stores);
    if (shouldFetchData) await loadWhatBelongsToLines(request);
  } catch (error) {
    kaleon.traceError({ message: error, name: 'Failed to get LINE_SELECTOR' });
  }
  return true;
}
