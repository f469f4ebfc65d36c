import { pageHistory } from '@/platform/pageHistory';

import type { OauthPayload } from './types';

/** Who is connected: the customer or, in the web customer area, somebody who advises them. */
export class User {
  private fallbackId?: string;

  constructor(
    private readonly payload?: OauthPayload,
    private readonly isWebArea = false,
  ) {
    this.getId();
  }

  get personId(): string | undefined {
    return this.payload?.id_personne || this.fallbackId;
  }

  get userType(): string | undefined {
    return this.payload?.user_type;
  }

  get login(): string | undefined {
    return this.payload?.login;
  }

  set id(id: string) {
    this.fallbackId = id;
  }

  get isCDC(): boolean {
    return this.is('CDC');
  }

  get isCDV(): boolean {
    return this.is('CDV');
  }

  get isSupport(): boolean {
    return this.is('SUPPORT');
  }

  get isClient(): boolean {
    return this.is('CLIENT');
  }

  /** An adviser, who uses the twins of the routes. */
  get isCDCorCDV(): boolean {
    return this.isCDC || this.isCDV;
  }

  is(type: string): boolean {
    return this.userType === type;
  }

  /** An adviser's page names the advised person in its path. */
  getId(): void {
    if (!this.isWebArea || this.isClient || !this.payload) return;
    this.id = /\/personne\/(\d+)/.exec(pageHistory.path())?.[1] ?? '';
  }
}

export interface OauthClient {
  user: User;
}

export const createOauthClient = (
  { payload }: { payload?: OauthPayload },
  isWebArea = false,
): OauthClient => ({
  user: new User(payload, isWebArea),
});
