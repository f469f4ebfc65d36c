import { when } from 'mobx';

import { ruleOf } from '@/core/deepLinks/deepLinkFallbackConfig';
import type { LinkFacts } from '@/core/deepLinks/deepLinkFallbackConfig';
import type { ConfiguredLink } from '@/core/deepLinks/getUrlFromConfig';
import { graphClientFor } from '@/core/gateway/useGraphClient';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import { waitAtMost } from '@/core/utils/waitAtMost';
import { untilBoxAnswers } from '@/modules/boxHandler/loaders';
import { loadConsumption } from '@/modules/consumption/loaders';
import { loadSimCards } from '@/modules/esim';
import { loadMyLines } from '@/modules/myLines/loaders';
import { loadLines } from '@/screenHelpers/lineSelector/loadLines';

import { mayBeAboutLine } from './aboutLine';
import type { Need } from './needs';

/** In milliseconds. After that a link leads where it does without what it asks about. */
const patience = 5000;

/** The notice may be newer than the notices that are known, which it opens, and a known visit may have changed. */
async function readVisit({ notificationsStore: notices }: RootStore): Promise<void> {
  // What failed is read again within moments, when the network or the customer has just come back.
  await when(() => notices.notificationsItems !== undefined);
  const reading = notices.refetchNotifications();
  if (!notices.hasUberizationNotifications) await reading;
}

/** What takes a moment to find out: at a start, or when the phone has just come home. */
const findings: Partial<Record<keyof LinkFacts | Need, (stores: RootStore) => Promise<unknown>>> = {
  esimContractId: loadSimCards,
  isKuboAvailable: untilBoxAnswers,
  uberization: readVisit,
};

/** At a start the lines are those of the last run, and later the customer may have got another one. */
async function readLines(stores: RootStore, id: string | undefined): Promise<void> {
  const { authStore, lineSelectoreStore: lines } = stores;
  if (lines.contracts?.some((own) => own.id === id)) return;
  if (lines.storeStatus === StoreStatus.OFFLINE) {
    await when(() => lines.storeStatus !== StoreStatus.OFFLINE);
  } else if (id) {
    const request = { stores, client: graphClientFor(stores), idPerson: authStore.idPerson };
    await Promise.all([loadLines, loadMyLines, loadConsumption].map((load) => load(request)));
  }
}

async function find(link: string, { contractId, needs = [], url }: ConfiguredLink, stores: RootStore) {
  const rule = ruleOf(link);
  const line = mayBeAboutLine(url) ? contractId : undefined;
  if (rule || line) await readLines(stores, line);
  await Promise.all([...(rule?.args ?? []), ...needs].map(async (name) => findings[name]?.(stores)));
}

/** Waits, for some seconds at most, until it is known where a link leads this customer. */
export const untilKnown = (link: string, found: ConfiguredLink, stores: RootStore): Promise<void> =>
  waitAtMost(
    patience,
    find(link, found, stores).catch((error: unknown) => stores.kaleon.traceError(error, 'untilKnown')),
  );
