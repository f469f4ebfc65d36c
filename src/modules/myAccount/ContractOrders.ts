import { makeAutoObservable } from 'mobx';

import { Fetched } from '@/core/gateway/Fetched';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { Tracer } from '@/core/gateway/settle';
import type { Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import { formatDay } from '@/core/utils/dates';

import * as rules from './rules';
import type { ContractDocument, ContractOrder, ContractPapers } from './types';

/** The papers that came with each order, and the signed contract. */
export class ContractOrders {
  readonly papers: Fetched<ContractPapers>;

  constructor(
    tracer: Tracer,
    private readonly contracts: () => Contract[],
  ) {
    this.papers = new Fetched(tracer, 'fetchContractDocuments');
    makeAutoObservable<this, 'contracts'>(this, { contracts: false, papers: false }, { autoBind: true });
  }

  fetchContractDocuments(client: GraphClient, id: string): Promise<boolean> {
    return this.papers.reload(async () => (await import('./requests')).askPapers(client, id));
  }

  get contractDocuments(): ContractDocument[] {
    return this.papers.value?.documents ?? [];
  }

  get contractOrders(): ContractOrder[] {
    return this.papers.value?.orders ?? [];
  }

  get filteredContractOrders(): ContractOrder[] {
    return this.contractOrders.filter((order) => rules.isListed(order, this.contractDocuments));
  }

  getTitleByOrder(order: ContractOrder): string {
    const elements = order.offresAchetees?.[0]?.elementsCommandes;
    return elements?.find(({ type }) => type === 'OFFRE_PRINCIPALE')?.libelleCommercial ?? '';
  }

  getPurchaseTypeByOrder(order: ContractOrder): string {
    return order.offresAchetees?.[0]?.type ?? '';
  }

  getActorTypeByOrder(order: ContractOrder): string {
    return order.acteurCreateur?.type ?? '';
  }

  getDateByOrder(order: ContractOrder): string {
    return formatDay(order.dateEnregistrement);
  }

  getPhoneNumberByOrder(order: ContractOrder): string {
    return this.contracts().find(({ id }) => id === rules.contractIdOf(order))?.numeroTel ?? '';
  }

  getContractDocumentsByOrderId(orderId: Maybe<string>, isContratTKO = false): ContractDocument[] {
    const documents = this.contractDocuments;
    return isContratTKO ? rules.signedContractsIn(documents) : rules.documentsOfOrder(documents, orderId);
  }

  getContractDocumentsLengthByOrderId(orderId: Maybe<string>): number {
    return this.getContractDocumentsByOrderId(orderId).length;
  }
}
