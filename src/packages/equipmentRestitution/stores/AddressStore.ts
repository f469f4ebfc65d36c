import { makeAutoObservable, observableRef, runInAction } from 'mobx';

import { Fetched } from '@/core/gateway/Fetched';
import type { StoreStatus } from '@/core/StoreStatus';
import { tracerOf } from '@/packages/kit';

import { readLeniently } from '../answers';
import { getAddressSuggestionsResolver, getDateEmportPossibleResolver } from '../documents';
import { isOver } from '../rules';
import type { AddressParts, AddressSuggestion, Pickup } from '../types';
import type { ClientStore } from './ClientStore';

interface Identity {
  firstName: string;
  lastName: string;
}

export interface AddressForm extends Identity {
  fullAddress: string;
  complement: string;
  /** Somebody else hands the parcel over. */
  isForOther: boolean;
}

const nobody: Identity = { firstName: '', lastName: '' };
const emptyForm: AddressForm = { fullAddress: '', complement: '', isForOther: false, ...nobody };

/** Where the parcel is collected, and whether the carrier goes there. */
export class AddressStore {
  /** What stands in the open form, and is not confirmed yet. */
  draft: AddressForm | undefined = undefined;
  /** The day that the carrier had named went by, so the customer has to see another one. */
  hasNewDate = false;
  /** What the customer confirmed last. */
  private form = emptyForm;
  private readonly addressSuggestions = new Fetched<AddressSuggestion[]>(tracerOf(), 'getAddressSuggestions');
  private readonly pickup = new Fetched<Pickup>(tracerOf(), 'getDateEmportPossible');

  constructor(
    private readonly folderId: string,
    private readonly clientStore: ClientStore,
  ) {
    makeAutoObservable<this, 'clientStore'>(
      this,
      { clientStore: false, draft: observableRef },
      { autoBind: true },
    );
  }

  /** ONLINE once the carrier has answered about the current address. */
  get storeStatus(): StoreStatus {
    return this.pickup.status;
  }

  get eligibility(): boolean {
    return !!this.pickup.value?.estCouverte;
  }

  get date(): string {
    return this.pickup.value?.dateEmportPossible ?? '';
  }

  /** Who hands the parcel over, when it is not the customer. */
  get identity(): Identity {
    const { firstName, isForOther, lastName } = this.form;
    return isForOther ? { firstName: firstName.trim(), lastName: lastName.trim() } : nobody;
  }

  /** The first suggestion for the typed text; without one, the text itself. */
  get editedAddress(): AddressParts | undefined {
    const { fullAddress } = this.form;
    if (!fullAddress) return undefined;
    const { numeroVoie, voie, codePostal, commune } = this.addressSuggestions.value?.[0] ?? {};
    const parts = { num: numeroVoie, street: voie, code: codePostal, city: commune };
    return Object.values(parts).some(Boolean) ? parts : { street: fullAddress };
  }

  get collectionAddress(): AddressParts {
    return this.editedAddress ?? this.clientStore.address;
  }

  /** Somebody who only uses the contract has no billing address. */
  get hasAddress(): boolean {
    return Object.values(this.collectionAddress).some(Boolean);
  }

  /** The billing address's own complement never goes with another address. */
  get complement(): string {
    return this.form.complement || (this.editedAddress ? '' : this.clientStore.additionalAddress);
  }

  /** Opens the form with what was confirmed last, or changes what stands in it. */
  edit(changes: Partial<AddressForm> = {}): void {
    this.draft = { ...(this.draft ?? this.form), ...changes };
  }

  cancel(): void {
    this.draft = undefined;
  }

  /**
   * Forgets all that was known of the previous address. The form closes when the new one is split into its parts,
   * unless somebody goes on typing.
   */
  async confirm(): Promise<void> {
    const { draft } = this;
    if (!draft) return;
    this.form = { ...draft, fullAddress: draft.fullAddress.trim() };
    this.addressSuggestions.reset();
    this.pickup.reset();
    this.hasNewDate = false;
    void this.fetchDateEmportPossible();
    await this.fetchAddressSuggestions();
    runInAction(() => {
      if (this.draft === draft) this.draft = undefined;
    });
  }

  /**
   * Asks the carrier again when its date has passed, since the application may have been away for days. Resolves to
   * whether the customer has something new to see: if the same date comes again, the phone's clock is wrong.
   */
  async renewDate(): Promise<boolean> {
    const { date } = this;
    if (!isOver(date)) return false;
    this.pickup.reset();
    await this.fetchDateEmportPossible();
    const isNew = this.date !== date;
    runInAction(() => (this.hasNewDate = isNew));
    return isNew;
  }

  /** First fetches whatever the address itself still lacks, so it is also the retry for that. */
  fetchDateEmportPossible(): Promise<boolean> {
    return this.pickup.reload(async () => {
      const [isSplit] = await Promise.all([this.fetchAddressSuggestions(), this.clientStore.load()]);
      if (!isSplit || this.clientStore.isMissing) throw new Error('The collection address is not known');
      return this.askCarrier();
    });
  }

  private async fetchAddressSuggestions(): Promise<boolean> {
    const address = this.form.fullAddress;
    if (!address) return true;
    return this.addressSuggestions.load(async () =>
      readLeniently(
        await getAddressSuggestionsResolver({ address }),
        (data) => data.rechercherAdresses?.adresses ?? [],
      ),
    );
  }

  private async askCarrier(): Promise<Pickup> {
    const { num, street, code, city } = this.collectionAddress;
    const answer = await getDateEmportPossibleResolver({
      folderId: this.folderId,
      codePays: 'FR',
      codePostal: code ?? '',
      commune: city ?? '',
      complement: this.complement,
      numeroVoie: num ?? '',
      libelleVoie: street ?? '',
    });
    // Refusing an address without a postcode is the carrier's way to say no.
    if (!code && answer.errors?.length) return { estCouverte: false };
    return readLeniently(
      answer,
      (data) => data.consulterDateEmportPossible?.consulterDateEmportPossibleResults ?? {},
    );
  }
}
