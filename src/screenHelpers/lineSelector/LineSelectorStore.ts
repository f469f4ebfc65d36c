import { computed, observableRef, observableShallow, runInAction } from 'mobx';

import { CONSULTER_CONTRAT_PERSONNALISATION } from '@/core/gateway/documents/contracts';
import type { GraphClient } from '@/core/gateway/GraphClient';
import { makeObservableWithParents } from '@/core/makeObservableWithParents';
import { StoreStatus } from '@/core/StoreStatus';
import type { RootStore } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import type { Person } from '@/core/types/person';
import { UserRight } from '@/core/UserRight';
import type { UserRightSolvanta } from '@/core/UserRight';
import type { BoxInfo } from '@/core/utils/boxes';
import { is4Gor5GKey, isMobile } from '@/core/utils/lineTypes';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';

import { ChildModeLines } from './ChildModeLines';
import { rightOn, toSolvanta } from './rights';

declare module '@/core/stores' {
  interface Stores {
    lineSelectoreStore: LineSelectorStore;
  }
}

/** What the holder says of a line: their own name for it, and whether a child uses it. */
export interface PersonalizedContract {
  contractId: string;
  isChildLine?: Maybe<boolean>;
  personalizedName?: Maybe<string>;
}

async function askPersonalization(
  client: GraphClient,
  contractId: string,
): Promise<PersonalizedContract | undefined> {
  const variables = { contractId };
  const { data, errors } = await client.query({ query: CONSULTER_CONTRAT_PERSONNALISATION, variables });
  if (errors && !data?.consulterContrat?.personnalisationContrat) return undefined;
  const { enfant, nom } = data?.consulterContrat?.personnalisationContrat ?? {};
  return { contractId, isChildLine: enfant, personalizedName: nom };
}

/** The person's lines, and the one that every screen shows. */
export class LineSelectorStore extends ChildModeLines {
  static readonly persisted = [
    '_contractOrder',
    '_person',
    '_personalizedContracts',
    '_linesOrder',
    '_configuredChildModeList',
  ];

  _personalizedContracts: PersonalizedContract[] = [];
  /** The last request for the name of some line failed. */
  haveNamesFailed = false;
  /** The line that a link asks for, until the person's lines are there. */
  deeplinkContractId: Maybe<string> = undefined;
  hasResetActiveIndex = false;

  constructor(rootStore: RootStore) {
    super(rootStore);
    makeObservableWithParents<this, 'rootStore' | 'extraElements'>(this, {
      rootStore: false,
      _person: observableRef,
      profilType: observableRef,
      _contractOrder: observableShallow,
      _configuredChildModeList: observableShallow,
      _linesOrder: observableRef,
      _personalizedContracts: observableRef,
      extraElements: observableRef,
      additionalOffers: observableRef,
      offresAdditionnellesChildMode: observableRef,
      // Sorted once for all who ask, also between two screens.
      lineSelectorListAll: computed({ keepAlive: true }),
    });
  }

  /** Takes the person's lines. The line on view stays, unless a link asks for another. */
  set lineSelectorData(person: Maybe<Person>) {
    this.person = person;
    const asked = this.findOwn(this.deeplinkContractId)?.id;
    this.deeplinkContractId = undefined;
    // It stays, too, when it is among those that an answer lacks.
    if (asked || !this.currentContractId || !this.hasLostLines)
      this.currentContractId = asked ?? this.currentContractId;
  }

  /** After a failed load. The lines that an earlier run kept are shown, and one of them becomes the current one. */
  keepKnownLines(): void {
    this.storeStatus = StoreStatus.ERROR;
    if (this.person) this.lineSelectorData = this.person;
  }

  // The current line

  get isCurrentContractMobileNotKey(): boolean {
    return isMobile(this.currentContract) && !is4Gor5GKey(this.currentContract);
  }

  get profileRight(): UserRightSolvanta | undefined {
    return toSolvanta(rightOn(this.currentContract));
  }

  get boxInfo(): BoxInfo {
    return this.getBoxInfoFromContract(this.currentContract);
  }

  // Names

  get personalizedContracts(): PersonalizedContract[] {
    return this._personalizedContracts;
  }

  set personalizedContracts(contracts: PersonalizedContract[]) {
    this._personalizedContracts = contracts;
  }

  /**
   * A line whose request fails keeps the name that it had, and names that change meanwhile hold over the responses.
   * Throws the first failure once the others are kept.
   */
  async fetchPersonalizedContracts(client: GraphClient): Promise<void> {
    const known = this.personalizedContracts;
    const contracts = this.contracts ?? [];
    const isLasting = this.rootStore.signOuts.watch();
    const outcomes = await Promise.allSettled(contracts.map(({ id }) => askPersonalization(client, id)));
    const answers = outcomes.flatMap(
      (outcome, index) =>
        (outcome.status === 'fulfilled' ? outcome.value : undefined) ??
        this.findPersonalized(contracts[index]) ??
        [],
    );
    if (isLasting()) {
      runInAction(() => {
        if (known === this.personalizedContracts) this.personalizedContracts = answers;
        this.haveNamesFailed = outcomes.some((outcome) => outcome.status === 'rejected' || !outcome.value);
      });
    }
    const failure = outcomes.find((outcome) => outcome.status === 'rejected');
    if (failure) throw failure.reason;
  }

  private findPersonalized(contract: Maybe<Contract>): PersonalizedContract | undefined {
    return this.personalizedContracts.find(({ contractId }) => contractId === contract?.id);
  }

  get personalizedCurrentContratName(): Maybe<string> {
    return this.findPersonalized(this.currentContract)?.personalizedName;
  }

  /** The holder gave the current line no name, as far as the operator has said so. */
  get isCurrentContractUnnamed(): boolean {
    const known = this.findPersonalized(this.currentContract);
    return !!known && !known.personalizedName;
  }

  hasChildLine(contract: Maybe<Contract> = this.currentContract): boolean {
    return this.findPersonalized(contract)?.isChildLine ?? false;
  }

  /**
   * What a line is called. Only its holder sees the name that they gave it, or the label of its offer; with a
   * label at hand, the name leaves its place to the number, since both are shown one above the other.
   */
  getLineNameOrNumber(contract: Maybe<Contract>, canBeNumber = true, label?: Maybe<string>): Maybe<string> {
    const number = nationalizeAndSpace(contract?.numeroTel);
    if (this.clientCategory === UserRight.HOLDER) {
      const name = this.findPersonalized(contract)?.personalizedName;
      if (name) return (label && number) || name;
      if (label) return label;
    }
    return canBeNumber ? number : undefined;
  }

  /** Forgets the person. What is kept by person, or replaced with the next one's lines, stays. */
  reset(): void {
    this.resetLineSelectorData();
    this.resetCurrentContratId();
    this.resetExtraElements();
    this.resetChildMode();
    // The names that a customer gave to the lines may be those of their children.
    this._personalizedContracts = [];
    this._linesOrder = [];
    this.profilType = undefined;
    this.deeplinkContractId = undefined;
    this.storeStatus = StoreStatus.OFFLINE;
    this.hasResetActiveIndex = false;
    this.hasLostLines = false;
    this.hasOrderFailed = false;
    this.haveNamesFailed = false;
  }

  /** The lines' names and their order are the customer's own, and stay. */
  forgetKeptAnswers(): void {
    this.resetLineSelectorData();
    this.storeStatus = StoreStatus.OFFLINE;
  }
}
