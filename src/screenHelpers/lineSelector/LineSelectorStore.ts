import { computed, makeAutoObservable, observableRef, runInAction } from 'mobx';

import type { LineKind } from '@/core/enums';
import type { GraphClient } from '@/core/gateway/GraphClient';
import { StoreStatus } from '@/core/StoreStatus';
import type { RootStore } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import type { Person, UsedContracts } from '@/core/types/person';
import { UserRight } from '@/core/UserRight';
import type { UserRightSolvanta } from '@/core/UserRight';
import type { BoxInfo } from '@/core/utils/boxes';
import { concatContract, hasContratSignes } from '@/core/utils/contracts';
import type { KnownContract } from '@/core/utils/contracts';
import * as lineTypes from '@/core/utils/lineTypes';
import { nationalizeAndSpace, space } from '@/core/utils/phoneNumbers';
import type { IconName } from '@/design/icons/iconNames';

import { ChildMode } from './ChildMode';
import { LineNames } from './LineNames';
import { LinesOrder } from './LinesOrder';
import { boxInfoOf, iconOf } from './looks';
import { namesOfHolders, rightOfUser, rightOn, toSolvanta } from './rights';
import type { FullName } from './rights';
import type { SavedLine } from './sortLines';

declare module '@/core/stores' {
  interface Stores {
    lineSelectoreStore: LineSelectorStore;
  }
}

/** The person's lines, their names and their order, and the line on view. */
export class LineSelectorStore {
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

  readonly names: LineNames;
  readonly order: LinesOrder;
  readonly childMode: ChildMode;

  private currentId: string | undefined = undefined;

  constructor(private readonly rootStore: RootStore) {
    this.names = new LineNames(rootStore.kaleon);
    this.order = new LinesOrder(rootStore);
    this.childMode = new ChildMode(rootStore);
    makeAutoObservable<this, 'rootStore'>(
      this,
      {
        rootStore: false,
        names: false,
        order: false,
        childMode: false,
        _person: observableRef,
        profilType: observableRef,
        // Sorted once for all who ask, also between two screens.
        lineSelectorListAll: computed({ keepAlive: true }),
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
    // It stays, too, when it is among those that an answer lacks.
    if (asked || !this.currentContractId || !this.hasLostLines)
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

  /** Every id, the last one first, each with a comma behind it. */
  get contractIds(): string {
    return this.contracts?.reduce((ids, { id }) => `${id},${ids}`, '') ?? '';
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
    this.currentId = (own ?? this.shownLines[0])?.id ?? '';
  }

  private findOwn(wanted: Maybe<string>): KnownContract | undefined {
    return this.contracts?.find(({ id }) => id === wanted);
  }

  get currentContract(): KnownContract | undefined {
    return this.findOwn(this.currentContractId);
  }

  get boxInfo(): BoxInfo {
    return boxInfoOf(this.currentContract);
  }

  // Their order

  set contractOrder(order: SavedLine[]) {
    this.order.savedByPerson = order;
  }

  set contractOrderMap(orders: Map<string, SavedLine[]>) {
    this.order.saved = orders;
  }

  get _contractOrder(): Map<string, SavedLine[]> {
    return this.order.saved;
  }

  set _contractOrder(orders: Map<string, SavedLine[]>) {
    this.order.saved = orders;
  }

  get _linesOrder(): string[] {
    return this.order.chosen.value ?? [];
  }

  set _linesOrder(ids: string[]) {
    this.order.chosen.restore(ids);
  }

  /** The lines that have a number, in the one order that all screens share. */
  get lineSelectorListAll(): KnownContract[] {
    return this.order.sort(this.contracts);
  }

  /** The same lines or, until one has a number, all that were ordered. */
  get shownLines(): KnownContract[] {
    return this.lineSelectorListAll.length > 0 ? this.lineSelectorListAll : (this.contracts ?? []);
  }

  /** What a selector offers: a line on view that the list lacks comes last. */
  get selectableLines(): KnownContract[] {
    const { currentContract, shownLines: listed } = this;
    const isListed = !currentContract || listed.some(({ id }) => id === currentContract.id);
    return isListed ? listed : [...listed, currentContract];
  }

  /**
   * The first line of a new order becomes the current one, unless another was opened meanwhile. Resolves to the
   * operator's answer.
   */
  async manageLinesOrder(client: GraphClient, ids: string[]): Promise<Maybe<boolean>> {
    const before = this.currentContractId;
    const status = await this.order.save(client, ids);
    if (status && this.currentContractId === before) runInAction(() => (this.currentContractId = ids[0]));
    return status;
  }

  // Their names

  get _configuredChildModeList(): Map<string, string[]> {
    return this.childMode.configured;
  }

  set _configuredChildModeList(ids: Map<string, string[]>) {
    this.childMode.configured = ids;
  }

  get _personalizedContracts(): LineNames['stored'] {
    return this.names.stored;
  }

  set _personalizedContracts(contracts: LineNames['stored']) {
    this.names.stored = contracts;
  }

  get haveNamesFailed(): boolean {
    return !!this.contracts?.some((contract) => this.names.hasFailed(contract));
  }

  get personalizedCurrentContratName(): Maybe<string> {
    return this.names.of(this.currentContract)?.personalizedName;
  }

  /** The holder gave the current line no name, as far as the operator has said so. */
  get isCurrentContractUnnamed(): boolean {
    const known = this.names.of(this.currentContract);
    return !!known && !known.personalizedName;
  }

  hasChildLine(contract: Maybe<Contract> = this.currentContract): boolean {
    return this.names.of(contract)?.isChildLine ?? false;
  }

  /**
   * What a line is called. Only its holder sees the name that they gave it, or the label of its offer; with a
   * label at hand, the name leaves its place to the number, since both are shown one above the other.
   */
  getLineNameOrNumber(contract: Maybe<Contract>, canBeNumber = true, label?: Maybe<string>): Maybe<string> {
    const number = nationalizeAndSpace(contract?.numeroTel);
    if (this.clientCategory === UserRight.HOLDER) {
      const name = this.names.of(contract)?.personalizedName;
      if (name) return (label && number) || name;
      if (label) return label;
    }
    return canBeNumber ? number : undefined;
  }

  // Kinds of lines

  private find(test: (contract: Contract) => unknown): KnownContract | undefined {
    return this.contracts?.find(test);
  }

  get accountHasKubo(): boolean {
    return !!this.faiContractId;
  }

  get faiContractId(): string | undefined {
    return this.find(lineTypes.isKubo)?.id;
  }

  get accountHasMobile(): boolean {
    return !!this.mobileContractId;
  }

  get mobileContractId(): string | undefined {
    return this.find(lineTypes.isMobile)?.id;
  }

  get listTypeOfLines(): LineKind[] {
    return lineTypes.getUniqueTypeLigneValues(this.contracts);
  }

  get firstBoxInfoOnContract(): BoxInfo | undefined {
    const box = this.find(lineTypes.isBox);
    return box && boxInfoOf(box);
  }

  // Rights

  get clientCategory(): UserRight | undefined {
    return hasContratSignes(this.person) ? UserRight.HOLDER : rightOfUser(this.contracts);
  }

  get userRight(): UserRight | undefined {
    return this.clientCategory;
  }

  get clientCategorySolvanta(): UserRightSolvanta | undefined {
    return toSolvanta(this.clientCategory);
  }

  /** On the current line. */
  get profileRight(): UserRightSolvanta | undefined {
    return toSolvanta(rightOn(this.currentContract));
  }

  get legalRepresentativeInfos(): (FullName | undefined)[] | undefined {
    return namesOfHolders(this.profilType);
  }

  // Lines by their number

  /** Takes the number as it is dialled in France. */
  getIconAccordingToTheTypeOfLine(number: string): IconName {
    const hasNumber = ({ numeroTel }: { numeroTel?: Maybe<string> }) =>
      nationalizeAndSpace(numeroTel) === space(number);
    const line = this.person?.lignes?.items?.find((one) => one && hasNumber(one));
    return iconOf(number, this.find(hasNumber), line?.type);
  }

  /** Who uses a line, whose number is given as the gateway writes it. */
  getCurrentUsername(number: Maybe<string>): string | undefined {
    if (!number) return undefined;
    const user = this.person?.lignes?.items?.find((line) => line?.numeroTel === number)?.utilisateur;
    return [user?.nom, user?.prenom].filter(Boolean).join(' ') || undefined;
  }

  /** Forgets the person. What is kept by person, or replaced with the next one's lines, stays. */
  reset(): void {
    this.forgetKeptAnswers();
    this.currentId = '';
    this.deeplinkContractId = undefined;
    this.profilType = undefined;
    this.hasLostLines = false;
    this.childMode.reset();
    this.order.chosen.reset();
    this.order.saving.reset();
    // The names that a customer gave to the lines may be those of their children.
    this.names.reset();
  }

  /** The lines' names and their order are the customer's own, and stay. */
  forgetKeptAnswers(): void {
    this._person = undefined;
    this.storeStatus = StoreStatus.OFFLINE;
  }
}
