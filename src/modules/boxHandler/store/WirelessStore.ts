import { makeAutoObservable, observableRef, runInAction } from 'mobx';

import type { KaleonHandler } from '@/core/logger/KaleonHandler';

import type { WifiNetwork } from '../types';
import { getWifiBand, sortWifiInfo } from '../wifiBands';
import type { WifiBand, WifiInfo } from '../wifiBands';
import { readNewAccess, writeNewAccess } from './keptAccess';
import type { NewAccess } from './keptAccess';

declare module '@/core/stores' {
  interface Stores {
    wirelessStore: WirelessStore;
  }
}

/** The box's Wi-Fi networks. Their keys live in memory, and one that the phone has to learn in the keychain too. */
export class WirelessStore {
  static readonly persisted = ['_boxName', 'hasKeptNewAccess'];

  /** All bands share one network name. */
  wifiUnified = false;
  bands: WifiInfo[] = [];
  /** The band that this phone uses. */
  useBand: WifiBand | undefined = undefined;
  newConfigUnified = false;
  /** Since its change the phone has lost the box, and has to join this network. */
  newAccess: NewAccess | undefined = undefined;
  private hasKeptNewAccess = false;
  private keychainWork = Promise.resolve();
  private _wifiControlEnabled = false;
  private _wifiGuestEnabledStatus: boolean | undefined = undefined;
  private _wifiGuestData: WifiNetwork = {};
  private _boxName: string | undefined = undefined;

  constructor(private readonly kaleon: Pick<KaleonHandler, 'traceError'>) {
    makeAutoObservable<this, '_wifiGuestData' | 'kaleon' | 'keychainWork'>(
      this,
      {
        bands: observableRef,
        newAccess: observableRef,
        _wifiGuestData: observableRef,
        bandData: false,
        kaleon: false,
        keychainWork: false,
      },
      { autoBind: true },
    );
  }

  /** The pauses of the Wi-Fi are switched on. */
  get wifiControlEnabled(): boolean {
    return this._wifiControlEnabled;
  }

  set wifiControlEnabled(isEnabled: boolean) {
    this._wifiControlEnabled = isEnabled;
  }

  /** The guests' network is on, as far as it is known. */
  get wifiGuestEnabledStatus(): boolean {
    return !!this._wifiGuestEnabledStatus;
  }

  get isWifiGuestStatusKnown(): boolean {
    return this._wifiGuestEnabledStatus !== undefined;
  }

  set wifiGuestEnabledStatus(isEnabled: boolean) {
    this._wifiGuestEnabledStatus = isEnabled;
  }

  get wifiGuestData(): WifiNetwork {
    return this._wifiGuestData;
  }

  set wifiGuestData(network: WifiNetwork) {
    this._wifiGuestData = network;
  }

  get boxName(): string | undefined {
    return this._boxName;
  }

  set boxName(name: string | undefined) {
    this._boxName = name;
  }

  bandData(band: WifiBand): WifiInfo | undefined {
    return this.bands.find((info) => info.band === band);
  }

  /** Takes the networks by the box's identifiers; those that name no band, such as the guests', are skipped. */
  setBands(networks: Record<string, WifiNetwork | null | undefined>): void {
    const bands = Object.entries(networks).flatMap(([identifier, network]): WifiInfo[] => {
      const band = getWifiBand(identifier);
      if (!band || !network) return [];
      const { passphrase = '', protocol = '' } = network.security ?? {};
      return [{ band, ssid: network.id ?? '', password: passphrase, protocol }];
    });
    this._boxName = bands[0]?.ssid;
    this.bands = bands.sort(sortWifiInfo);
    this.setNewAccess(undefined);
  }

  setNewAccess(access: NewAccess | undefined): void {
    this.newAccess = access;
    if (!access && !this.hasKeptNewAccess) return;
    this.hasKeptNewAccess = !!access;
    this.keychainWork = this.keychainWork
      .then(() => writeNewAccess(access))
      .catch((error: unknown) => this.kaleon.traceError(error, 'wirelessStore'));
  }

  /** Android may have ended the application before the phone had joined it. */
  async restoreNewAccess(): Promise<void> {
    if (!this.hasKeptNewAccess) return;
    const kept = await readNewAccess();
    if (!this.hasKeptNewAccess || this.newAccess) return;
    if (kept) runInAction(() => (this.newAccess = kept));
    else this.setNewAccess(undefined);
  }

  setWifiUnified(isUnified: boolean): void {
    this.wifiUnified = isUnified;
  }

  setNewConfigUnified(isUnified: boolean): void {
    this.newConfigUnified = isUnified;
  }

  setUseBand(band: WifiBand | undefined): void {
    this.useBand = band;
  }

  forgetKeptAnswers(): void {
    this._boxName = undefined;
  }

  reset(): void {
    this.forgetBox();
    this.setNewAccess(undefined);
  }

  /** The phone may still have to join a network that it has lost. */
  forgetBox(): void {
    this.bands = [];
    this._boxName = undefined;
    this.wifiUnified = false;
    this.useBand = undefined;
    this.newConfigUnified = false;
    this._wifiControlEnabled = false;
    this._wifiGuestEnabledStatus = undefined;
    this._wifiGuestData = {};
  }
}
