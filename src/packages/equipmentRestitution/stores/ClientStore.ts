import { readAnswer } from '@/core/gateway/ask';
import { Fetched } from '@/core/gateway/Fetched';
import type { StoreStatus } from '@/core/StoreStatus';
import { tracerOf } from '@/packages/kit';

import { required } from '../answers';
import { getClientInfos } from '../documents';
import { partsOf } from '../rules';
import type { AddressParts, Client } from '../types';

/** Who returns the equipment, and the billing address of its contract. */
export class ClientStore {
  private readonly infos = new Fetched<Client>(tracerOf(), 'getClientInfos');

  constructor(
    private readonly personId: string,
    private readonly contractId: string,
  ) {}

  get status(): StoreStatus {
    return this.infos.status;
  }

  get client(): Client | undefined {
    return this.infos.value;
  }

  /** It may have been corrected, and was not read again since. */
  get isOutdated(): boolean {
    return this.infos.isOutdated;
  }

  /** The load failed, and something that a label needs was left out, or may have been corrected since. */
  get isMissing(): boolean {
    const isWhole = this.contactEmail && this.address.street && (this.lastName || this.socialReason);
    return this.infos.hasFailed && (this.isOutdated || !isWhole);
  }

  get lastName(): string {
    return this.client?.nom ?? '';
  }

  get firstName(): string {
    return this.client?.prenom ?? '';
  }

  get socialReason(): string {
    return this.client?.raisonSociale ?? '';
  }

  get contactEmail(): string {
    return this.client?.coordonneesContact?.emails?.find(({ emailPrincipal }) => emailPrincipal)?.email ?? '';
  }

  get phone(): string {
    const phones = this.client?.coordonneesContact?.telephones;
    return phones?.find(({ telephonePrincipal }) => telephonePrincipal)?.numero ?? '';
  }

  get line(): string {
    return this.contract?.numeroTel ?? '';
  }

  get address(): AddressParts {
    return partsOf(this.billingAddress);
  }

  get mailbox(): string {
    return this.billingAddress?.boitePostale ?? '';
  }

  get additionalAddress(): string {
    return this.billingAddress?.complementAdresse1 ?? '';
  }

  private get contract() {
    return this.client?.contratsSignes?.items?.find(({ id }) => id === this.contractId);
  }

  private get billingAddress() {
    return this.contract?.compteFacturation?.adresseFacturation;
  }

  /** Nothing counts as known until the response, unless it `holdsMeanwhile`. */
  fetchDataClientInfos(holdsMeanwhile = false): Promise<boolean> {
    if (holdsMeanwhile) return this.infos.reload(this.request);
    this.infos.markStale();
    return this.load();
  }

  /** Sends nothing while the client is current. */
  load(): Promise<boolean> {
    return this.infos.load(this.request);
  }

  private readonly request = async () => {
    const personId = required(this.personId, "Can't fetch client infos");
    return readAnswer(await getClientInfos({ personId }), (data) => data.consulterPersonne);
  };
}
