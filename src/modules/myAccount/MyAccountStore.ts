import { compareStructural, makeAutoObservable } from 'mobx';

import { getConfigParameter } from '@/core/config/appConfig';
import { hasFailedIn, withFailuresOf } from '@/core/gateway/failedItems';
import { Fetched } from '@/core/gateway/Fetched';
import type { GraphClient } from '@/core/gateway/GraphClient';
import type { LoadRequest } from '@/core/gateway/Loader';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { StoreStatus } from '@/core/StoreStatus';
import type { Maybe } from '@/core/types/Answered';
import type { Contract } from '@/core/types/contract';
import type { Person } from '@/core/types/person';
import { handOn } from '@/core/utils/handOn';
import { isKubo } from '@/core/utils/lineTypes';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { capitalizeFirstLetterAndMinimize, upperCase } from '@/core/utils/texts';

import { ContractOrders } from './ContractOrders';
import * as rules from './rules';
import { UserType } from './types';
import type { BillingAccountAddress, BillingAddressEntry, Identity, InstallAddressEntry } from './types';

const requests = () => import('./requests');

/** Who the customer is, and how they are reached and billed. Each request has a status of its own. */
class MyAccountStore {
  static readonly persisted = ['_data', '_addressInfo', '_billingAddresses'];

  readonly account: Fetched<Person>;
  /** What the customer changed on the operator's site since the account was loaded. */
  readonly identity: Fetched<Identity>;
  readonly addresses: Fetched<BillingAccountAddress[]>;
  readonly numberEligibility: Fetched<boolean>;
  readonly mailEligibility: Fetched<boolean>;
  readonly orders: ContractOrders;

  constructor(private readonly kaleon: KaleonHandler) {
    this.account = new Fetched(kaleon, 'loadAccount');
    this.identity = new Fetched(kaleon, 'refreshCivilityAndCompanyName');
    this.addresses = new Fetched(kaleon, 'fetchAddress');
    this.numberEligibility = new Fetched(kaleon, 'fetchChangeContactNumberEligibility');
    this.mailEligibility = new Fetched(kaleon, 'fetchEligibilitéChangementMailContact');
    this.orders = new ContractOrders(kaleon, () => this.contracts);
    makeAutoObservable<this, 'kaleon'>(this, { kaleon: false, orders: false }, { autoBind: true });
  }

  get _data(): Person | undefined {
    const { value } = this.account;
    return value && withFailuresOf(value, { ...value, ...this.identity.value });
  }

  set _data(person: Maybe<Person>) {
    this.account.restore(person);
  }

  get _billingAddresses(): BillingAccountAddress[] | undefined {
    return this.addresses.value;
  }

  set _billingAddresses(items: Maybe<BillingAccountAddress[]>) {
    this.addresses.restore(Array.isArray(items) ? items : undefined);
  }

  get _addressInfo(): BillingAccountAddress[] | undefined {
    return this.addresses.value
      ?.map(({ adresseFacturation }) => ({ adresseFacturation }))
      .filter((item, index, all) => all.findIndex((other) => compareStructural(other, item)) === index);
  }

  set _addressInfo(_: unknown) {
    // It is a part of the stored record, but follows from the billing addresses.
  }

  get addressInfo(): BillingAccountAddress[] | undefined {
    return this._addressInfo;
  }

  get rawBillingAddresses(): BillingAccountAddress[] | undefined {
    return this.addresses.value;
  }

  get storeStatus(): StoreStatus {
    return this.account.status;
  }

  get userType(): UserType | undefined {
    return Object.values(UserType).find((type: string) => type === this._data?.type);
  }

  /** The individual, or whoever represents the company. */
  private get named(): Maybe<Pick<Person, 'civilite' | 'prenom' | 'nom'>> {
    return this.userType === UserType.individual ? this._data : this._data?.representantLegal;
  }

  get civility(): string | undefined {
    return this.named?.civilite || undefined;
  }

  get companyName(): string | undefined {
    return (this.userType !== UserType.individual && this._data?.raisonSociale) || undefined;
  }

  get fullName(): string {
    return [this.named?.prenom ?? '', this.named?.nom ?? ''].map(capitalizeFirstLetterAndMinimize).join(' ');
  }

  get fullNameWithUpperCasedLastName(): string {
    return `${capitalizeFirstLetterAndMinimize(this.named?.prenom ?? '')} ${upperCase(this.named?.nom ?? '')}`;
  }

  get contactNumber(): string | undefined {
    const phones = this._data?.coordonneesContact?.telephones;
    return nationalizeAndSpace(phones?.find((phone) => phone.telephonePrincipal)?.numero);
  }

  /** What failed of these is not none. */
  hasLostContacts(kind: 'emails' | 'telephones'): boolean {
    return hasFailedIn(this._data, 'coordonneesContact', kind);
  }

  get contactEmail() {
    return this._data?.coordonneesContact?.emails?.find((mail) => mail.emailPrincipal);
  }

  /** The mail addresses that come with a box. */
  get kuboEmails(): string[] {
    const ending = `@${getConfigParameter('kubo_mail_domain')}`;
    return [...new Set(this._data?.comptesAcces?.filter((login) => login.endsWith(ending)))];
  }

  get contracts(): Contract[] {
    return [...(this._data?.contratsSignes?.items ?? [])];
  }

  get filteredContractsByKubo(): Contract[] {
    return this.contracts.filter(isKubo);
  }

  get billingAccount(): Map<string, string[]> {
    return rules.numbersByAccount(this.contracts);
  }

  get billingAddresses(): BillingAddressEntry[] {
    return rules.groupBillingAddresses(this.billingAccount, this.addresses.value ?? []);
  }

  get installAddresses(): InstallAddressEntry[] {
    return rules.groupInstallAddresses(this._data?.lignes?.items ?? []);
  }

  get isEligibleToChangeContactNumber(): boolean {
    return !!this.numberEligibility.value;
  }

  get eligibilityChangeMail(): boolean {
    return !!this.mailEligibility.value;
  }

  getContractIdFromPhoneNumber(number: Maybe<string>): string {
    return (number && this.contracts.find(({ numeroTel }) => numeroTel === number)?.id) || '';
  }

  async fetchAccount(request: LoadRequest): Promise<boolean> {
    const isLoaded = await this.account.reload(async () => (await requests()).askAccount(request));
    if (isLoaded) this.identity.reset();
    return isLoaded;
  }

  /** After a page on which any of it may have changed. What no screen has asked for yet is left to its visit. */
  readAgain(request: LoadRequest): Promise<unknown> {
    const { client, idPerson } = request;
    const fetches: [
      { value: unknown; markStale(): void },
      (client: GraphClient, id: string) => Promise<unknown>,
    ][] = [
      [this.addresses, this.fetchAddress],
      [this.numberEligibility, this.fetchChangeContactNumberEligibility],
      [this.mailEligibility, this.fetchEligibilityChangeMail],
    ];
    const known = fetches.filter(([{ value }]) => value !== undefined);
    for (const [entry] of known) entry.markStale();
    return Promise.all([this.fetchAccount(request), ...known.map(([, fetch]) => fetch(client, idPerson))]);
  }

  fetchAddress(client: GraphClient, id: string): Promise<boolean> {
    return this.addresses.load(async () => (await requests()).askAddresses(client, id));
  }

  async fetchChangeContactNumberEligibility(client: GraphClient, id: string): Promise<boolean> {
    if (!id) return this.traceNobody('fetchChangeContactNumberEligibility');
    return this.numberEligibility.load(async () => (await requests()).askNumberEligibility(client, id));
  }

  async fetchEligibilityChangeMail(client: GraphClient, id: string): Promise<boolean> {
    if (!id) return this.traceNobody('fetchEligibilityChangeMail');
    return this.mailEligibility.reload(async () => (await requests()).askMailEligibility(client, id));
  }

  refreshCivilityAndCompanyName(client: GraphClient, id: string): Promise<boolean> {
    return this.identity.reload(async () => (await requests()).askIdentity(client, id));
  }

  /** Only STALE is set from outside: the other statuses follow from the requests. */
  setStoreStatus(status: StoreStatus): void {
    if (status === StoreStatus.STALE) for (const entry of this.entries) entry.markStale();
  }

  reset(): void {
    for (const entry of this.entries) entry.reset();
  }

  forgetKeptAnswers(): void {
    this.reset();
  }

  private get entries() {
    return [
      this.account,
      this.identity,
      this.addresses,
      this.orders.papers,
      this.numberEligibility,
      this.mailEligibility,
    ];
  }

  private traceNobody(name: string): false {
    this.kaleon.traceError({ message: `${name} ----> idPerson undefined` }, name);
    return false;
  }
}

export function createMyAccountStore(kaleon: KaleonHandler) {
  const store = new MyAccountStore(kaleon);
  return handOn(store, store.orders, [
    'contractDocuments',
    'contractOrders',
    'fetchContractDocuments',
    'filteredContractOrders',
    'getActorTypeByOrder',
    'getContractDocumentsByOrderId',
    'getContractDocumentsLengthByOrderId',
    'getDateByOrder',
    'getPhoneNumberByOrder',
    'getPurchaseTypeByOrder',
    'getTitleByOrder',
    'papers',
  ]);
}

declare module '@/core/stores' {
  interface Stores {
    myAccountStore: ReturnType<typeof createMyAccountStore>;
  }
}
