import { runInAction } from 'mobx';

import { getUrl } from '@/core/config/urls';
import { CONSULTER_OPTION } from '@/core/gateway/documents/contracts';
import type { DescribedProduct } from '@/core/gateway/documents/contracts';
import { ask } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { HttpClient } from '@/core/http/httpClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import type { Answered } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';

import { getValidAdditionalSubscribableOffers, getValidAdditionnalOffers } from './childModeOffers';
import type { Article, DescribedOffer } from './childModeOffers';
import type { FetchAdditionalOffers, HeldOffers } from './fetchAdditionalOffers';
import { OrderedLines } from './OrderedLines';

type Articles = Answered<{ articles: Answered<{ items: Article[] }> }>;

const noOffers = (): Map<string, HeldOffers> => new Map();

/** What the screens for a child's line show beside it: offers that help to control its use, and articles. */
export abstract class ChildModeLines extends OrderedLines {
  /** The offers that contracts have beside their plans, by the contract's id. */
  additionalOffers = noOffers();
  isAdditionnalOfferFetched = false;
  /** The list that was last worked out. */
  offresAdditionnellesChildMode: DescribedOffer[] = [];
  readonly optionDescriptions = new Fetched<DescribedProduct[]>(
    this.rootStore.kaleon,
    'fetchChildOptionsDescriptions',
  );
  readonly articles = new Fetched<Article[]>(this.rootStore.kaleon, 'fetch ContentEditor Articles');
  /** The window that explains the child mode is open. */
  openChildModeModal = false;
  /** The screen of lines is to show its section for children. */
  scrollToChildModeSection = false;
  /** The contracts whose child mode was explained already, by person. */
  _configuredChildModeList = new Map<string, string[]>();

  readonly getValidAdditionalSubscribableOffers = getValidAdditionalSubscribableOffers;
  readonly getValidAdditionnalOffers = getValidAdditionnalOffers;

  /** The signed contracts, with what can be added to them. */
  get additionalSubscribableOffers(): Contract[] {
    return this.person?.contratsSignes?.items ?? [];
  }

  getAdditionalOfferByContract(contractId: string): HeldOffers | undefined {
    return this.additionalOffers.get(contractId);
  }

  /** Works out the list for a contract: what can be added to it, then what it has. */
  calculateListOfAdditionnalOfferChildMode(contractId: string): void {
    const held = this.getAdditionalOfferByContract(contractId)?.offresAdditionnelles?.offresAdditionnelles;
    const descriptions = new Map(
      this.optionDescriptions.value?.map((option) => [option?.gencode, option?.short_description]),
    );
    this.offresAdditionnellesChildMode = [
      ...getValidAdditionalSubscribableOffers(this.additionalSubscribableOffers, contractId),
      ...getValidAdditionnalOffers(held),
    ].map((offer) => ({ ...offer, short_description: descriptions.get(offer.idOffre) ?? '' }));
  }

  getListOfAdditionnalOfferChildMode(isShort: boolean): DescribedOffer[] {
    return isShort ? this.offresAdditionnellesChildMode.slice(0, 3) : this.offresAdditionnellesChildMode;
  }

  /** Asks, once for each load, for the offers that every contract has. One that fails has no entry. */
  async loadAdditionalOffers(
    client: GraphClient,
    fetchOffers: FetchAdditionalOffers,
    kaleon: KaleonHandler,
  ): Promise<void> {
    if (this.isAdditionnalOfferFetched) return;
    const isLasting = this.rootStore.signOuts.watch();
    const offers = noOffers();
    await Promise.all(
      (this.contracts ?? []).map(async ({ id }) => {
        const { data, error } = await fetchOffers(id, client);
        if (data) offers.set(id, data);
        if (error && isLasting()) {
          kaleon.traceError(error, `fetchAdditionalOffers from LineSelectoreStore contract id: ${id}`);
        }
      }),
    );
    // The next person's offers are asked for anew.
    if (!isLasting()) return;
    runInAction(() => {
      this.additionalOffers = offers;
      this.isAdditionnalOfferFetched = true;
    });
  }

  /** Asks the catalogue about the offers of the list, which shows the answer when it is next worked out. */
  async fetchOptionsDescriptions(client: GraphClient): Promise<void> {
    const listGencod = this.offresAdditionnellesChildMode.flatMap(({ idOffre }) => idOffre || []).join(',');
    if (!listGencod) return;
    const request = { query: CONSULTER_OPTION, variables: { listGencod } };
    await this.optionDescriptions.reload(() =>
      ask(client, request, (data) => data.catalogue_consulterProduit?.produits),
    );
  }

  get articlesChildMode(): Article[] {
    return this.articles.value ?? [];
  }

  /** For every visit: the magazine may have new ones. */
  async fetchContentEditorArticles(httpClient: HttpClient): Promise<void> {
    await this.articles.reload(async () => {
      const { data } = await httpClient.get<Articles>(getUrl({ key: 'contentEditorArticles' }).url);
      return data?.articles?.items ?? [];
    });
  }

  // The contracts whose child mode was explained to the person

  get configuredChildModeList(): string[] {
    return this._configuredChildModeList.get(this.rootStore.authStore.idPerson) ?? [];
  }

  set configuredChildModeList(ids: string[]) {
    const { idPerson } = this.rootStore.authStore;
    if (idPerson) this._configuredChildModeList.set(idPerson, ids);
  }

  hasConfiguredContractChildMode(contractId: string): boolean {
    return this.configuredChildModeList.includes(contractId);
  }

  setListConfiguredContractChildMode(contractId: string): void {
    if (this.hasConfiguredContractChildMode(contractId)) return;
    this.configuredChildModeList = [...this.configuredChildModeList, contractId];
  }

  removeConfiguredChildMode(contractId: string): void {
    const others = this.configuredChildModeList.filter((id) => id !== contractId);
    if (others.length > 0) this.configuredChildModeList = others;
    else this._configuredChildModeList.delete(this.rootStore.authStore.idPerson);
  }

  protected resetChildMode(): void {
    this.openChildModeModal = false;
    this.scrollToChildModeSection = false;
    this.additionalOffers = noOffers();
    this.offresAdditionnellesChildMode = [];
    this.isAdditionnalOfferFetched = false;
    this.articles.reset();
    this.optionDescriptions.reset();
  }
}
