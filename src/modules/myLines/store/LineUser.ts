/*
 * Finds out who uses the line on view and where it is installed, by matching the contract's phone
 * number with the person's lines. The getters are computed by MobX from MyLinesStore, so they
 * follow a change of line or a new load.
 */
import { makeAutoObservable } from 'mobx';

import { buildSettings } from '@/core/config/buildSettings';
import type { Maybe } from '@/core/types/Answered';
import type { InstallationAddress, Line } from '@/core/types/person';
import { nationalizeAndSpace } from '@/core/utils/phoneNumbers';
import { capitalizeFirstLetterAndMinimize } from '@/core/utils/texts';

import type { MyLinesStore } from './MyLinesStore';

/** Who uses the line on view, and where. */
export class LineUser {
  constructor(private readonly store: MyLinesStore) {
    // The store is left out because it is only a reference to another observable object.
    makeAutoObservable<this, 'store'>(this, { store: false });
  }

  private get linesOfNumber(): Line[] {
    // An empty number matches nothing; otherwise lines whose own number formats to nothing could
    // lend their address and user to this contract.
    const { phoneNumber } = this.store.currentContract;
    return (this.store.data?.lignes?.items ?? []).filter(
      ({ numeroTel }) => phoneNumber !== '' && nationalizeAndSpace(numeroTel) === phoneNumber,
    );
  }

  get address(): Maybe<InstallationAddress> {
    // Several lines may share the number, so the first that has an address counts, not simply the
    // first.
    return this.linesOfNumber.find(({ adresseInstallation }) => adresseInstallation)?.adresseInstallation;
  }

  /** The holder may have changed it after the lines were loaded. */
  get userLine(): Line['utilisateur'] {
    const known = this.linesOfNumber.find(({ utilisateur }) => utilisateur);
    return this.store.detail('userLine').value ?? known?.utilisateur;
  }

  get fullName(): string {
    // With a last name alone, the join gives a leading space, which trim removes; with neither
    // name the result is empty.
    const names = [this.userLine?.prenom, this.userLine?.nom].map((name) =>
      capitalizeFirstLetterAndMinimize(name ?? ''),
    );
    return names.join(' ').trim();
  }

  /** The person's mail address that came with a box. */
  get kuboEmail(): string | undefined {
    return this.store.data?.comptesAcces?.find((login) =>
      login.includes(`@${buildSettings.BOX_MAIL_DOMAIN}`),
    );
  }
}
