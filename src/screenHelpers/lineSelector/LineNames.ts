import { makeAutoObservable } from 'mobx';

import { ask } from '@/core/gateway/ask';
import { CONSULTER_CONTRAT_PERSONNALISATION } from '@/core/gateway/documents/contracts';
import { hasFailedIn } from '@/core/gateway/failedItems';
import { FetchedByKey } from '@/core/gateway/FetchedByKey';
import type { GraphClient } from '@/core/gateway/GraphClient';
import { SendingByKey } from '@/core/gateway/SendingByKey';
import type { RootStore, Stores } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import { UserRight } from '@/core/UserRight';
import type { KnownContract } from '@/core/utils/contracts';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';

/** What the holder says of a line: their own name for it, and whether a child uses it. */
interface Personalization {
  isChildLine?: Maybe<boolean>;
  personalizedName?: Maybe<string>;
}

interface PersonalizedContract extends Personalization {
  contractId: string;
}

const personalizationOf = ({ personnalisationContrat: given }: Contract): Personalization => ({
  isChildLine: given?.enfant,
  personalizedName: given?.nom,
});

/** Whether the name failed, or whether a child uses the line: they are sent together, so both must be known. */
const isLost = (contract: Maybe<Contract>): boolean =>
  hasFailedIn(contract, 'personnalisationContrat', 'enfant') ||
  hasFailedIn(contract, 'personnalisationContrat', 'nom');

/** What each line is called. */
export class LineNames {
  /** What the holder says of each line, by contract. */
  readonly entries: FetchedByKey<Personalization>;
  /** What they have sent of it. */
  readonly saving: SendingByKey<boolean>;
  /** The lines that were named in this run: contracts that were asked for earlier have the old names. */
  private readonly renamed = new Set<string>();

  constructor(private readonly rootStore: RootStore) {
    this.entries = new FetchedByKey(rootStore.kaleon, 'fetchPersonalizedContracts');
    this.saving = new SendingByKey(rootStore.kaleon, 'handleChangeLineName');
    makeAutoObservable<this, 'renamed' | 'rootStore'>(
      this,
      { entries: false, renamed: false, rootStore: false, saving: false },
      { autoBind: true },
    );
  }

  private get lines(): Stores['lineSelectoreStore'] {
    return this.rootStore.lineSelectoreStore;
  }

  private of(contract: Maybe<Contract>): Personalization | undefined {
    return this.entries.at(contract?.id ?? '').value;
  }

  get personalizedContracts(): PersonalizedContract[] {
    return [...this.entries.values].map(([contractId, name]) => ({ contractId, ...name }));
  }

  get _personalizedContracts(): PersonalizedContract[] {
    return this.personalizedContracts;
  }

  set _personalizedContracts(contracts: PersonalizedContract[]) {
    for (const { contractId, ...name } of contracts) this.entries.at(contractId).restore(name);
  }

  get haveNamesFailed(): boolean {
    return !!this.lines.contracts?.some(({ id }) => this.entries.at(id).hasFailed);
  }

  /** They come with the contracts. Only those that failed, or were changed meanwhile, are asked for. */
  async fetchPersonalizedContracts(client: GraphClient): Promise<void> {
    const isKnown = (contract: KnownContract) =>
      contract.personnalisationContrat !== undefined && !isLost(contract) && !this.renamed.has(contract.id);
    const contracts = this.lines.contracts ?? [];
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
      ask(client, request, ({ consulterContrat }) =>
        isLost(consulterContrat) ? null : personalizationOf(consulterContrat ?? {}),
      ),
    );
  }

  /** Takes over what the operator has accepted. */
  set(contractId: string, name: Personalization): void {
    this.renamed.add(contractId);
    this.entries.at(contractId).set(name);
  }

  get personalizedCurrentContratName(): Maybe<string> {
    return this.of(this.lines.currentContract)?.personalizedName;
  }

  /** The holder gave the current line no name, as far as the operator has said so. */
  get isCurrentContractUnnamed(): boolean {
    const known = this.of(this.lines.currentContract);
    return !!known && !known.personalizedName;
  }

  hasChildLine(contract: Maybe<Contract> = this.lines.currentContract): boolean {
    return this.of(contract)?.isChildLine ?? false;
  }

  /**
   * What a line is called. Only its holder sees the name that they gave it, or the label of its offer; with a
   * label at hand, the name leaves its place to the number, since both are shown one above the other.
   */
  getLineNameOrNumber(contract: Maybe<Contract>, canBeNumber = true, label?: Maybe<string>): Maybe<string> {
    const number = nationalizeAndSpace(contract?.numeroTel);
    if (this.lines.clientCategory === UserRight.HOLDER) {
      const name = this.of(contract)?.personalizedName;
      if (name) return (label && number) || name;
      if (label) return label;
    }
    return canBeNumber ? number : undefined;
  }

  reset(): void {
    this.entries.reset();
    this.renamed.clear();
  }
}
