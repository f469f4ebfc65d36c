import { makeAutoObservable, observableShallow } from 'mobx';

import { getUrl } from '@/core/config/urls';
import { ask } from '@/core/gateway/ask';
import { CONSULTER_OPTION, OFFRES_ADDITIONNELLES } from '@/core/gateway/documents/contracts';
import type { DescribedProduct } from '@/core/gateway/documents/contracts';
import { Fetched } from '@/core/gateway/Fetched';
import { FetchedByKey } from '@/core/gateway/FetchedByKey';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { HttpClient } from '@/core/http/httpClient';
import type { RootStore } from '@/core/stores';
import type { Answered } from '@/core/types/Answered';
import type { AdditionalOffer, Contract } from '@/core/types/contract';

/** Something that helps to control what a child's line uses, on offer or held already. */
export type ChildModeOffer = Pick<
  AdditionalOffer,
  'idOffre' | 'libelleCommercial' | 'montantPayeTTC' | 'statut'
>;

/** An article of the operator's magazine. */
export type Article = Answered<{
  title: string;
  redirect_url: string;
  redirect_label: string;
  thumbnail: Answered<{ public_url: string }>;
}>;

type Articles = Answered<{ articles: Answered<{ items: Article[] }> }>;

/** Only offers for a child's line have a category. */
const forChildren = (offers: AdditionalOffer[]): ChildModeOffer[] =>
  offers.filter(({ categorie }) => categorie);

const codesOf = (offers: ChildModeOffer[]): string =>
  offers.flatMap(({ idOffre }) => idOffre || []).join(',');

/** What the screens for a child's line show beside it: offers that help to control its use, and articles. */
export class ChildMode {
  /** The offers that contracts have beside their plans. */
  readonly offers: FetchedByKey<AdditionalOffer[]>;
  /** What the catalogue says of some offers, by their codes. */
  private readonly descriptions: FetchedByKey<DescribedProduct[]>;
  readonly articles: Fetched<Article[]>;
  /** The window that explains the child mode is open. */
  openChildModeModal = false;
  /** The screen of lines is to show its section for children. */
  scrollToChildModeSection = false;
  /** The contracts whose child mode was explained already, by person. */
  configured = new Map<string, string[]>();

  constructor(private readonly rootStore: RootStore) {
    this.offers = new FetchedByKey(rootStore.kaleon, 'fetchAdditionalOffers');
    this.descriptions = new FetchedByKey(rootStore.kaleon, 'fetchChildOptionsDescriptions');
    this.articles = new Fetched(rootStore.kaleon, 'fetch ContentEditor Articles');
    makeAutoObservable<this, 'rootStore' | 'descriptions'>(
      this,
      {
        rootStore: false,
        offers: false,
        descriptions: false,
        articles: false,
        configured: observableShallow,
      },
      { autoBind: true },
    );
  }

  /** What can be added to a line comes before what it has. */
  offersFor({ id, offresAdditionnellesSouscriptibles: addable }: Contract): ChildModeOffer[] {
    return forChildren([...(addable?.offresAdditionnelles ?? []), ...(this.offers.at(id ?? '').value ?? [])]);
  }

  loadOffers(client: GraphClient, idContrat: string): Promise<boolean> {
    return this.offers
      .at(idContrat)
      .load(() =>
        ask(
          client,
          { query: OFFRES_ADDITIONNELLES, variables: { idContrat } },
          (data) => data.offresAdditionnelles?.offresAdditionnelles ?? [],
        ),
      );
  }

  descriptionsOf(offers: ChildModeOffer[]): Fetched<DescribedProduct[]> {
    return this.descriptions.at(codesOf(offers));
  }

  async loadDescriptions(client: GraphClient, offers: ChildModeOffer[]): Promise<void> {
    const listGencod = codesOf(offers);
    if (!listGencod) return;
    const request = { query: CONSULTER_OPTION, variables: { listGencod } };
    await this.descriptionsOf(offers).load(() =>
      ask(client, request, (data) => data.catalogue_consulterProduit?.produits ?? []),
    );
  }

  /** For every visit: the magazine may have new ones. */
  async fetchContentEditorArticles(httpClient: HttpClient): Promise<void> {
    await this.articles.reload(async () => {
      const { data } = await httpClient.get<Articles>(getUrl({ key: 'contentEditorArticles' }).url);
      return data?.articles?.items ?? [];
    });
  }

  // The contracts whose child mode was explained to the person

  private get explained(): string[] {
    return this.configured.get(this.rootStore.authStore.idPerson) ?? [];
  }

  hasConfiguredContractChildMode(contractId: string): boolean {
    return this.explained.includes(contractId);
  }

  setListConfiguredContractChildMode(contractId: string): void {
    const { idPerson } = this.rootStore.authStore;
    if (!idPerson || this.hasConfiguredContractChildMode(contractId)) return;
    this.configured.set(idPerson, [...this.explained, contractId]);
  }

  removeConfiguredChildMode(contractId: string): void {
    const others = this.explained.filter((id) => id !== contractId);
    if (others.length > 0) this.configured.set(this.rootStore.authStore.idPerson, others);
    else this.configured.delete(this.rootStore.authStore.idPerson);
  }

  reset(): void {
    this.openChildModeModal = false;
    this.scrollToChildModeSection = false;
    this.offers.reset();
    this.descriptions.reset();
    this.articles.reset();
  }
}
