import { computed, makeAutoObservable, observable, runInAction } from 'mobx';

import { Refusal } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import type { GraphClient } from '@/core/gateway/GraphClient';
import { Sending } from '@/core/gateway/Sending';
import { graphClientFor } from '@/core/gateway/useGraphClient';
import type { HttpClient } from '@/core/http/httpClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { geocode } from '@/core/services/geocode';
import type { RootStore } from '@/core/stores';
import { StoreStatus } from '@/core/StoreStatus';
import type { Maybe } from '@/core/types/Answered';
import type { Coordinates } from '@/platform/position/types';

import { Appointment } from './Appointment';
import { LateDecision } from './LateDecision';
import type { Telling } from './LateDecision';
import { Notations } from './Notations';
import { paramsOfNotice } from './rules';
import { AppointmentTypeEnum, LateRdvStatus } from './types';
import type {
  AppointmentRecord,
  PositionRecord,
  Question,
  Review,
  VisitContract,
  VisitParams,
} from './types';
import { apiConfigOf, UBERIZATION_CONFIG } from './vendor';
import { VendorClient } from './VendorClient';
import type { PhoneCallbacks } from './VendorClient';

declare module '@/core/stores' {
  interface Stores {
    uberizationStore: UberizationStore;
  }
}

const requests = () => import('./requests');

/**
 * A technician's visit, from two sources that are never merged: `routeParams` has its state, dates and address, from
 * the notice; `appointment` has the technician, from the vendor.
 */
export class UberizationStore {
  static readonly persisted = ['_data', 'notationsData'];

  /** The developers' tools replace the vendor by built-in data. */
  mockActivated = false;
  mockType: AppointmentTypeEnum = AppointmentTypeEnum.CONNECTION;
  apiConfig = apiConfigOf('PROD');
  routeParams: VisitParams = {};
  onTheWayStoreStatus = StoreStatus.OFFLINE;

  readonly lateRdv: LateDecision;
  readonly contracts: Fetched<VisitContract[]>;
  /** Null when the vendor knows of no visit. */
  readonly record: Fetched<AppointmentRecord | null>;
  readonly questions: Fetched<Question[]>;
  readonly review: Sending<number>;
  private readonly vendor: VendorClient;

  constructor(
    private readonly rootStore: RootStore,
    private readonly kaleon: KaleonHandler,
    private readonly httpClient: HttpClient,
  ) {
    this.contracts = new Fetched(kaleon, 'loadUberization');
    this.record = new Fetched(kaleon, 'Get Appointment Failed');
    this.questions = new Fetched(kaleon, 'Get Notation List Failed');
    this.review = new Sending(kaleon, 'Post Notation Failed');
    this.lateRdv = new LateDecision(kaleon, this);
    this.vendor = new VendorClient(kaleon, httpClient, this);
    makeAutoObservable<this, 'rootStore' | 'kaleon' | 'httpClient'>(
      this,
      // The view model holds the technician's last position, also while no screen observes it.
      { rootStore: false, kaleon: false, httpClient: false, appointment: computed({ keepAlive: true }) },
      { autoBind: true },
    );
  }

  get data(): AppointmentRecord | undefined {
    return this.record.value ?? undefined;
  }

  get _data(): AppointmentRecord | null {
    return this.data ?? null;
  }

  /** It may be an earlier visit's: its start must not stop the tracking of this one, nor its rating hide the stars. */
  set _data(record: Maybe<AppointmentRecord>) {
    this.record.restore(
      record?.id ? observable({ ...record, isStarted: false, isReviewed: false }) : undefined,
    );
  }

  get notationsData(): Question[] | undefined {
    return this.questions.value;
  }

  set notationsData(questions: Maybe<Question[]>) {
    this.questions.restore(Array.isArray(questions) ? questions : undefined);
  }

  get uberizationData(): VisitContract[] {
    return this.contracts.value ?? [];
  }

  get token(): string | undefined {
    return this.vendor.token.value;
  }

  get isApiUriDev(): boolean {
    return this.apiConfig.uri === UBERIZATION_CONFIG.DEV.URI;
  }

  get addressFromDruvian(): string {
    const { number, street, city, zipCode, country } = this.routeParams;
    return [number, street, city, zipCode, country].join(' ');
  }

  get appointment(): Appointment | null {
    return this.data ? new Appointment(this.data) : null;
  }

  get notations(): Notations | null {
    return this.notationsData ? new Notations(this.notationsData) : null;
  }

  get isError(): boolean {
    return this.record.hasFailed;
  }

  get isLoading(): boolean {
    return this.record.isLoading;
  }

  setMockActivated(): void {
    this.mockActivated = !this.mockActivated;
    this.forgetVisit();
  }

  setMockType(type: AppointmentTypeEnum): void {
    this.mockType = type;
  }

  setConfigApi(environment: string): void {
    this.apiConfig = apiConfigOf(environment);
    this.forgetVisit();
  }

  /** Merges the parameters, unless they are those of another visit: that one inherits nothing. */
  setRouteParams(params: VisitParams): void {
    const { idRdv } = this.routeParams;
    if (idRdv && params.idRdv && params.idRdv !== idRdv) {
      this.forgetVisit();
      this.routeParams = {};
    }
    Object.assign(this.routeParams, params);
    if (this.lateRdv.isOver) this.lateRdv.reset();
  }

  /** The number by which the vendor knows the visit's contract. */
  getSrvId(contracts: VisitContract[]): string {
    const contract = contracts.find(({ id }) => id === this.routeParams.contractId);
    return contract?.idPfs?.replace(/^[^1-9]+/, '') ?? '';
  }

  /** For when the load after the sign-in failed, or has not come this far. */
  fetchContracts(): Promise<boolean> {
    const stores = this.rootStore;
    const { idPerson } = stores.authStore;
    const client = graphClientFor(stores);
    return this.contracts.load(async () => (await requests()).askContracts({ stores, idPerson, client }));
  }

  async findSrvId(): Promise<string> {
    await this.fetchContracts();
    return this.getSrvId(this.uberizationData);
  }

  /** Every request to the vendor does this first, by itself. */
  fetchToken(): Promise<boolean> {
    return this.vendor.fetchToken();
  }

  async fetchInfo(): Promise<void> {
    await this.record.reload(this.requestRecord);
    if (!this.mockActivated || !this.data) return;
    this.setOnTheWayData(this.data);
    await this.fetchGeocoder();
  }

  async fetchGeocoder(): Promise<void> {
    if (!this.appointment) return;
    try {
      const { latitude, longitude } = await this.getAddressLocation(this.appointment.address);
      if (latitude || longitude) this.updateAddress(latitude, longitude);
    } catch (error) {
      this.kaleon.traceError(error, 'Geocode Address Failed');
    }
  }

  updateAddress(addressLatitude: number, addressLongitude: number): void {
    if (this.data) Object.assign(this.data, { addressLatitude, addressLongitude });
  }

  /** 0, 0 for an address that nobody knows. Rejects when the geocoder fails. */
  async getAddressLocation(address: string): Promise<Coordinates> {
    const [found] = await geocode(this.httpClient, address);
    return { latitude: found?.position.lat ?? 0, longitude: found?.position.lng ?? 0 };
  }

  /** After something that may have changed the visit. Tells whether its notice, which says so, could be read. */
  async readNotice(): Promise<boolean> {
    const { notificationsStore } = this.rootStore;
    const isRead = await notificationsStore.refetchNotifications();
    if (isRead) this.setRouteParams(paramsOfNotice(notificationsStore.uberizationNotification));
    return isRead;
  }

  keepRDV(telling?: Telling): Promise<boolean> {
    const keep = async () => this.vendor.keep(await this.findRecord());
    return this.lateRdv.send(LateRdvStatus.KEPT, keep, telling);
  }

  reportRDV(telling?: Telling): Promise<boolean> {
    return this.lateRdv.send(LateRdvStatus.REPORTED, () => this.vendor.postpone(), telling);
  }

  /** The vendor's report on the technician. `step` is the place on the mock track. */
  async fetchOnTheWay(step = 0): Promise<void> {
    const position = await this.locate('Get Technician Position Failed', () => this.vendor.getPosition(step));
    if (position) this.setOnTheWayData(position);
  }

  /** The gateway's position, which goes to the caller alone. */
  async fetchOnTheWayMurvik(client: GraphClient, step = 0): Promise<Coordinates | undefined> {
    if (this.mockActivated) return this.fetchOnTheWay(step).then(() => undefined);
    return this.locate('Get Technician Position Failed from Murvik', async () =>
      (await requests()).askPosition(client, this.routeParams.idRdv ?? ''),
    );
  }

  setOnTheWayData({ assistant, assistantTravelTime, isStarted }: PositionRecord): void {
    if (!this.appointment || !this.data) return;
    if (assistant) this.appointment.technicianGeoPosition = assistant;
    this.appointment.technicianTravelTime = assistantTravelTime;
    this.data.isStarted = isStarted;
  }

  fetchTechnicianPhone(callbacks: PhoneCallbacks = {}): Promise<void> {
    return this.vendor.getPhone(callbacks);
  }

  fetchNotation(): Promise<boolean> {
    return this.questions.reload(() => this.vendor.getQuestions());
  }

  /** Whether the vendor has the rating. False for whoever has left, too: they are told where they are. */
  async postNotation(review: Review, telling?: Telling<number>): Promise<boolean> {
    const read = () => this.record.load(this.requestRecord);
    const rate = async () => this.vendor.rate(await this.findRecord(), review);
    if (this.review.isChecking) await read();
    const { outcome } = await this.review.send(rate, { changes: [this.record], read, ...telling });
    // Without a response, only the record tells.
    return outcome === 'accepted' || (outcome === 'unanswered' && (await read()) && !!this.data?.isReviewed);
  }

  forgetKeptAnswers(): void {
    this.record.reset();
    this.questions.reset();
  }

  /** The questions stay: they are the same for everybody. */
  reset(): void {
    this.forgetVisit();
    this.routeParams = {};
    this.contracts.reset();
  }

  private forgetVisit(): void {
    for (const held of [this.vendor.token, this.record, this.lateRdv, this.review]) held.reset();
    this.onTheWayStoreStatus = StoreStatus.OFFLINE;
  }

  private async requestRecord(): Promise<AppointmentRecord | null> {
    const latest = await this.vendor.getRecord();
    // Position reports change it in place, and the view model follows.
    return latest ? observable(latest) : null;
  }

  /** The record as it was fetched for this visit: one that an earlier run kept may be another visit's. */
  private async findRecord(): Promise<AppointmentRecord | undefined> {
    const { idRdv } = this.routeParams;
    if (!this.data) this.record.markStale();
    const isLoaded = await this.record.load(this.requestRecord);
    if (idRdv !== this.routeParams.idRdv) throw new Refusal('Another visit is on view by now');
    return isLoaded ? this.data : undefined;
  }

  /** Never rejects, and drops a position that comes when another visit is shown. */
  private async locate<Position>(traceName: string, request: () => Promise<Position | undefined>) {
    const { idRdv } = this.routeParams;
    let position: Position | undefined;
    let status = StoreStatus.ONLINE;
    try {
      position = await request();
    } catch (error) {
      this.kaleon.traceError(error, traceName);
      status = StoreStatus.ERROR;
    }
    if (idRdv !== this.routeParams.idRdv) return undefined;
    runInAction(() => (this.onTheWayStoreStatus = status));
    return position;
  }
}
