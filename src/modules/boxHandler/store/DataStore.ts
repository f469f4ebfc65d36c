import { makeAutoObservable, observableRef } from 'mobx';

import { getConfigParameter } from '@/core/config/appConfig';

import { boxPictures } from '../boxPictures';
import { ForceSignal, gradeSignal } from '../forceSignal';
import { byPort, hasAddress, isActive, isTvBox, toInteger } from '../hosts';
import { boxTypes } from '../types';
import type { Extender, Host, Numeric, Repeater, Rule } from '../types';
import { t } from '../wording.fr';

declare module '@/core/stores' {
  interface Stores {
    dataStore: DataStore;
  }
}

const zolvModelName = 'Vexa 7316c';
const connectedState = 2;
const usualReminderFrequency = 4;

/** What the box reports about itself and its devices. Lists are replaced, never changed in place. */
export class DataStore {
  static readonly persisted = ['_displayGoToEquipmentBox'];

  /** The box answers on the phone's network. */
  boxAccessible = false;
  internetState: Numeric | undefined = undefined;
  wanIp = '';
  boxMacAddress = '';
  /** The strength of this phone's link, in dBm. */
  rssi0: Numeric | undefined = undefined;
  stbList: Host[] = [];
  hostsList: Host[] = [];
  /** Until the box has listed its devices, empty lists don't mean "none". */
  areHostsKnown = false;
  repeaterList: Repeater[] = [];
  repeaterZolvList: Extender[] = [];
  deviceConnectedToRepeaterList: Extender[] = [];
  modelname: string | undefined = undefined;
  /** 0 when the administration password was never set. */
  userConfigured: number | undefined = undefined;
  hasZolvAdminPwd = false;
  /** By the contract, which is known before the box answers. */
  isZolvFromLine = false;
  /** The pauses, in groups that share their hours. */
  boxRulesList: Rule[][] = [];
  wifiRulesList: Rule[][] = [];
  parentalControlEnabled = false;
  private _displayGoToEquipmentBox = 0;

  constructor() {
    makeAutoObservable(
      this,
      {
        stbList: observableRef,
        hostsList: observableRef,
        repeaterList: observableRef,
        repeaterZolvList: observableRef,
        deviceConnectedToRepeaterList: observableRef,
        boxRulesList: observableRef,
        wifiRulesList: observableRef,
      },
      { autoBind: true },
    );
  }

  get isBoxAccessible(): boolean {
    return this.boxAccessible;
  }

  set isBoxAccessible(isAccessible: boolean) {
    this.boxAccessible = isAccessible;
  }

  /** Counts the visits of the list of restricted devices. */
  get displayGoToEquipmentBox(): number {
    return this._displayGoToEquipmentBox;
  }

  set displayGoToEquipmentBox(count: number) {
    this._displayGoToEquipmentBox = count;
  }

  get needToDisplayGoToEquipmentBox(): boolean {
    const frequency = getConfigParameter('go_to_equipment_box_display-frequency') || usualReminderFrequency;
    return this._displayGoToEquipmentBox % frequency === 0;
  }

  // The box

  get boxType(): boxTypes {
    if (this.modelname === zolvModelName) return boxTypes.zolv;
    const model = this.modelname?.toLowerCase();
    const isCorandel = getConfigParameter('corandelBoxModelNames')?.some(
      (name) => name.toLowerCase() === model,
    );
    return isCorandel ? boxTypes.corandel : boxTypes.other;
  }

  get isZolv(): boolean {
    return this.boxType === boxTypes.zolv;
  }

  get isCorandel(): boolean {
    return this.boxType === boxTypes.corandel;
  }

  get boxFrontImageUrl() {
    return boxPictures[this.boxType].front;
  }

  get boxBackImageUrl() {
    return boxPictures[this.boxType].back;
  }

  get hasInternet(): boolean {
    return toInteger(this.internetState) === connectedState;
  }

  get hasAdminPassword(): boolean {
    return this.isZolv ? this.hasZolvAdminPwd : this.userConfigured !== 0;
  }

  /** Without a reading, this phone's link counts as weak. */
  get getForceSignal(): ForceSignal {
    return gradeSignal(this.rssi0) ?? ForceSignal.WEAK;
  }

  get isWeakSignal(): boolean {
    return this.getForceSignal === ForceSignal.WEAK;
  }

  // Its devices

  get wifiEquipmentList(): Host[] {
    return this.linkedToBox('Wifi').filter((host) => host.parentalcontrol?.status !== 'Forbidden');
  }

  /** The best signals first. */
  get sortedWifiEquipmentList(): Host[] {
    return this.linkedToBox('Wifi')
      .filter(hasAddress)
      .sort((one, other) => this.getEquipmentForceSignal(other) - this.getEquipmentForceSignal(one));
  }

  get restrictedWifiEquipmentList(): Host[] {
    return this.sortedWifiEquipmentList.filter((host) => this.isRestrictedEquipment(host));
  }

  get ethernetEquipmentList(): Host[] {
    return this.linkedToBox('Ethernet').sort(byPort);
  }

  get connectedDevices(): Host[] {
    return this.hostsList.filter(isActive).filter(hasAddress);
  }

  get deviceRecentlyConnected(): Host[] {
    return this.hostsList.filter(
      (host) => host.active === 0 && toInteger(host.lastseen) > 0 && host.macaddress,
    );
  }

  get restrictedDeviceNumber(): number {
    return this.hostsList.filter((host) => isActive(host) && this.isRestrictedEquipment(host)).length;
  }

  get isSTBActive(): boolean {
    return this.stbList.some(({ active }) => active);
  }

  /** Without a reading, a device's link counts as good. */
  getEquipmentForceSignal(host: Host): ForceSignal {
    return gradeSignal(host.wireless?.rssi0) ?? ForceSignal.GOOD;
  }

  getEquipmentName(host: Host): string {
    if (isTvBox(host)) return t('modules.boxHandler.equipments.tv');
    return host.hostname || host.detected_devicetype || host.ipaddress || '';
  }

  getFormatedEquipmentSpeed(host: Host): string | undefined {
    const speed = toInteger(host.ethernet?.speed);
    if (!speed) return undefined;
    return speed >= 1000
      ? t('modules.boxHandler.equipments.gbps', { speed: String(speed / 1000) })
      : t('modules.boxHandler.equipments.mbps', { speed: String(speed) });
  }

  getEquipmentBand(host: Host): Numeric {
    return host.wireless?.band ?? '';
  }

  isRestrictedEquipment(host: Host): boolean {
    return host.parentalcontrol?.enable === 1;
  }

  // Repeaters

  isRepeater({ devicetype, detected_devicetype }: Host): boolean {
    return [devicetype, detected_devicetype].some((kind) => kind?.toLowerCase() === 'repeater');
  }

  isConnectedToRepeater(host: Host): boolean {
    return (host.wireless?.wexindex ?? 0) > 0;
  }

  isConnectedToRepeaterZolv(host: Host): boolean {
    return this.deviceConnectedToRepeaterList.some(({ mac }) => !!mac && mac === host.macaddress);
  }

  isNotConnectedToRepeater(host: Host): boolean {
    return !this.isConnectedToRepeater(host) && !this.isConnectedToRepeaterZolv(host);
  }

  getDevicesConnectedToRepeater(repeater: Host): Host[] {
    return this.hostsList.filter((host) => isActive(host) && host.wireless?.wexindex === repeater.id);
  }

  /** A device that the extender names, but the box doesn't list, leaves an empty entry. */
  getDevicesConnectedToRepeaterZolv(repeater: Host): (Host | undefined)[] {
    const path = this.repeaterZolvList.find(({ id }) => id === repeater.id)?.extender_path;
    return this.deviceConnectedToRepeaterList
      .filter(({ extender_path }) => extender_path === path)
      .map(({ mac }) => this.hostsList.find(({ macaddress }) => macaddress === mac));
  }

  getDeviceNumberConnectedToRepeater(repeater: Host): number {
    return this.isZolv
      ? this.getDevicesConnectedToRepeaterZolv(repeater).length
      : this.getDevicesConnectedToRepeater(repeater).length;
  }

  // Ports

  getEquipmentIndexFromPort(port: number): number {
    return this.ethernetEquipmentList.findIndex((host) => this.isOnPort(host, port));
  }

  hasEquipmentOnPort(port: number): boolean {
    return this.getEquipmentIndexFromPort(port) !== -1;
  }

  getEquipmentsNumberFromPort(port: number): number {
    return this.ethernetEquipmentList.filter((host) => this.isOnPort(host, port)).length;
  }

  isOnPort({ ethernet }: Host, port: number): boolean {
    return this.isZolv
      ? ethernet?.port === port
      : ethernet?.physicalport === port || ethernet?.logicalport === port;
  }

  private linkedToBox(link: 'Wifi' | 'Ethernet'): Host[] {
    return this.hostsList.filter(
      (host) => host.link?.startsWith(link) && isActive(host) && this.isNotConnectedToRepeater(host),
    );
  }

  // What the box's responses write

  setZolvModelFromLine(isZolv: boolean): void {
    this.isZolvFromLine = isZolv;
  }

  setWanIp(address = ''): void {
    this.wanIp = address;
  }

  setBoxMacAddress(address = ''): void {
    this.boxMacAddress = address;
  }

  setInternetState(state: Numeric | undefined): void {
    this.internetState = state;
  }

  setRSSI0(rssi: Numeric | undefined): void {
    this.rssi0 = rssi;
  }

  setModelName(name: string | undefined): void {
    this.modelname = name;
  }

  setUserConfigured(userConfigured: number | undefined): void {
    this.userConfigured = userConfigured;
  }

  sethasZolvAdminPwd(hasPassword: boolean): void {
    this.hasZolvAdminPwd = hasPassword;
  }

  setSTBList(hosts: Host[]): void {
    this.stbList = hosts;
  }

  setHostsList(hosts: Host[]): void {
    this.hostsList = hosts;
    this.areHostsKnown = true;
  }

  setRepeaterList(repeaters: Repeater[] = []): void {
    this.repeaterList = repeaters;
  }

  setRepeaterZolvList(extenders: Extender[] = []): void {
    this.repeaterZolvList = extenders;
  }

  setDeviceConnectedToRepeaterList(extenders: Extender[] = []): void {
    this.deviceConnectedToRepeaterList = extenders;
  }

  /** Forgets what a box reported, before another one may be read. */
  forgetBox(): void {
    this.internetState = this.rssi0 = this.modelname = this.userConfigured = undefined;
    this.wanIp = this.boxMacAddress = '';
    this.areHostsKnown = this.hasZolvAdminPwd = this.parentalControlEnabled = false;
    this.stbList = this.hostsList = [];
    this.repeaterList = this.repeaterZolvList = this.deviceConnectedToRepeaterList = [];
    this.boxRulesList = this.wifiRulesList = [];
  }

  reset(): void {
    this.forgetBox();
    this.boxAccessible = this.isZolvFromLine = false;
  }
}
