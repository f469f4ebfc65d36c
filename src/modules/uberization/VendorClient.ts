/*
 * Sends the vendor's HTTP requests for one visit and hands back their results. Reads go through
 * `get` or `getList` and resolve to data, while writes go through `post` and resolve to a status.
 * Both end in `send`, which makes sure of a token first, puts it into the header and marks it
 * stale when the request fails. The token is the only state kept between calls.
 */
import { Refusal } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import type { Tracer } from '@/core/gateway/settle';
import type { HttpAnswer, HttpClient, HttpOptions } from '@/core/http/httpClient';

import { acceptedStatus } from './LateDecision';
import { AppointmentState, AppointmentTypeEnum } from './types';
import type { AppointmentRecord, PositionRecord, Question, Review } from './types';
import { ApiEndpoints, latestOf } from './vendor';

/** Read anew for each request. */
interface VendorSettings {
  readonly apiConfig: { uri: string; secret: string };
  readonly mockActivated: boolean;
  readonly mockType: AppointmentTypeEnum;
  findSrvId(): Promise<string>;
}

export interface PhoneCallbacks {
  onCompleted?: (data: unknown) => void;
  onError?: (error: string) => void;
}

/**
 * Imported on demand, so the mock data is loaded only once a method in mock mode asks for it.
 */
const mocks = () => import('./mocks');

/** The vendor's requests, or in mock mode their built-in responses. Each fetches the token when there is none. */
export class VendorClient {
  /**
   * Shared by all requests of this client: `fetchToken` fills it, `send` reads it and marks it
   * stale.
   */
  readonly token: Fetched<string>;

  constructor(
    private readonly tracer: Tracer,
    private readonly httpClient: HttpClient,
    private readonly settings: VendorSettings,
  ) {
    this.token = new Fetched(tracer, 'Get Token Failed');
  }

  /**
   * Errors thrown inside the loader are how a missing id or token counts as a failed load. In mock
   * mode it returns before the service id and the API settings are read.
   */
  fetchToken(): Promise<boolean> {
    return this.token.load(async () => {
      if (this.settings.mockActivated) return (await mocks()).mockToken.auth_token;
      const srvId = await this.settings.findSrvId();
      // An empty id ends here, before the secret is posted.
      if (!srvId) throw new Error('The contract of the visit has no service id');
      const { uri, secret } = this.settings.apiConfig;
      const url = `${uri}/${ApiEndpoints.TOKEN}`;
      const { data } = await this.httpClient.post<{ auth_token?: string }>(url, { secret, srvId });
      // An answer without a token, or with an empty one, must count as a failure; otherwise it
      // would be kept and end up in the Authorization header.
      if (!data.auth_token) throw new Error('The vendor gave no token');
      return data.auth_token;
    });
  }

  async getRecord(): Promise<AppointmentRecord | undefined> {
    const { mockActivated, mockType } = this.settings;
    if (!mockActivated) return latestOf(await this.getList<AppointmentRecord>(ApiEndpoints.APPOINTMENT_INFO));
    const { mockDataRACC, mockDataSAV } = await mocks();
    // Any type other than CONNECTION gets the SAV data.
    return latestOf(mockType === AppointmentTypeEnum.CONNECTION ? mockDataRACC : mockDataSAV);
  }

  /**
   * `mockStep` matters in mock mode only; a real request ignores it.
   */
  async getPosition(mockStep: number): Promise<PositionRecord | undefined> {
    if (this.settings.mockActivated) return (await mocks()).mockPosition(mockStep);
    return latestOf(
      await this.getList<PositionRecord & { id: number }>(ApiEndpoints.APPOINTMENT_TECHNICIAN_POSITION),
    );
  }

  async getQuestions(): Promise<Question[]> {
    if (this.settings.mockActivated) return (await mocks()).mockNotations;
    return this.getList(ApiEndpoints.REVIEW_QUESTIONS);
  }

  /**
   * Results and errors go to the callbacks instead of the returned promise. `onCompleted` runs
   * inside the `try`, so an exception it throws is traced and passed to `onError` as well.
   */
  async getPhone({ onCompleted, onError }: PhoneCallbacks): Promise<void> {
    try {
      const data = await this.get(ApiEndpoints.TECHNICIAN_PHONE_NUMBER);
      onCompleted?.(data);
    } catch (error) {
      this.tracer.traceError(error, 'Get Technician Phone Failed');
      // The error as a whole holds the request's headers, and so the token.
      onError?.(JSON.stringify({ message: String(error) }));
    }
  }

  /** The token tells which visit is meant; the record only names the intervention. */
  keep(record: AppointmentRecord | undefined): Promise<number> {
    return this.post(ApiEndpoints.KEEP_APPOINTMENT, {
      assistanceState: AppointmentState.ASSISTANT_ON_THE_WAY_WITH_ACCEPTABLE_DELAYED,
      smartFixRef: record?.pc30InterventionId,
    });
  }

  postpone(): Promise<number> {
    return this.post(ApiEndpoints.REPORT_APPOINTMENT);
  }

  /**
   * Unlike `keep`, which is sent even without a record, this needs the record's id and refuses
   * before any request.
   */
  async rate(record: AppointmentRecord | undefined, review: Review): Promise<number> {
    if (!record) throw new Refusal('Without the record, nobody knows which visit is rated');
    return this.post(ApiEndpoints.REVIEW_ANSWERS, { assistanceId: record.id, ...review });
  }

  private async get<Data>(path: ApiEndpoints): Promise<Data> {
    return (await this.send(path, (url, options) => this.httpClient.get<Data>(url, options))).data;
  }

  private async getList<Item>(path: ApiEndpoints): Promise<Item[]> {
    // Without a body, there is nothing to list.
    const items = (await this.get<Item[] | null>(path)) || [];
    // `Item[]` is only a type and checks nothing at run time, so an object or a text in the body
    // has to be caught here, before callers treat it as a list.
    if (!Array.isArray(items)) throw new Error('The vendor did not respond with a list');
    return items;
  }

  /** Resolves to the response's status. */
  private async post(path: ApiEndpoints, body?: object): Promise<number> {
    // In mock mode a write counts as accepted at once, with neither a token nor a request.
    if (this.settings.mockActivated) return acceptedStatus;
    return (await this.send(path, (url, options) => this.httpClient.post(url, body, options))).status;
  }

  private async send<Data>(
    path: ApiEndpoints,
    request: (url: string, options: HttpOptions) => Promise<HttpAnswer<Data>>,
  ): Promise<HttpAnswer<Data>> {
    // Stands outside the `try`: a refusal is not a failed request and must not mark the token
    // stale. The header below is built afterwards, when the token has its value.
    if (!(await this.fetchToken())) throw new Refusal('Without a token, nothing was sent');
    const headers = { Authorization: `Token ${this.token.value}` };
    try {
      return await request(`${this.settings.apiConfig.uri}/${path}`, { headers });
    } catch (error) {
      // The token may have expired: the next request gets a new one.
      this.token.markStale();
      // Passed on to the caller, as the failed request is not repeated here.
      throw error;
    }
  }
}
