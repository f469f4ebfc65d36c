import { makeAutoObservable, observableRef } from 'mobx';

import { StoreStatus } from '@/core/StoreStatus';
import type { RootStore } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import type { Person, UsedContracts } from '@/core/types/person';
import type { UserRightSolvanta } from '@/core/UserRight';
import type { BoxInfo } from '@/core/utils/boxes';
import { concatContract } from '@/core/utils/contracts';
import type { KnownContract } from '@/core/utils/contracts';
import { handOn } from '@/core/utils/handOn';

import { AccountLines } from './AccountLines';
import { ChildMode } from './ChildMode';
import { LineNames } from './LineNames';
import { LinesOrder } from './LinesOrder';
import { getBoxInfoFromContract } from './looks';
import { rightOn, toSolvanta } from './rights';

/** The person's lines, and the one on view. `createLineSelectorStore` adds what its parts tell of them. */
class LineSelectorStore {
  static readonly persisted = [
    '_contractOrder',
    '_person',
    '_personalizedContracts',
    '_linesOrder',
    '_configuredChildModeList',
  ];

  _person: Maybe<Person> = undefined;
  /** By whom the lines are held that the person only uses. */
  profilType: Maybe<UsedContracts> = undefined;
  storeStatus = StoreStatus.OFFLINE;
  /** The last answer lacks some of the lines, or all. */
  hasLostLines = false;
  /** The line that a link asks for, until the person's lines are there. */
  deeplinkContractId: Maybe<string> = undefined;

  readonly account: AccountLines;
  readonly names: LineNames;
  readonly order: LinesOrder;
  readonly childMode: ChildMode;

  private currentId: string | undefined = undefined;

  constructor(rootStore: RootStore) {
    this.account = new AccountLines(rootStore);
    this.names = new LineNames(rootStore);
    this.order = new LinesOrder(rootStore);
    this.childMode = new ChildMode(rootStore);
    makeAutoObservable(
      this,
      {
        account: false,
        names: false,
        order: false,
        childMode: false,
        _person: observableRef,
        profilType: observableRef,
      },
      { autoBind: true },
    );
  }

  // The lines

  get person(): Maybe<Person> {
    return this._person;
  }

  /** Takes the person's lines. The line on view stays, unless a link asks for another. */
  set lineSelectorData(person: Maybe<Person>) {
    this._person = person;
    const asked = this.findOwn(this.deeplinkContractId)?.id;
    this.deeplinkContractId = undefined;
    this.currentContractId = asked ?? this.currentContractId;
  }

  /** After a failed load. The lines that an earlier run kept are shown, and one of them becomes the current one. */
  keepKnownLines(): void {
    this.storeStatus = StoreStatus.ERROR;
    if (this.person) this.lineSelectorData = this.person;
  }

  setStoreStatus(status: StoreStatus): void {
    this.storeStatus = status;
  }

  /** The last load brought none of the lines, or not all. Those that were known stay. */
  get hasFailed(): boolean {
    return this.hasLostLines || this.storeStatus === StoreStatus.ERROR;
  }

  /** The signed contracts first; nothing as long as the person isn't known. */
  get contracts(): KnownContract[] | undefined {
    return this.person ? concatContract(this.person) : undefined;
  }

  // The line on view: the one place that says so, for every screen, link and order

  /** Its id; undefined before anything is known, empty when there is no line to look at. */
  get currentContractId(): string | undefined {
    return this.currentId;
  }

  /** Takes any contract of the person, also one that the lists lack. Without an id, the first line is meant. */
  set currentContractId(wanted: Maybe<string>) {
    const own = this.findOwn(wanted);
    // A link may name anybody's contract: that is no reason to turn away from this one.
    if (wanted && !own && this.currentContract) return;
    this.currentId = (own ?? this.order.lineSelectorList[0])?.id ?? '';
  }

  private findOwn(wanted: Maybe<string>): KnownContract | undefined {
    return this.contracts?.find(({ id }) => id === wanted);
  }

  /** The record of the line on view: who has it, its number, name and kind. */
  get currentContract(): KnownContract | undefined {
    return this.findOwn(this.currentContractId);
  }

  get boxInfo(): BoxInfo {
    return getBoxInfoFromContract(this.currentContract);
  }

  /** What the person may do on it. */
  get profileRight(): UserRightSolvanta | undefined {
    return toSolvanta(rightOn(this.currentContract));
  }

  /** Forgets the person. What is kept by person, or replaced with the next one's lines, stays. */
  reset(): void {
    this.forgetKeptAnswers();
    this.currentId = '';
    this.deeplinkContractId = undefined;
    this.profilType = undefined;
    this.hasLostLines = false;
    this.childMode.reset();
    this.order.reset();
    // The names that a customer gave to the lines may be those of their children.
    this.names.reset();
  }

  /** The lines' names and their order are the customer's own, and stay. */
  forgetKeptAnswers(): void {
    this._person = undefined;
    this.storeStatus = StoreStatus.OFFLINE;
  }
}

export function createLineSelectorStore(rootStore: RootStore) {
  const store = new LineSelectorStore(rootStore);
  const withAccount = handOn(store, store.account, [
    'accountHasKubo',
    'accountHasMobile',
    'clientCategory',
    'clientCategorySolvanta',
    'contractIds',
    'faiContractId',
    'firstBoxInfoOnContract',
    'getContractFromLineNumber',
    'getCurrentUsername',
    'getIconAccordingToTheTypeOfLine',
    'has4GOr5GBoxLines',
    'hasCel4GLines',
    'hasKuboLines',
    'hasMobileLines',
    'legalRepresentativeInfos',
    'listTypeOfLines',
    'mobileContractId',
    'userRight',
  ]);
  const withOrder = handOn(withAccount, store.order, [
    '_contractOrder',
    '_linesOrder',
    'contractOrder',
    'contractOrderMap',
    'initLinesOrder',
    'lineSelectorIndexAll',
    'lineSelectorList',
    'lineSelectorListAll',
    'linesOrder',
    'manageLinesOrder',
    'shownLines',
  ]);
  const withNames = handOn(withOrder, store.names, [
    '_personalizedContracts',
    'fetchPersonalizedContracts',
    'getLineNameOrNumber',
    'hasChildLine',
    'haveNamesFailed',
    'isCurrentContractUnnamed',
    'personalizedContracts',
    'personalizedCurrentContratName',
  ]);
  return handOn(withNames, store.childMode, [
    '_configuredChildModeList',
    'additionalOffers',
    'articlesChildMode',
    'fetchContentEditorArticles',
    'fetchOptionsDescriptions',
    'getAdditionalOfferByContract',
    'getListOfAdditionnalOfferChildMode',
    'hasConfiguredContractChildMode',
    'loadAdditionalOffers',
    'offresAdditionnellesChildMode',
    'openChildModeModal',
    'optionsDescriptions',
    'removeConfiguredChildMode',
    'scrollToChildModeSection',
    'setListConfiguredContractChildMode',
  ]);
}

declare module '@/core/stores' {
  interface Stores {
    lineSelectoreStore: ReturnType<typeof createLineSelectorStore>;
  }
}
