import { ask } from '@/core/gateway/ask';
import { CONSULTER_CONTRAT_PERSONNALISATION } from '@/core/gateway/documents/contracts';
import { hasFailedField } from '@/core/gateway/failedItems';
import { FetchedByKey } from '@/core/gateway/FetchedByKey';
import type { GraphClient } from '@/core/gateway/GraphClient';
import { OrderByKey } from '@/core/gateway/OrderByKey';
import type { Tracer } from '@/core/gateway/settle';
import type { Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import type { KnownContract } from '@/core/utils/contracts';

/** What the holder says of a line: their own name for it, and whether a child uses it. */
interface Personalization {
  isChildLine?: Maybe<boolean>;
  personalizedName?: Maybe<string>;
}

const personalizationOf = ({ personnalisationContrat: given }: Contract): Personalization => ({
  isChildLine: given?.enfant,
  personalizedName: given?.nom,
});

/** What the holder calls each line, by contract. */
export class LineNames {
  readonly entries: FetchedByKey<Personalization>;
  /** What the holder has sent of each line, by contract. */
  readonly saving: OrderByKey<boolean>;
  /** The lines that were named in this run: contracts that were asked for earlier have the old names. */
  private readonly renamed = new Set<string>();

  constructor(tracer: Tracer) {
    this.entries = new FetchedByKey(tracer, 'fetchPersonalizedContracts');
    this.saving = new OrderByKey(tracer, 'handleChangeLineName');
  }

  of(contract: Maybe<Contract>): Personalization | undefined {
    return this.entries.at(contract?.id ?? '').value;
  }

  hasFailed({ id }: KnownContract): boolean {
    return this.entries.at(id).hasFailed;
  }

  /** They come with the contracts. Only those that failed, or were changed meanwhile, are asked for. */
  async load(client: GraphClient, contracts: KnownContract[]): Promise<void> {
    const isKnown = (contract: KnownContract) =>
      contract.personnalisationContrat !== undefined &&
      !hasFailedField(contract, 'personnalisationContrat') &&
      !this.renamed.has(contract.id);
    for (const contract of contracts.filter(isKnown))
      this.entries.at(contract.id).set(personalizationOf(contract));
    const others = contracts.filter((contract) => !isKnown(contract));
    await Promise.all(others.map(({ id }) => this.reload(client, id)));
  }

  /** The last known name stays when this fails. */
  reload(client: GraphClient, contractId: string): Promise<boolean> {
    const request = { query: CONSULTER_CONTRAT_PERSONNALISATION, variables: { contractId } };
    return this.entries.at(contractId).reload(() =>
      // A line that the holder has said nothing of has no record.
      ask(client, request, ({ consulterContrat }) => personalizationOf(consulterContrat ?? {})),
    );
  }

  /** Takes over what the operator has accepted. */
  set(contractId: string, name: Personalization): void {
    this.renamed.add(contractId);
    this.entries.at(contractId).set(name);
  }

  reset(): void {
    this.entries.reset();
    this.renamed.clear();
  }

  /** The form in which installed applications hold them. */
  get stored(): (Personalization & { contractId: string })[] {
    return [...this.entries.values].map(([contractId, name]) => ({ contractId, ...name }));
  }

  set stored(contracts) {
    for (const { contractId, ...name } of contracts) this.entries.at(contractId).restore(name);
  }
}
