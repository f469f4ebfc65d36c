import { makeAutoObservable, observableRef } from 'mobx';

import { ask } from '@/core/gateway/ask';
import { hasFailedField } from '@/core/gateway/failedItems';
import { Fetched } from '@/core/gateway/Fetched';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { Followed, Following, Sending, SendingResult } from '@/core/gateway/Sending';
import { SendingByKey } from '@/core/gateway/SendingByKey';
import { keptAs } from '@/core/gateway/SentRecords';
import { graphClientFor } from '@/core/gateway/useGraphClient';
import type { RootStore } from '@/core/stores';

import type { ContractGift, Eligibility, EligibleLine, GiftSearch } from './types';

declare module '@/core/stores' {
  interface Stores {
    gigaDonStore: GigaDonStore;
  }
}

const documents = () => import('./documents');

interface GivenData {
  contracts: ContractGift[];
  /** What each of these lines had given before. */
  before: number[];
}

/** Whether the person may give data to an association, what their lines can give, and the gift that they make. */
export class GigaDonStore {
  static readonly persisted = ['data'];

  readonly eligibility: Fetched<Eligibility>;
  readonly gifts: Fetched<GiftSearch>;
  private readonly sendings: SendingByKey<void, GivenData>;
  /** Undefined until the person changes the selection. Ids outlast a reload of the lines. */
  private selectedIds: EligibleLine['idContrat'][] | undefined = undefined;

  constructor(private readonly root: RootStore) {
    const { kaleon } = root;
    this.eligibility = new Fetched(kaleon, 'fetchEligibilityData');
    this.gifts = new Fetched(kaleon, 'fetchGigaGiftData');
    this.sendings = new SendingByKey(kaleon, 'GigaDonation', () =>
      keptAs('gift', (given) => this.follow(given)),
    );
    makeAutoObservable<this, 'sendings' | 'root' | 'selectedIds'>(this, {
      eligibility: false,
      gifts: false,
      sending: false,
      sendings: false,
      root: false,
      selectedIds: observableRef,
    });
  }

  /**
   * Of all lines together: the operator counts them as one gift. It is made when it is first asked for, since the store
   * is there before the record of what an earlier run has sent.
   */
  get sending(): Sending<void, GivenData> {
    return this.sendings.at('');
  }

  get data(): Eligibility | undefined {
    return this.eligibility.value;
  }

  set data(kept: Eligibility | undefined) {
    this.eligibility.restore(kept);
  }

  get isEligible(): boolean {
    return !!this.data?.eligible;
  }

  get dataFetched(): boolean {
    return this.gifts.value !== undefined;
  }

  get hasFailed(): boolean {
    return this.eligibility.hasFailed || (this.isEligible && this.gifts.hasFailed);
  }

  // What can be given

  get donsDeGiga() {
    return this.gifts.value?.donsDeGiga?.[0];
  }

  get distributableVolume(): number {
    return this.donsDeGiga?.volumeDistribuable ?? 0;
  }

  get distributedVolume(): number {
    return this.donsDeGiga?.volumeDistribue ?? 0;
  }

  get globalBoostVolume(): number {
    return this.donsDeGiga?.volumeboosteGlobal ?? 0;
  }

  get nextDonationDate(): string {
    return this.donsDeGiga?.dateProchainDon ?? '';
  }

  get maximalDuration(): number {
    return this.donsDeGiga?.dureeDonMaximale || 1;
  }

  get hasVolumeToDistribute(): boolean {
    return this.distributableVolume > 0;
  }

  get hasVolumeToBoost(): boolean {
    return this.globalBoostVolume > 0;
  }

  get isBoostWithPossibleDon(): boolean {
    return this.hasVolumeToBoost && this.hasVolumeToDistribute;
  }

  get isBoostWithoutPossibleDon(): boolean {
    return this.hasVolumeToBoost && !this.hasVolumeToDistribute;
  }

  // The lines

  get lines(): EligibleLine[] {
    return this.donsDeGiga?.contratsEligibles ?? [];
  }

  get linesEligibleList(): EligibleLine[] {
    return this.lines.filter(({ volumeDistribuable }) => (volumeDistribuable ?? 0) > 0);
  }

  get linesWithVolumeBoosted(): EligibleLine[] {
    return this.lines.filter(({ volumebooste }) => (volumebooste ?? 0) > 0);
  }

  get linesWithVolumeNewContract(): EligibleLine[] {
    return this.linesEligibleList.filter(({ volumeNouveauContrat }) => (volumeNouveauContrat ?? 0) > 0);
  }

  get totalBoostVolume(): number {
    return this.linesWithVolumeBoosted.reduce((total, { volumebooste }) => total + (volumebooste ?? 0), 0);
  }

  /** Every line that can give, until the person changes the selection. */
  get selectedLinesEligibleList(): EligibleLine[] {
    const lines = this.linesEligibleList;
    return this.selectedIds?.flatMap((id) => lines.filter(({ idContrat }) => idContrat === id)) ?? lines;
  }

  toggleLine({ idContrat }: EligibleLine): void {
    const ids = this.selectedLinesEligibleList.map((line) => line.idContrat);
    this.selectedIds = ids.includes(idContrat) ? ids.filter((id) => id !== idContrat) : [...ids, idContrat];
  }

  resetSelection(): void {
    this.selectedIds = undefined;
  }

  // Requests

  /** For every visit and every retry. Never rejects. */
  async fetchAllGigaDonData(client: GraphClient, id: string): Promise<void> {
    if (!id) return;
    await this.fetchEligibilityData(client, id);
    if (this.isEligible) await this.fetchGigaGiftData(client, id);
  }

  /** After a gift: both at once, since whoever has given may not be eligible any more. */
  refetch(client: GraphClient, id: string): Promise<unknown> {
    return Promise.all([this.fetchEligibilityData(client, id), this.fetchGigaGiftData(client, id)]);
  }

  private fetchEligibilityData(client: GraphClient, id: string): Promise<boolean> {
    return this.eligibility.load(async () => {
      const query = (await documents()).CONSULTER_ELIGIBILITE_DON_GIGA;
      // A response without it changes nothing: whoever isn't known to be eligible can't give.
      const known = this.data ?? {};
      return ask(client, { query, variables: { id } }, (data) => data.consulterEligibiliteDonGiga ?? known);
    });
  }

  private fetchGigaGiftData(client: GraphClient, id: string): Promise<boolean> {
    return this.gifts.load(async () => {
      const { giftsIn, RECHERCHER_DONS_DE_GIGA: query } = await documents();
      return ask(client, { query, variables: { id } }, giftsIn);
    });
  }

  /** Sends a gift, once: nothing more can be given until the volumes have been read again. */
  give(
    client: GraphClient,
    noPersonne: string,
    contrats: ContractGift[],
    telling?: Pick<Following<void>, 'isThere' | 'news'>,
  ): Promise<SendingResult<void>> {
    const before = contrats.map(({ idContrat }) => this.givenBy(idContrat));
    return this.sending.send(async () => (await documents()).sendGift(client, { contrats, noPersonne }), {
      ...this.follow({ contracts: contrats, before }),
      ...telling,
    });
  }

  private follow(about: GivenData): Followed<GivenData> {
    const { contracts, before } = about;
    return {
      about,
      changes: [this.eligibility, this.gifts],
      read: () => this.refetch(graphClientFor(this.root), this.root.authStore.idPerson),
      isBooked: () =>
        this.dataFetched &&
        contracts.every(({ idContrat }, index) => this.givenBy(idContrat) > before[index]!),
    };
  }

  /** A line that is listed no more can't give again. NaN when it may be missing for a failure. */
  private givenBy(id: string): number {
    const line = this.lines.find(({ idContrat }) => idContrat === id);
    if (line) return line.volumeDistribue ?? 0;
    return hasFailedField(this.donsDeGiga, 'contratsEligibles') ? NaN : Infinity;
  }

  forgetKeptAnswers(): void {
    this.eligibility.reset();
    this.gifts.reset();
    this.resetSelection();
  }

  reset(): void {
    this.forgetKeptAnswers();
    this.sending.reset();
  }
}
