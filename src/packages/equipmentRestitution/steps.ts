import isEqual from 'lodash/isEqual';

import { StoreStatus } from '@/core/StoreStatus';

import type { Stores } from './stores';
import { Mode, ReturnStep } from './types';
import type { LabelRequest } from './types';

/** Reads the folder's label. One that is under way leads to its confirmation. */
export async function resumeFromLabel(stores: Stores): Promise<void> {
  const { returnLabelStore, deliveryModesStore, equipementsStore } = stores;
  await returnLabelStore.fetchDataReturnLabel();
  const { returnLabelStatus: status, returnLabelTypeEtiquette: type } = returnLabelStore;
  if (type === 'BAL' && ['INIT', 'PECH_BAL'].includes(status)) {
    deliveryModesStore.setSelectedDeliveryModeValue('');
    equipementsStore.setStep(ReturnStep.CONFIRMATION);
  } else if (['INIT', 'PECH_POSTAL', 'PECH_BAL_KO'].includes(status) || returnLabelStore.isBeingFiled) {
    showLabel(stores);
  }
}

/** At each opening of the package, which finds its stores as the last one left them. */
export function openReturn(stores: Stores): void {
  void stores.clientStore.fetchDataClientInfos();
  void stores.addressStore.fetchDateEmportPossible();
  void stores.equipementsStore.fetchDataEquipments();
  stores.deliveryModesStore.reset();
  stores.returnLabelStore.reset();
  void resumeFromLabel(stores);
}

/** At each return to the open package: the customer may have corrected their address meanwhile. */
export async function renewClient(
  { addressStore, clientStore }: Stores,
  holdsMeanwhile?: boolean,
): Promise<void> {
  const { collectionAddress, complement } = addressStore;
  await clientStore.fetchDataClientInfos(holdsMeanwhile);
  const isSame =
    isEqual(addressStore.collectionAddress, collectionAddress) && addressStore.complement === complement;
  if (!isSame) await addressStore.fetchDateEmportPossible();
}

export const fetchModes = ({ deliveryModesStore, equipementsStore }: Stores): Promise<boolean> =>
  deliveryModesStore.fetchDataDeliveryModes(equipementsStore.contexte);

export function showEquipment({ equipementsStore, deliveryModesStore }: Stores): void {
  equipementsStore.setStep(ReturnStep.EQUIPMENT);
  deliveryModesStore.reset();
}

/** The label stays known: the card of the home pickup reads it again. */
export function showModes(stores: Stores): void {
  stores.equipementsStore.setStep(ReturnStep.MODE);
  stores.returnLabelStore.dismissFailure();
  stores.deliveryModesStore.reset();
  void fetchModes(stores);
}

export function showLabel({ equipementsStore, deliveryModesStore }: Stores): void {
  deliveryModesStore.setSelectedDeliveryModeValue(Mode.HOME);
  equipementsStore.setStep(ReturnStep.CONFIRMATION);
}

/** A parcel is collected only for a folder, which stands for the label. */
export const canConfirmMode = ({ deliveryModesStore, returnLabelStore }: Stores): boolean => {
  const mode = deliveryModesStore.currentDeliveryModeInit;
  return !!mode && (mode !== Mode.HOME || returnLabelStore.hasFolder);
};

export function confirmMode(stores: Stores): void {
  const { addressStore, equipementsStore, deliveryModesStore, returnLabelStore } = stores;
  const mode = deliveryModesStore.currentDeliveryModeInit;
  deliveryModesStore.setSelectedDeliveryModeValue(mode);
  if (mode === Mode.HOME && returnLabelStore.hasFailedPickup) returnLabelStore.leaveAtPostPoint();
  const needsLabel = mode === Mode.HOME && !returnLabelStore.idReturnLabel && !returnLabelStore.isBeingFiled;
  // Whoever goes on with an address in the form means it, also without the form's own button.
  if (needsLabel) void addressStore.confirm();
  equipementsStore.setStep(needsLabel ? ReturnStep.PREPARATION : ReturnStep.CONFIRMATION);
}

function labelRequestOf({ addressStore, clientStore, equipementsStore }: Stores): LabelRequest {
  const { num, street, code, city } = addressStore.collectionAddress;
  const { firstName, lastName } = addressStore.identity;
  return {
    adresseDeCollecte: {
      boitePostale: clientStore.mailbox,
      codePays: 'FR',
      codePostal: code ?? '',
      commune: city ?? '',
      libelleDeVoie: street ?? '',
      complement: `${addressStore.complement} ${firstName} ${lastName}`,
      numeroDeVoie: num ?? '',
    },
    dateEmport: addressStore.date,
    individu: {
      email: clientStore.contactEmail,
      idContrat: equipementsStore.contractId,
      nom: clientStore.lastName,
      numeroTelPortable: clientStore.phone,
      prenom: clientStore.firstName,
      raisonSocial: clientStore.socialReason,
    },
    typeEtiquette: addressStore.eligibility ? 'BAL' : 'PICKUP',
    ligneDeMarche: 'FIXE',
  };
}

/** Without the carrier's word on the address, the label is for a post point. */
const isReadyForLabel = ({ addressStore, clientStore, returnLabelStore }: Stores) =>
  returnLabelStore.canCreate &&
  [StoreStatus.ONLINE, StoreStatus.ERROR].includes(addressStore.storeStatus) &&
  addressStore.hasAddress &&
  !clientStore.isOutdated &&
  !clientStore.isMissing;

/** A slow read may bring a label while the preparation is on view. */
export const canLeavePreparation = (stores: Stores): boolean =>
  !!stores.returnLabelStore.label || isReadyForLabel(stores);

/** No pickup is booked for a day that has passed: the customer first sees the new one. */
export const renewPickup = async ({ addressStore, returnLabelStore }: Stores): Promise<boolean> =>
  !returnLabelStore.label && addressStore.renewDate();

/** After a creation that left no label, the customer stays, and may try again. */
export async function confirmPreparation(stores: Stores, isThere: () => boolean): Promise<void> {
  const { returnLabelStore } = stores;
  if (!canLeavePreparation(stores) || (await renewPickup(stores))) return;
  await returnLabelStore.fetchCreateReturnLabel(labelRequestOf(stores), isThere);
  if (returnLabelStore.label || returnLabelStore.isBeingFiled) showLabel(stores);
}
