import { runInAction } from 'mobx';

import { MIGRATION_STATUS } from '@/core/enums';
import { contractFilter } from '@/core/gateway/documents/contractFields';
import { LINE_SELECTOR } from '@/core/gateway/documents/lineSelector';
import { takeOrAsk } from '@/core/gateway/Loader';
import type { LoadRequest } from '@/core/gateway/Loader';
import { StoreStatus } from '@/core/StoreStatus';
import type { RootStore } from '@/core/stores';
import type { Answered } from '@/core/types/Answered';
import type { Person } from '@/core/types/person';
import { concatContract } from '@/core/utils/contracts';
import { isMobile } from '@/core/utils/lineTypes';
import { hasLostContracts, withShownContracts } from '@/core/utils/shownContracts';
import { waitAtMost } from '@/core/utils/waitAtMost';

/** The lines, and the links that lead to them, wait no longer for their order, in milliseconds. */
const longestOrdering = 3000;

type LinesData = Answered<{ consulterPersonne: Person }>;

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

/** A step that fails takes no other with it. */
async function loadWhatBelongsToLines({ client, stores }: LoadRequest): Promise<void> {
  const { globalDataStore, homeStore, lineSelectoreStore } = stores;
  const { globalData } = globalDataStore;
  runInAction(() => (lineSelectoreStore.profilType = globalData?.consulterContratsUtilisesPersonne));
  const hasBox = lineSelectoreStore.hasKuboLines || lineSelectoreStore.has4GOr5GBoxLines;
  const type = hasBox ? MIGRATION_STATUS.FNB : MIGRATION_STATUS.FAI;
  await lineSelectoreStore.fetchPersonalizedContracts(client);
  await homeStore.fetchSimulateImpactPu(client, type);
}

/** Only an empty list says that the person has no line: anything else in its place is a failure. */
const holdsLines = (person: Person): boolean =>
  concatContract(person).length > 0 ||
  (!hasLostContracts(person) &&
    Array.isArray(person.contratsSignes?.items ?? person.contratsUtilises?.items));

function showFailure({ homeStore, lineSelectoreStore }: RootStore): void {
  lineSelectoreStore.keepKnownLines();
  void homeStore.discounts.endWait();
}

/** Requests may overtake each other, as after a web page: how many there were, and which one the lines on view are from. */
let requestCount = 0;
let shownRequest = 0;

/** Loads the person's lines in the order that they chose, then what the lines are called and what they have. */
export async function loadLines(request: LoadRequest, settings: LinesSettings = {}): Promise<boolean> {
  const { shouldFetchData = true, onCompleted, onError } = settings;
  const { stores } = request;
  const { kaleon, lineSelectoreStore, signOuts } = stores;
  const isLasting = request.isLasting ?? signOuts.watch();
  // Without it, the lines stand in the order that was last known.
  await waitAtMost(longestOrdering, lineSelectoreStore.initLinesOrder(request.client));
  const ownRequest = (requestCount += 1);
  const isOvertaken = () => ownRequest < shownRequest;
  const { data, errors } = await takeOrAsk(request, LINE_SELECTOR, {
    id: request.idPerson,
    filter: contractFilter(stores.authStore.isCancelledCustomers),
  }).catch((error: unknown) => {
    if (isLasting() && !isOvertaken()) showFailure(stores);
    throw error;
  });
  if (isOvertaken()) return true;
  if (errors) {
    kaleon.traceError(errors);
    onError?.(errors);
  }
  const answered = data?.consulterPersonne;
  const person = answered && withShownContracts(answered, lineSelectoreStore.person);
  runInAction(() => (lineSelectoreStore.hasLostLines = hasLostContracts(person)));
  if (!person || !holdsLines(person)) {
    showFailure(stores);
    return false;
  }

  shownRequest = ownRequest;
  try {
    runInAction(() => {
      lineSelectoreStore.setStoreStatus(StoreStatus.ONLINE);
      lineSelectoreStore.lineSelectorData = person;
    });
    onCompleted?.(data);
    rememberFirstMobile(stores);
    if (shouldFetchData) await loadWhatBelongsToLines(request);
  } catch (error) {
    kaleon.traceError({ message: error, name: 'Failed to get LINE_SELECTOR' });
  }
  return true;
}
