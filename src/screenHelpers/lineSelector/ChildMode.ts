import { makeAutoObservable, observableShallow } from 'mobx';

import { getUrl } from '@/core/config/urls';
import { ask } from '@/core/gateway/ask';
import { CONSULTER_OPTION, OFFRES_ADDITIONNELLES } from '@/core/gateway/documents/contracts';
import type { DescribedProduct } from '@/core/gateway/documents/contracts';
import { withFailuresOf } from '@/core/gateway/failedItems';
import { Fetched } from '@/core/gateway/Fetched';
import { FetchedByKey } from '@/core/gateway/FetchedByKey';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { HttpClient } from '@/core/http/httpClient';
import type { RootStore } from '@/core/stores';
import type { Answered, Maybe } from '@/core/types/Answered';
import type { AdditionalOffer } from '@/core/types/contract';

/** Something that helps to control what a child's line uses, on offer or held already. */
export type ChildModeOffer = Pick<
  AdditionalOffer,
  'idOffre' | 'libelleCommercial' | 'montantPayeTTC' | 'statut'
> & {
  /** What the catalogue says of it; empty as long as that isn't known. */
  short_description: string;
};

/** An article of the operator's magazine. */
export type Article = Answered<{
  title: string;
  redirect_url: string;
  redirect_label: string;
  thumbnail: Answered<{ public_url: string }>;
}>;

type Articles = Answered<{ articles: Answered<{ items: Article[] }> }>;

/** Only offers for a child's line have a category. */
const getValidAdditionnalOffers = (offers: Maybe<AdditionalOffer[]>): AdditionalOffer[] =>
  offers?.filter(({ categorie }) => categorie) ?? [];

/** In the cockpit. */
const shortLength = 3;

/** What the screens for a child's line show beside it: offers that help to control its use, and articles. */
export class ChildMode {
  /** The offers that contracts have beside their plans. */
  readonly additionalOffers: FetchedByKey<AdditionalOffer[]>;
  /** What the catalogue says of some offers, by their codes. */
  private readonly descriptions: FetchedByKey<DescribedProduct[]>;
  readonly articlesChildMode: Fetched<Article[]>;
  /** The window that explains the child mode is open. */
  openChildModeModal = false;
  /** The screen of lines is to show its section for children. */
  scrollToChildModeSection = false;
  /** The contracts whose child mode was explained already, by person. */
  _configuredChildModeList = new Map<string, string[]>();

  constructor(private readonly rootStore: RootStore) {
    this.additionalOffers = new FetchedByKey(rootStore.kaleon, 'fetchAdditionalOffers');
    this.descriptions = new FetchedByKey(rootStore.kaleon, 'fetchChildOptionsDescriptions');
    this.articlesChildMode = new Fetched(rootStore.kaleon, 'fetch ContentEditor Articles');
    makeAutoObservable<this, 'rootStore' | 'descriptions'>(
      this,
      {
        rootStore: false,
        additionalOffers: false,
        descriptions: false,
        articlesChildMode: false,
        _configuredChildModeList: observableShallow,
      },
      { autoBind: true },
    );
  }

  // Offers

  /** Of the current line: what can be added to it comes before what it has. */
  private calculateListOfAdditionnalOfferChildMode(): AdditionalOffer[] {
    const line = this.rootStore.lineSelectoreStore.currentContract;
    if (!line) return [];
    return [
      ...getValidAdditionnalOffers(line.offresAdditionnellesSouscriptibles?.offresAdditionnelles),
      ...getValidAdditionnalOffers(this.getAdditionalOfferByContract(line.id)),
    ];
  }

  get offresAdditionnellesChildMode(): ChildModeOffer[] {
    const described = this.optionsDescriptions.value;
    return this.calculateListOfAdditionnalOfferChildMode().map((offer) =>
      withFailuresOf(offer, {
        ...offer,
        short_description:
          described?.find(({ gencode }) => gencode === offer.idOffre)?.short_description ?? '',
      }),
    );
  }

  /** `isShort` takes the first ones. */
  getListOfAdditionnalOfferChildMode(isShort: boolean): ChildModeOffer[] {
    return this.offresAdditionnellesChildMode.slice(0, isShort ? shortLength : undefined);
  }

  getAdditionalOfferByContract(contractId: string): AdditionalOffer[] | undefined {
    return this.additionalOffers.at(contractId).value;
  }

  loadAdditionalOffers(client: GraphClient, idContrat: string): Promise<boolean> {
    return this.additionalOffers
      .at(idContrat)
      .load(() =>
        ask(
          client,
          { query: OFFRES_ADDITIONNELLES, variables: { idContrat } },
          (data) => data.offresAdditionnelles?.offresAdditionnelles ?? [],
        ),
      );
  }

  private get listGencod(): string {
    return this.calculateListOfAdditionnalOfferChildMode()
      .flatMap(({ idOffre }) => idOffre || [])
      .join(',');
  }

  /** What the catalogue says of the current line's offers. */
  get optionsDescriptions(): Fetched<DescribedProduct[]> {
    return this.descriptions.at(this.listGencod);
  }

  async fetchOptionsDescriptions(client: GraphClient): Promise<void> {
    const { listGencod } = this;
    if (!listGencod) return;
    const request = { query: CONSULTER_OPTION, variables: { listGencod } };
    await this.descriptions
      .at(listGencod)
      .load(() => ask(client, request, (data) => data.catalogue_consulterProduit?.produits ?? []));
  }

  // Articles

  /** For every visit: the magazine may have new ones. */
  async fetchContentEditorArticles(httpClient: HttpClient): Promise<void> {
    await this.articlesChildMode.reload(async () => {
      const { data } = await httpClient.get<Articles>(getUrl({ key: 'contentEditorArticles' }).url);
      return data?.articles?.items ?? [];
    });
  }

  // The contracts whose child mode was explained to the person

  get configuredChildModeList(): string[] {
    return this._configuredChildModeList.get(this.rootStore.authStore.idPerson) ?? [];
  }

  hasConfiguredContractChildMode(contractId: string): boolean {
    return this.configuredChildModeList.includes(contractId);
  }

  setListConfiguredContractChildMode(contractId: string): void {
    const { idPerson } = this.rootStore.authStore;
    if (!idPerson || this.hasConfiguredContractChildMode(contractId)) return;
    this._configuredChildModeList.set(idPerson, [...this.configuredChildModeList, contractId]);
  }

  removeConfiguredChildMode(contractId: string): void {
    const { idPerson } = this.rootStore.authStore;
    const others = this.configuredChildModeList.filter((id) => id !== contractId);
    if (others.length > 0) this._configuredChildModeList.set(idPerson, others);
    else this._configuredChildModeList.delete(idPerson);
  }

  reset(): void {
    this.openChildModeModal = false;
    this.scrollToChildModeSection = false;
    this.additionalOffers.reset();
    this.descriptions.reset();
    this.articlesChildMode.reset();
  }
}
