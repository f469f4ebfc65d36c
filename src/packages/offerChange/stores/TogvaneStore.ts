/*
 * Asks a toggle service over HTTP which features are on, and answers by platform and name.
 * Fetching and reading are apart: isToggleActive sends no request, so fetchToggles has to have
 * succeeded for that platform first. Each platform has its own entry in the keyed store, so an
 * answer for one leaves the other untouched.
 */
import keyBy from 'lodash/keyBy';

import type { ToggleName } from '@/core/config/tables/flag';
import { FetchedByKey } from '@/core/gateway/FetchedByKey';
import type { HttpClient } from '@/core/http/httpClient';
import type { LoggerHandler } from '@/packages/kit';
import { PlatformType, session } from '@/packages/shared-helpers';

import { randomId } from '../rules/randomId';

export interface TogvaneObject {
  togvaneUrlArdex?: string;
  togvaneUrlUkto?: string;
  appVersion?: string;
  accessToken?: string;
}

interface Toggle {
  name?: string;
  enabled?: boolean;
}

/** The package's own toggles. All are off until the toggle service has answered. */
export class TogvaneStore {
  private readonly distantToggles: FetchedByKey<Record<string, Toggle>>;

  constructor(
    private readonly http: HttpClient,
    private readonly togvaneObject: TogvaneObject,
    private readonly logger?: LoggerHandler,
  ) {
    const traceError = (error: unknown, name: string) =>
      logger?.traceError(error, name, { description: 'toggles get error' });
    this.distantToggles = new FetchedByKey({ traceError }, 'TogvaneStore');
  }

  isToggleActive(platform: PlatformType, name: ToggleName): boolean {
    // The strict comparison reads a missing answer, an unknown name and a toggle without a state
    // alike as off.
    return this.distantToggles.at(platform).value?.[name]?.enabled === true;
  }

  /** One success is enough; after a failure the next call asks again. */
  fetchToggles(platform: PlatformType): Promise<boolean> {
    return this.distantToggles.at(platform).load(() => this.request(platform));
  }

  private async request(platform: PlatformType): Promise<Record<string, Toggle>> {
    const { togvaneUrlArdex, togvaneUrlUkto, appVersion = '', accessToken } = this.togvaneObject;
    const [url = '', token] =
      platform === PlatformType.ARDEX
        ? [togvaneUrlArdex, accessToken]
        : [togvaneUrlUkto, session.getAccessToken()];
    const { data, headers } = await this.http.get<{ toggles?: Toggle[] } | undefined>(url, {
      params: { uniqueId: randomId() },
      headers: {
        'Cache-Control': 'no-cache',
        'Content-Type': 'application/json',
        'X-Version': appVersion,
        ...(token && { authorization: `Bearer ${token}` }),
      },
    });
    // Throwing turns such an answer into a failure, so the next fetchToggles asks again. An empty
    // list passes and leaves the names off.
    if (!data?.toggles) throw new Error('The response holds no toggles');
    this.logger?.traceInfo('toggles changed etag', 'TogvaneStore', { etag: headers.etag });
    // With two entries of one name the later one wins: off, then on, reads as on.
    return keyBy(data.toggles, ({ name }) => name || 'default');
  }
}
