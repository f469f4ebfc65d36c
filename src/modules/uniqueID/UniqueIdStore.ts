import { makeAutoObservable, observableRef } from 'mobx';

import { Fetched } from '@/core/gateway/Fetched';
import type { GraphClient } from '@/core/gateway/GraphClient';
import { Sending } from '@/core/gateway/Sending';
import type { Tracer } from '@/core/gateway/settle';
import type { GlobalData } from '@/core/types/globalData';

import type { ContactNumber, ContactEmail } from './documents';

declare module '@/core/stores' {
  interface Stores {
    uniqueIdStore: UniqueIdStore;
  }
}

interface ContactRequest {
  globalClient: GraphClient;
  /** Takes the place of the signed-in person's token. */
  accessToken?: string;
  idPersonne: string;
}

/** What the forms for a login, a password and a contact number know of a person. Nothing of it is persisted. */
export class UniqueIdStore {
  /** Whoever has just set a password goes straight to the tabs. */
  skipOnboarding = false;
  isFirstLaunch = true;
  /** The answer by which the operator asked for a login of the person's own, once they were led to the form. */
  askedBy: GlobalData | undefined = undefined;
  readonly numbers: Fetched<ContactNumber[]>;
  /** Sets a login or a password. Only a sign-in tells whether one without a response was done. */
  readonly sending: Sending;
  private readonly emails: Fetched<ContactEmail[]>;

  constructor(kaleon: Tracer) {
    this.numbers = new Fetched(kaleon, 'query eligibilite changement coordonnees Error');
    this.sending = new Sending(kaleon, 'useSubmitIdentity');
    this.emails = new Fetched(kaleon, 'query consulter coordonnees contact data Error');
    makeAutoObservable<this, 'emails'>(
      this,
      { numbers: false, emails: false, sending: false, askedBy: observableRef },
      { autoBind: true },
    );
  }

  get storeStatus() {
    return this.numbers.status;
  }

  get phonesContact() {
    return this.numbers.value;
  }

  get emailsContact() {
    return this.emails.value;
  }

  get contactEmail() {
    return this.emailsContact?.find(({ emailPrincipal }) => emailPrincipal);
  }

  setSkipOnboarding(skipOnboarding: boolean): void {
    this.skipOnboarding = skipOnboarding;
  }

  setIsFirstLaunch(isFirstLaunch: boolean): void {
    this.isFirstLaunch = isFirstLaunch;
  }

  setAskedBy(answer: GlobalData | undefined): void {
    this.askedBy = answer;
  }

  /** Forgets the addresses first: they may be those of whoever used the forms before. */
  fetchCoordinatesContact({ globalClient, accessToken, idPersonne }: ContactRequest): Promise<boolean> {
    this.emails.reset();
    return this.emails.load(async () =>
      (await import('./requests')).askContactEmails(globalClient, idPersonne, accessToken),
    );
  }

  reset(): void {
    this.numbers.reset();
    this.emails.reset();
    this.sending.reset();
    this.askedBy = undefined;
  }
}
