import { makeAutoObservable, observableRef } from 'mobx';

import type { WifiNetwork } from '../types';
import { getWifiBand, sortWifiInfo } from '../wifiBands';
import type { WifiBand, WifiInfo } from '../wifiBands';

declare module '@/core/stores' {
  interface Stores {
    wirelessStore: WirelessStore;
  }
}

/** A network that the customer has just changed. */
export interface NewAccess {
  ssid: string;
  password: string;
  protocol: string;
  /** False as long as the change has no response. */
  isConfirmed: boolean;
}

/** The box's Wi-Fi networks. Their keys live in memory only. */
export class WirelessStore {
  static readonly persisted = ['_boxName'];

  /** All bands share one network name. */
  wifiUnified = false;
  bands: WifiInfo[] = [];
  /** The band that this phone uses. */
  useBand: WifiBand | undefined = undefined;
  newConfigUnified = false;
  /** Since its change the phone has lost the box, and has to join this network. */
  newAccess: NewAccess | undefined = undefined;
  private _wifiControlEnabled = false;
  private _wifiGuestEnabledStatus: boolean | undefined = undefined;
  private _wifiGuestData: WifiNetwork = {};
  private _boxName: string | undefined = undefined;

  constructor() {
    makeAutoObservable<this, '_wifiGuestData'>(
      this,
      { bands: observableRef, newAccess: observableRef, _wifiGuestData: observableRef, bandData: false },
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
    this.newAccess = undefined;
  }

  setNewAccess(access: NewAccess | undefined): void {
    this.newAccess = access;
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
    this.setBands({});
    this.wifiUnified = false;
    this.useBand = undefined;
    this.newConfigUnified = false;
    this._wifiControlEnabled = false;
    this._wifiGuestEnabledStatus = undefined;
    this._wifiGuestData = {};
  }
}
