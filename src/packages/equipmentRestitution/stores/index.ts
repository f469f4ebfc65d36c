import { StoreStatus } from '@/core/StoreStatus';
import { createStoreContext, memoize } from '@/packages/kit';

import { readLeniently } from '../answers';
import { getFolderIdResolver } from '../documents';
import type { DueReturn } from '../rules';
import { AddressStore } from './AddressStore';
import { ClientStore } from './ClientStore';
import { DeliveryModesStore } from './DeliveryModesStore';
import { EquipmentsFixList } from './EquipmentsFixList';
import { EquipmentsStore } from './EquipmentsStore';
import { RelayPoiStore } from './RelayPoiStore';
import { ReturnLabelStore } from './ReturnLabelStore';

export interface ReturnIds {
  personId: string;
  contractId: string;
  /** The after-sales document that lists the equipment. */
  brId: string;
}

function build({ personId, contractId, brId, folderId }: ReturnIds & { folderId: string }) {
  const clientStore = new ClientStore(personId, contractId);
  return {
    equipementsStore: new EquipmentsStore(contractId, brId),
    addressStore: new AddressStore(folderId, clientStore),
    clientStore,
    deliveryModesStore: new DeliveryModesStore(contractId, folderId),
    returnLabelStore: new ReturnLabelStore(folderId),
    equipmentsFixListStore: new EquipmentsFixList(personId),
    relayPoiStore: new RelayPoiStore(personId, clientStore),
  };
}

export type Stores = ReturnType<typeof build>;

/** Returns without a folder are told apart by their documents. */
export const createStore = memoize(build, ({ personId, contractId, folderId, brId }) =>
  [personId, contractId, folderId || `:${brId}`].join(':'),
);

export const { StoreProvider, useStores, useStore } = createStoreContext<Stores>();

/** "" as long as the return has no folder. */
async function getFolderIdFomLink({ contractId, brId }: ReturnIds): Promise<string> {
  const answer = await getFolderIdResolver({ contractId, brId });
  const [document] = readLeniently(answer, (data) => data.consulterDocumentsSAV?.items ?? []);
  return document?.idDossierRetour ?? '';
}

/** The stores of a return. Rejects when the request for its folder fails. */
export async function initStore(ids: ReturnIds): Promise<Stores> {
  return createStore({ ...ids, folderId: await getFolderIdFomLink(ids) });
}

/** What a person has to give back, or what is due of the given contract. Rejects when the request fails. */
export async function lookUpReturns({ personId, contractId }: ReturnIds): Promise<DueReturn[]> {
  const list = new EquipmentsFixList(personId);
  const found = await list.fetch(contractId);
  if (list.storeStatus === StoreStatus.ERROR) throw new Error("Can't fetch equipments");
  return found;
}
