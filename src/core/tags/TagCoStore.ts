import { makeAutoObservable, observableRef } from 'mobx';

import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { tagManager } from '@/platform/tagManager';

import type { TagCoType } from './enums';
import { variantText } from './pageVariables';
import type { PageVariables, TagFields } from './pageVariables';

/** How long a page counts as the one that the customer is on, in milliseconds. */
const visitTime = 30 * 60_000;

/** The page that the customer is on, and the way to the operator's tag manager. */
export class TagCoStore {
  private visit: { variables: PageVariables; end: number } | null = null;

  constructor(private readonly kaleon: KaleonHandler) {
    makeAutoObservable<this, 'kaleon' | 'visit'>(
      this,
      // The time decides too, so the answer is found anew at each read.
      { kaleon: false, visit: observableRef, latestPageParams: false },
      { autoBind: true },
    );
  }

  /** What the latest page tag said; false when none was sent for a while. */
  get latestPageParams(): PageVariables | false {
    return !!this.visit && Date.now() < this.visit.end && this.visit.variables;
  }

  set latestPageParams(variables: PageVariables | false) {
    if (variables && Object.keys(variables).length > 0) this.setLatestPageParams(variables);
  }

  setLatestPageParams(variables: PageVariables): void {
    this.visit = { variables, end: Date.now() + visitTime };
  }

  /** The tag manager's identifier of this application, "" when it gives none. */
  async getTCUserId(): Promise<string> {
    try {
      return await tagManager.userId();
    } catch (error) {
      this.kaleon.traceError(error, 'getTCUserId');
      return '';
    }
  }

  /** Hands a record over. Whether the tag manager takes it is no concern of the screens. */
  sendTag(kind: TagCoType, { pageVariante, ...fields }: TagFields, context: TagFields): void {
    const record = { event: kind, ...fields, pageVariante: variantText(pageVariante ?? ''), ...context };
    tagManager.send(record).catch((error: unknown) => this.kaleon.traceError(error, 'sendTag'));
  }
}
