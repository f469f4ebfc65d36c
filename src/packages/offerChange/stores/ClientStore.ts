/*
 * Loads the customer's record and derives from it the name for a greeting, taking the legal
 * representative's first name where the customer has none.
 */
import { readAnswer } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';

import { consulterPersonneResolver } from '../documents/offers';
import type { NamedPerson } from '../documents/offers';
import type { Line } from './requests';

/** By which name the customer is addressed. */
export class ClientStore {
  readonly consulterPersonneResponse: Fetched<NamedPerson>;

  constructor({ tracer }: Line) {
    this.consulterPersonneResponse = new Fetched(tracer, 'fetchDataClientInfos');
  }

  get firstName(): string {
    return this.consulterPersonneResponse.value?.prenom ?? '';
  }

  get socialReasonName(): string {
    return this.consulterPersonneResponse.value?.representantLegal?.prenom ?? '';
  }

  /** With the comma of a greeting. */
  get name(): string {
    // The getters give an empty string for a missing name, so only || reaches the second one.
    // Without either, no lone comma is returned.
    const name = this.firstName || this.socialReasonName;
    return name && `${name},`;
  }

  async fetchDataClientInfos(personId: string): Promise<void> {
    // Without an id no request is made, and the earlier record stays.
    if (!personId) return;
    await this.consulterPersonneResponse.reload(async () =>
      readAnswer(await consulterPersonneResolver({ personId }), (data) => data.consulterPersonne ?? {}),
    );
  }

  reset(): void {
    this.consulterPersonneResponse.reset();
  }
}
