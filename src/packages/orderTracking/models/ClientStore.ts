/*
 * Holds the identity and contact details of one person at a time. `getInfos` loads them into a
 * single `Fetched`, and the getters derive from its value, so there is no second copy to keep in
 * step. Before anything is known, texts are "" and lists are empty.
 */
import { readAnswer } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import type { StoreStatus } from '@/core/StoreStatus';
import { tracerOf } from '@/packages/kit';
import type { LoggerHandler } from '@/packages/kit';

import { hasRel } from '../documents/gateway';
import { getClientInfos } from '../documents/orders';
import type { Client } from '../types';

/** The person whose orders these are. A company answers with its legal representative. */
export class ClientStore {
  private readonly reading: Fetched<Client>;
  private personId = '';

  constructor({ logger }: { logger?: LoggerHandler }) {
    this.reading = new Fetched(tracerOf(logger), 'getClientInfos');
  }

  get storeStatus(): StoreStatus {
    return this.reading.status;
  }

  get client(): Client {
    return this.reading.value ?? {};
  }

  get civility(): string {
    return this.identity('civilite');
  }

  get lastName(): string {
    return this.identity('nom');
  }

  get firstName(): string {
    return this.identity('prenom');
  }

  get dateOfBirth(): string {
    return this.identity('dateNaissance');
  }

  get birthDepartment(): string {
    return this.identity('departementNaissance');
  }

  get contactInfos() {
    return this.client.coordonneesContact;
  }

  get emails() {
    return this.contactInfos?.emails ?? [];
  }

  get phonesNumbers() {
    return this.contactInfos?.telephones ?? [];
  }

  /**
   * Without an address flagged as principal this is "", not the first of the list.
   */
  get mainEmail(): string {
    return this.emails.find(({ emailPrincipal }) => emailPrincipal)?.email ?? '';
  }

  get mainPhoneNumber(): string {
    return this.phonesNumbers.find(({ telephonePrincipal }) => telephonePrincipal)?.numero ?? '';
  }

  get logins(): string[] {
    return this.client.comptesAcces ?? [];
  }

  get idIdentite(): string {
    return this.client.idIdentite ?? '';
  }

  /**
   * One of the two links is enough.
   */
  get isClient(): boolean {
    return ['contratsSignes', 'contratsUtilises'].some((rel) => hasRel(this.client._linksList, rel));
  }

  /** Once for each person. Never rejects. */
  getInfos = async (personId: string): Promise<void> => {
    // An empty id leaves the person known so far in place.
    if (!personId) return;
    // Reset before the new id is loaded, so that one person's details are not shown as another's.
    // The same id again keeps what was read.
    if (personId !== this.personId) this.reading.reset();
    this.personId = personId;
    await this.reading.load(async () =>
      readAnswer(await getClientInfos({ personId }), (data) => data.consulterPersonne ?? {}),
    );
  };

  /**
   * `||` lets an empty string fall through as well: a company whose own `nom` is "" gets the `nom`
   * of its representative.
   */
  private identity(field: keyof NonNullable<Client['representantLegal']>): string {
    return this.client[field] || this.client.representantLegal?.[field] || '';
  }
}
