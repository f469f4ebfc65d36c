import type { TypeLine } from '@/core/enums';
import { StoreStatus } from '@/core/StoreStatus';
import type { RootStore } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import type { Line, Person, UsedContracts } from '@/core/types/person';
import { UserRight } from '@/core/UserRight';
import type { UserRightSolvanta } from '@/core/UserRight';
import type { BoxInfo } from '@/core/utils/boxes';
import { concatContract, hasContratSignes } from '@/core/utils/contracts';
import type { KnownContract } from '@/core/utils/contracts';
import * as lineTypes from '@/core/utils/lineTypes';
import { nationalizeAndSpace, space } from '@/core/utils/phoneNumbers';
import type { IconName } from '@/design/icons/iconNames';

import { boxInfoOf, iconOf } from './looks';
import { namesOfHolders, rightOfUser, rightOn, toSolvanta } from './rights';
import type { FullName } from './rights';

const hasNumber =
  (number: string) =>
  // A list that an earlier version stored may hold nulls.
  (line: Maybe<Pick<Line, 'numeroTel'>>): boolean =>
    nationalizeAndSpace(line?.numeroTel) === space(number);

/** What a person's contracts tell: which lines there are, of which kinds, and what the person may do. */
export abstract class PersonLines {
  _person: Maybe<Person> = undefined;
  /** By whom the lines are held that the person only uses. */
  profilType: Maybe<UsedContracts> = undefined;
  storeStatus = StoreStatus.OFFLINE;
  /** The last answer lacks some of the lines, or all. */
  hasLostLines = false;

  constructor(protected readonly rootStore: RootStore) {}

  get person(): Maybe<Person> {
    return this._person;
  }

  set person(person: Maybe<Person>) {
    this._person = person;
  }

  resetLineSelectorData(): void {
    this.person = undefined;
  }

  setStoreStatus(status: StoreStatus): void {
    this.storeStatus = status;
  }

  /** The last load brought none of the lines, or not all. Those that were known stay. */
  get hasFailed(): boolean {
    return this.hasLostLines || this.storeStatus === StoreStatus.ERROR;
  }

  get lines(): Person['lignes'] {
    return this.person?.lignes;
  }

  /** The signed contracts first; nothing as long as the person isn't known. */
  get contracts(): KnownContract[] | undefined {
    return this.person ? concatContract(this.person) : undefined;
  }

  get userContracts(): KnownContract[] | undefined {
    return this.contracts;
  }

  get hasContratSignes(): boolean {
    return hasContratSignes(this.person);
  }

  /** Every id, the last one first, each with a comma behind it. */
  get contractIds(): string {
    return this.contracts?.reduce((ids, { id }) => `${id},${ids}`, '') ?? '';
  }

  // Kinds of lines

  private has(test: (contract: Contract) => unknown): boolean {
    return this.contracts?.some(test) ?? false;
  }

  get accountHasKubo(): boolean {
    return this.has(lineTypes.isKubo);
  }

  get hasKuboLines(): boolean {
    return this.accountHasKubo;
  }

  get faiContractId(): string | undefined {
    return this.contracts?.find(lineTypes.isKubo)?.id;
  }

  get accountHasMobile(): boolean {
    return this.has(lineTypes.isMobile);
  }

  get hasMobileLines(): boolean {
    return this.accountHasMobile;
  }

  get mobileContractId(): string | undefined {
    return this.contracts?.find(lineTypes.isMobile)?.id;
  }

  get hasCel4GLines(): boolean {
    return this.has(lineTypes.is4Gor5GKey);
  }

  get has4GOr5GBoxLines(): boolean {
    return this.has(lineTypes.is4GOr5GBox);
  }

  get hasCollabLines(): boolean {
    return this.has(({ self }) => self?.contratCollaborateur);
  }

  get listTypeOfLines(): TypeLine[] {
    return lineTypes.getUniqueTypeLigneValues(this.contracts);
  }

  // Rights

  get clientCategory(): UserRight | undefined {
    return this.hasContratSignes ? UserRight.HOLDER : rightOfUser(this.contracts);
  }

  get userRight(): UserRight | undefined {
    return this.clientCategory;
  }

  get clientCategorySolvanta(): UserRightSolvanta | undefined {
    return toSolvanta(this.clientCategory);
  }

  get hasUnrestrictedLine(): boolean {
    return this.has((contract) => rightOn(contract) !== UserRight.RESTRICTED);
  }

  get legalRepresentativeInfos(): (FullName | undefined)[] | undefined {
    return namesOfHolders(this.profilType);
  }

  // Lines by their number, and boxes

  /** Takes the number as it is dialled in France, like the two below. */
  getContractFromLineNumber(number: string): Contract | undefined {
    return this.contracts?.find(hasNumber(number));
  }

  getTypeLineFromLinesResources(number: string): Maybe<string> {
    return this.lines?.items?.find(hasNumber(number))?.type;
  }

  getIconAccordingToTheTypeOfLine(number: string): IconName {
    const contract = this.getContractFromLineNumber(number);
    return iconOf(number, contract, this.getTypeLineFromLinesResources(number));
  }

  /** Who uses a line, whose number is given as the gateway writes it. */
  getCurrentUsername(number: Maybe<string>): string | undefined {
    if (!number) return undefined;
    const user = this.lines?.items?.find((line) => line?.numeroTel === number)?.utilisateur;
    return [user?.nom, user?.prenom].filter(Boolean).join(' ') || undefined;
  }

  getBoxInfoFromContract(contract: Maybe<Contract>): BoxInfo {
    return boxInfoOf(contract);
  }

  get firstBoxInfoOnContract(): BoxInfo | undefined {
    const box = this.contracts?.find(lineTypes.isBox);
    return box && boxInfoOf(box);
  }
}
