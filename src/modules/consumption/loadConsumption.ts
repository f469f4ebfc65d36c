import { AnswerError } from '@/core/gateway/ask';
import { hasFailedField } from '@/core/gateway/failedItems';
import { loadInto, takeOrAsk } from '@/core/gateway/Loader';
import type { LoadRequest } from '@/core/gateway/Loader';
import type { IsLasting } from '@/core/session/SignOuts';
import type { Contract } from '@/core/types/contract';
import { concatContract, unique } from '@/core/utils/contracts';
import { isKubo } from '@/core/utils/lineTypes';
import { hasLostContracts, withShownContracts } from '@/core/utils/shownContracts';

import { fetchBoxPhotos } from './boxPhotos';
import { MOBILE_AND_LANDLINE_CONSUMPTION } from './documents';
import { hasLostDataCounters } from './lookups';
import { hasMainFigures } from './models/mainData';
import { withReadQuantities } from './models/quantities';
import type { Figures } from './store/ConsumptionStore';

async function loadPhotos({ client, stores }: LoadRequest, isLasting: IsLasting): Promise<void> {
  const { consumptionStore, kaleon } = stores;
  const photos = await fetchBoxPhotos(consumptionStore, client, kaleon);
  if (photos.length > 0 && isLasting()) consumptionStore.setPhotosBox(photos);
}

const hasLostGauge = (line: Contract): boolean =>
  !isKubo(line) && hasLostDataCounters(line) && !hasMainFigures(line);

const hasFigures = ({ suiviConsoFixe, suiviConsoMobile }: Contract): boolean =>
  !!(suiviConsoFixe ?? suiviConsoMobile);

const lostAllFigures = (line: Contract): boolean =>
  !hasFigures(line) && (hasFailedField(line, 'suiviConsoFixe') || hasFailedField(line, 'suiviConsoMobile'));

/** Lines that aren't in service yet have no figures: only errors make that a failure. */
async function askFigures(request: LoadRequest): Promise<Figures> {
  const { consumptionStore, kaleon } = request.stores;
  const { data, errors } = await takeOrAsk(request, MOBILE_AND_LANDLINE_CONSUMPTION, {
    id: request.idPerson,
  });
  const person = data?.consulterPersonne && withShownContracts(data.consulterPersonne);
  const contracts = concatContract(person).map(withReadQuantities);
  if (!person || (errors && !contracts.some(hasFigures))) throw new AnswerError(errors);
  if (errors) kaleon.traceError(errors, 'loadConsumption');
  const hasLostLines = hasLostContracts(person);
  // The last known figures of a line stand until new ones come.
  const read = contracts.filter((line) => !lostAllFigures(line));
  const isMissing = ({ id }: Contract) =>
    !read.some((line) => line.id === id) && (hasLostLines || contracts.some((line) => line.id === id));
  const old = consumptionStore.data.filter((line) => hasFigures(line) && isMissing(line));
  return {
    contracts: unique([...read, ...old, ...contracts]),
    hasLostLines: hasLostLines || contracts.some(hasLostGauge),
    oldLines: old.flatMap(({ id }) => id ?? []),
    readAt: Date.now(),
  };
}

/** Loads what the person's lines have used. Resolves to whether any has. */
export async function loadConsumption(request: LoadRequest): Promise<boolean> {
  const { consumptionStore, eligibiliteDeblocageStore, signOuts } = request.stores;
  const isLasting = request.isLasting ?? signOuts.watch();
  const isLoaded = await loadInto({ ...request, isLasting }, consumptionStore.figures, () =>
    askFigures(request),
  );
  if (!isLoaded || !isLasting() || !consumptionStore.data.some(hasFigures)) return false;

  // The figures are shown at once; these two follow, and keep no other loader waiting.
  void loadPhotos(request, isLasting);
  void eligibiliteDeblocageStore.fetchEligibiliteDeblocage(request.client);
  return true;
}
