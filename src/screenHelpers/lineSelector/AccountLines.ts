import { makeAutoObservable } from 'mobx';

import type { LineKind } from '@/core/enums';
import type { RootStore } from '@/core/stores';
import type { Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import type { Line, Person } from '@/core/types/person';
import { UserRight } from '@/core/UserRight';
import type { UserRightSolvanta } from '@/core/UserRight';
import type { BoxInfo } from '@/core/utils/boxes';
import { hasContratSignes } from '@/core/utils/contracts';
import type { KnownContract } from '@/core/utils/contracts';
import * as lineTypes from '@/core/utils/lineTypes';
import { nationalizeAndSpace, space } from '@/core/utils/phoneNumbers';
import type { IconName } from '@/design/icons/iconNames';

import { getBoxInfoFromContract, iconOf } from './looks';
import { namesOfHolders, rightOfUser, toSolvanta } from './rights';
import type { FullName } from './rights';

const hasNumber =
  (number: string) =>
  // A list that an earlier version stored may hold nulls.
  (line: Maybe<Pick<Line, 'numeroTel'>>): boolean =>
    nationalizeAndSpace(line?.numeroTel) === space(number);

/** What all lines of a person tell together: of which kinds they are, and what the person may do. */
export class AccountLines {
  constructor(private readonly rootStore: RootStore) {
    makeAutoObservable<this, 'rootStore'>(this, { rootStore: false }, { autoBind: true });
  }

  private get person(): Maybe<Person> {
    return this.rootStore.lineSelectoreStore.person;
  }

  private get contracts(): KnownContract[] {
    return this.rootStore.lineSelectoreStore.contracts ?? [];
  }

  /** Every id, the last one first, each with a comma behind it. */
  get contractIds(): string {
    return this.contracts.reduce((ids, { id }) => `${id},${ids}`, '');
  }

  // Kinds of lines

  get accountHasKubo(): boolean {
    return !!this.faiContractId;
  }

  get hasKuboLines(): boolean {
    return this.accountHasKubo;
  }

  get faiContractId(): string | undefined {
    return this.contracts.find(lineTypes.isKubo)?.id;
  }

  get accountHasMobile(): boolean {
    return !!this.mobileContractId;
  }

  get hasMobileLines(): boolean {
    return this.accountHasMobile;
  }

  get mobileContractId(): string | undefined {
    return this.contracts.find(lineTypes.isMobile)?.id;
  }

  get hasCel4GLines(): boolean {
    return this.contracts.some(lineTypes.is4Gor5GKey);
  }

  get has4GOr5GBoxLines(): boolean {
    return this.contracts.some(lineTypes.is4GOr5GBox);
  }

  get listTypeOfLines(): LineKind[] {
    return lineTypes.getUniqueTypeLigneValues(this.contracts);
  }

  get firstBoxInfoOnContract(): BoxInfo | undefined {
    const box = this.contracts.find(lineTypes.isBox);
    return box && getBoxInfoFromContract(box);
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

  get legalRepresentativeInfos(): (FullName | undefined)[] | undefined {
    return namesOfHolders(this.rootStore.lineSelectoreStore.profilType);
  }

  // Lines by their number

  /** Takes the number as it is dialled in France, like the two below. */
  getContractFromLineNumber(number: string): Contract | undefined {
    return this.contracts.find(hasNumber(number));
  }

  getTypeLineFromLinesResources(number: string): Maybe<string> {
    return this.person?.lignes?.items?.find(hasNumber(number))?.type;
  }

  getIconAccordingToTheTypeOfLine(number: string): IconName {
    const contract = this.getContractFromLineNumber(number);
    return iconOf(number, contract, this.getTypeLineFromLinesResources(number));
  }

  /** Who uses a line, whose number is given as the gateway writes it. */
  getCurrentUsername(number: Maybe<string>): string | undefined {
    if (!number) return undefined;
    const user = this.person?.lignes?.items?.find((line) => line?.numeroTel === number)?.utilisateur;
    return [user?.nom, user?.prenom].filter(Boolean).join(' ') || undefined;
  }
}
