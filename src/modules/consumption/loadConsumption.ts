import { AnswerError } from '@/core/gateway/ask';
import { loadInto, takeOrAsk } from '@/core/gateway/Loader';
import type { LoadRequest } from '@/core/gateway/Loader';
import type { IsLasting } from '@/core/session/SignOuts';
import { concatContract, hasLostContracts } from '@/core/utils/contracts';

import { fetchBoxPhotos } from './boxPhotos';
import { MOBILE_AND_LANDLINE_CONSUMPTION } from './documents';
import { withReadQuantities } from './models/quantities';
import type { Figures } from './store/ConsumptionStore';

async function loadPhotos({ client, stores }: LoadRequest, isLasting: IsLasting): Promise<void> {
  const { consumptionStore, kaleon } = stores;
  const photos = await fetchBoxPhotos(consumptionStore, client, kaleon);
  if (photos.length > 0 && isLasting()) consumptionStore.setPhotosBox(photos);
}

/** Undefined when the answer has no figures of any line. */
async function askFigures(request: LoadRequest): Promise<Figures | undefined> {
  const { data, errors } = await takeOrAsk(request, MOBILE_AND_LANDLINE_CONSUMPTION, {
    id: request.idPerson,
  });
  const contracts = concatContract(data?.consulterPersonne).map(withReadQuantities);
  if (contracts.some((contract) => contract.suiviConsoFixe ?? contract.suiviConsoMobile)) {
    if (errors) request.stores.kaleon.traceError(errors, 'loadConsumption');
    return { contracts, hasLostLines: hasLostContracts(data?.consulterPersonne, errors) };
  }
  if (errors) throw new AnswerError(errors);
  return undefined;
}

/** Loads what the person's lines have used. Without any figures in the answer, the known ones stay. */
export async function loadConsumption(request: LoadRequest): Promise<boolean> {
  const { consumptionStore, eligibiliteDeblocageStore, signOuts } = request.stores;
  const isLasting = request.isLasting ?? signOuts.watch();
  const known = consumptionStore.figures.value ?? { contracts: [], hasLostLines: false };
  let hasFigures = false;
  await loadInto({ ...request, isLasting }, consumptionStore.figures, async () => {
    const figures = await askFigures(request);
    hasFigures = figures !== undefined;
    return figures ?? known;
  });
  if (!hasFigures || !isLasting()) return false;

  // The figures are shown at once; these two follow, and keep no other loader waiting.
  void loadPhotos(request, isLasting);
  void eligibiliteDeblocageStore.fetchEligibiliteDeblocage(request.client);
  return true;
}
