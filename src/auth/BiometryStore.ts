import { makeAutoObservable } from 'mobx';

import { Service } from '@/core/enums';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { keychain } from '@/platform/keychain';
import type { KeychainEntry, KeychainPrompt } from '@/platform/keychain/types';

import {
  biometryAvailableType,
  canRetrieveFromBiometry,
  isBiometricHardwareAvailable,
} from './deviceBiometry';
import { ReadQueue } from './ReadQueue';
import { sharedRefreshToken } from './sharedRefreshToken';
import { t } from './wording.fr';

declare module '@/core/stores' {
  interface Stores {
    biometryStore: BiometryStore;
  }
}

/** What the application believes of an entry of the keychain, without opening it. */
interface BiometricValueInfos {
  stored: boolean;
  /** Opens to the owner's biometry only. */
  strong: boolean;
  /** A sign-in that yields a new value rewrites the entry. */
  needToBeUpdated: boolean;
  /** The entry was read or written successfully. */
  requestedSuccesfuly?: boolean;
}

/** A record of an older version may lack a service. */
type BiometricRecords = Partial<Record<Service, BiometricValueInfos>>;

interface BiometricValue {
  secret: string;
  extraData: string;
}

const defaultExtraData = 'defaultExtraData';
const services = [Service.RMEID, Service.LOGIN, Service.AUTHENTNAME, Service.USERNAME, Service.REFRESH_TOKEN];

const noInfos = (): BiometricValueInfos => ({ needToBeUpdated: false, stored: false, strong: false });
const noRecords = (): BiometricRecords => Object.fromEntries(services.map((service) => [service, noInfos()]));

const promptFor = (name: string): KeychainPrompt => ({
  title: `${name},\n${' '.repeat(10)}${t('common.fingreprintPromptTitle')}`,
  subtitle: t('common.fingerprintPromptDescription'),
  cancel: t('common.fingerprintPromptCancel'),
});

/** An error's own fields do not show in JSON. */
const failureText = (error: unknown): string =>
  JSON.stringify(error instanceof Error ? { name: error.name, message: error.message } : error);

/**
 * The small secrets that outlive a restart, each in its entry of the phone's keychain, and what is known of
 * them. No operation rejects: a failure is traced and answered with false.
 */
export class BiometryStore {
  static readonly persisted = ['biometricValuesInfos'];

  /** A new install may find what an earlier one left in the keychain, so it counts as holding something. */
  biometricValuesInfos: BiometricRecords = {
    ...noRecords(),
    [Service.USERNAME]: { ...noInfos(), stored: true },
  };
  /** The records are as the last run left them. */
  hydrated = false;
  /** A protected sign-in was tried in this run. */
  hadTriedBiometry = false;

  readonly isBiometricHardwareAvailable = isBiometricHardwareAvailable;
  readonly canRetrieveFromBiometry = canRetrieveFromBiometry;
  readonly biometryAvailableType = biometryAvailableType;

  /** One read at a time, so that never two prompts wait for the owner. */
  private readonly reads = new ReadQueue();
  /** The entries that were opened or written in this run. */
  private readonly sound = new Set<Service>();
  /** An entry takes several steps to write: another write or a deletion waits until they are done. */
  private lastChange: Promise<unknown> = Promise.resolve();

  constructor(private readonly kaleon: KaleonHandler) {
    makeAutoObservable<this, 'kaleon' | 'reads' | 'sound' | 'lastChange'>(
      this,
      { kaleon: false, reads: false, sound: false, lastChange: false },
      { autoBind: true },
    );
  }

  get isRmeStrong(): boolean {
    return this.infosOf(Service.RMEID).strong;
  }

  get isRtkStrong(): boolean {
    return this.infosOf(Service.REFRESH_TOKEN).strong;
  }

  /** The person comes back by their finger or face, and is greeted by what the keychain keeps of them until then. */
  get isProtected(): boolean {
    return this.isRmeStrong || this.isRtkStrong;
  }

  get hasDataInKeychain(): boolean {
    return services.some((service) => this.infosOf(service).stored);
  }

  get isUserAllowRmeLogin(): boolean {
    return this.allowsLogin(Service.RMEID);
  }

  get isUserAllowRtkLogin(): boolean {
    return this.allowsLogin(Service.REFRESH_TOKEN);
  }

  setBiometricValueInfos(service: Service, infos: BiometricValueInfos): void {
    this.biometricValuesInfos[service] = infos;
  }

  deleteBiometricValueInfos(service: Service): void {
    this.setBiometricValueInfos(service, noInfos());
  }

  biometryRequested(service: Service, isSuccessful = true): void {
    const infos = this.biometricValuesInfos[service];
    if (infos) infos.requestedSuccesfuly = isSuccessful;
  }

  /** Opens an entry, which shows the system's prompt when it is protected. */
  getValueFromBiometry(service: Service): Promise<BiometricValue | false> {
    return this.reads.ask(() => this.read(service));
  }

  /** Replaces an entry. */
  setValueBiometric(
    isProtected: boolean,
    secret: string,
    service: Service,
    extraData = defaultExtraData,
  ): Promise<boolean> {
    return this.inTurn(() => this.write(service, { account: extraData, secret }, isProtected));
  }

  /** Rewrites an entry and keeps its protection. */
  updateService(service: Service = Service.RMEID, secret: string, extraData?: string): Promise<boolean> {
    return this.setValueBiometric(
      this.infosOf(service).strong,
      secret,
      service,
      extraData || defaultExtraData,
    );
  }

  /** Protects an entry, or no longer protects it. */
  async switchServiceSafety(service = Service.RMEID): Promise<boolean> {
    const value = await this.getValueFromBiometry(service);
    if (!value) return false;
    return this.setValueBiometric(!this.infosOf(service).strong, value.secret, service, value.extraData);
  }

  /** True when the entry is gone and, as asked, its record cleared. */
  deleteSecretFromBio(service: Service, isRecordCleared = true): Promise<boolean> {
    return this.inTurn(() => this.remove(service, isRecordCleared));
  }

  /** All take their turn at once: no later read finds a secret, and no later write is deleted. */
  async deleteAllSecretsFromBiometry(): Promise<void> {
    await Promise.all(Object.values(Service).map((service) => this.deleteSecretFromBio(service)));
  }

  /** Settles when the keychain is as it was last asked to be. */
  settled(): Promise<unknown> {
    return this.lastChange;
  }

  reset(): void {
    this.biometricValuesInfos = noRecords();
    void this.deleteAllSecretsFromBiometry();
    this.reads.clear();
  }

  private infosOf(service: Service): BiometricValueInfos {
    return this.biometricValuesInfos[service] ?? noInfos();
  }

  private allowsLogin(service: Service): boolean {
    const { stored, strong, requestedSuccesfuly = false } = this.infosOf(service);
    return stored && (!strong || requestedSuccesfuly);
  }

  /** The change must not reject. */
  private inTurn<Answer>(change: () => Promise<Answer>): Promise<Answer> {
    const answer = this.lastChange.then(change);
    this.lastChange = answer;
    return answer;
  }

  /**
   * A sound entry stays until the new one is there: neither a failure nor the end of the application throws its owner
   * out. Any other one goes first, with its key, which may open nothing any more.
   */
  private async write(service: Service, entry: KeychainEntry, isProtected: boolean): Promise<boolean> {
    const isRenewal = this.sound.has(service) && this.infosOf(service).strong === isProtected;
    if (!isRenewal) await this.remove(service, false);
    try {
      await keychain.write(service, entry, { isProtected });
    } catch (error) {
      this.traceFailure('settingValue', service, error);
      if (!isRenewal) this.deleteBiometricValueInfos(service);
      return false;
    }
    this.sound.add(service);
    this.setBiometricValueInfos(service, {
      needToBeUpdated: true,
      requestedSuccesfuly: true,
      stored: true,
      strong: isProtected,
    });
    return true;
  }

  private async remove(service: Service, isRecordCleared: boolean): Promise<boolean> {
    this.sound.delete(service);
    try {
      await keychain.remove(service);
      if (isRecordCleared && service === Service.REFRESH_TOKEN) await sharedRefreshToken.remove();
    } catch (error) {
      this.traceFailure('deletingValue', service, error);
      return false;
    }
    if (isRecordCleared) this.deleteBiometricValueInfos(service);
    return isRecordCleared;
  }

  private async read(service: Service): Promise<BiometricValue | false> {
    await this.lastChange;
    const isProtected = this.infosOf(service).strong;
    try {
      const entry = await keychain.read(service, promptFor(isProtected ? await this.readUserName() : ''));
      if (entry) {
        this.sound.add(service);
        this.biometryRequested(service);
        return { secret: entry.secret, extraData: entry.account };
      }
      this.traceFailure('gettingValue', service, entry);
    } catch (error) {
      if (isProtected) await this.askAgainWithoutBiometry(service);
      this.traceFailure('gettingValue', service, error);
    }
    return false;
  }

  private async readUserName(): Promise<string> {
    const entry = await keychain.read(Service.USERNAME).catch(() => false as const);
    return entry ? entry.secret : '';
  }

  /** Without any biometry left on the phone, a protected entry never opens again: the next sign-in writes it. */
  private async askAgainWithoutBiometry(service: Service): Promise<void> {
    const isBiometryLeft = await keychain.enrolledBiometry().catch(() => true);
    if (isBiometryLeft) return;
    this.kaleon.traceInfo(`biometry: reset, service: ${service}`);
    this.setBiometricValueInfos(service, { needToBeUpdated: true, stored: false, strong: true });
  }

  private traceFailure(operation: string, service: Service, answer: unknown): void {
    const message = `service: ${service}, returnValue: ${failureText(answer)}`;
    this.kaleon.traceError({ message, name: `biometry: error ${operation}` }, 'BiometryStore');
  }
}
