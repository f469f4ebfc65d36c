import { makeAutoObservable, observableRef } from 'mobx';

import type { ConsentRecord } from '@/platform/consent/types';
import { device } from '@/platform/device';

const entryOf = (vendorId: string) => `PRIVACY_VEN_${vendorId}`;

const accepted = '1';
const refused = '0';

// The first screen needs this store, but not yet the consent SDK.
const loadModule = async () => (await import('./TagCoPrivacyModule')).TagCoPrivacyModule;

/** iOS lets no vendor follow a customer whom it hasn't asked itself. */
async function askToTrack(): Promise<void> {
  const { permissions } = await import('@/platform/permissions');
  await permissions.request('tracking');
}

/** What the customer allows the outside vendors, as the consent SDK last told it. */
export class TagCoPrivacyStore {
  static readonly persisted = ['date', 'data', 'needToDisplayRgpdModal'];

  /** When the SDK last told it, in milliseconds; null until then. */
  date: number | null = null;
  data: ConsentRecord = {};
  /** The customer has to choose, for the first time or anew. */
  needToDisplayRgpdModal = true;

  constructor() {
    makeAutoObservable(this, { data: observableRef }, { autoBind: true });
  }

  isLoaded(): boolean {
    return this.date !== null;
  }

  getConsentmentForID(vendorId: string): boolean {
    return this.data[entryOf(vendorId)] === accepted;
  }

  setPrivacy(record: ConsentRecord): void {
    this.date = Date.now();
    this.data = record;
    if (device.os() === 'ios' && Object.values(record).includes(accepted)) void askToTrack();
  }

  setDisplayRgpdModal(isNeeded: boolean): void {
    this.needToDisplayRgpdModal = isNeeded;
  }

  /** Asks the SDK to change one vendor's entry. The store follows once the SDK tells the new record. */
  async updateConsentForId(vendorId: string, isAccepted: boolean): Promise<void> {
    const entry = entryOf(vendorId);
    if (!this.data[entry]) return;
    try {
      const { sendConsent } = await loadModule();
      await sendConsent({ ...this.data, [entry]: isAccepted ? accepted : refused });
    } catch {
      // The choice stays as it was, and the screens go on showing it.
    }
  }

  /** The SDK's record for the operator's web pages, as JSON; empty when the SDK fails. */
  async getPrivacyJSON(): Promise<string> {
    try {
      const { getConsentsAsJson } = await loadModule();
      return await getConsentsAsJson();
    } catch {
      return '';
    }
  }

  /** Lets the customer be asked again. What they chose holds until then. */
  reset(): void {
    this.needToDisplayRgpdModal = true;
  }
}

declare module '@/core/stores' {
  interface Stores {
    tagCoPrivacyStore: TagCoPrivacyStore;
  }
}
