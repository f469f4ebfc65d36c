import { makeAutoObservable, observableRef } from 'mobx';

import { getDevKey, updateAppConfig } from '@/core/config/appConfig';
import type { ToggleName } from '@/core/config/tables/flag';
import { getUrl } from '@/core/config/urls';
import type { HttpClient } from '@/core/http/httpClient';
import type { KaleonHandler } from '@/core/logger/KaleonHandler';
import { updateI18n } from '@/core/wording/dictionary';
import type { Texts } from '@/core/wording/dictionary';
import { device } from '@/platform/device';
import { random } from '@/platform/random';

import { askService, ifNoneMatch, noCache } from './askService';
import { expandLabels } from './expandLabels';
import { fileVersion } from './fileVersion';
import { isUpdateRequired } from './versionConfig';
import type { VersionConfig } from './versionConfig';

export interface Toggle {
  name?: string;
  enabled?: boolean;
  variants?: unknown[];
}

/** A remote document with the version of the application that it was fetched for. */
interface Versioned<Data> {
  data: Data;
  version: string;
}

interface TogglesOptions {
  accessToken?: string;
  id_personne?: string;
  overridesHeaders?: Record<string, string>;
}

/** Texts, settings, supported versions and toggles, as the operator last gave them. */
export class DistantConfigStore {
  static readonly persisted = [
    'etagLabels',
    'etagConfig',
    'etagToggles',
    'distantLabels',
    'distantConfig',
    'versionConfig',
    'distantToggles',
    '_uniqueId',
  ];

  etagLabels = '';
  etagConfig = '';
  etagToggles = '';
  distantLabels: Versioned<Texts> | null = null;
  distantConfig: Versioned<object> | null = null;
  versionConfig: VersionConfig | null = null;
  /** The toggles in force by name; the developer tools change them in place. */
  distantToggles: Record<string, Toggle> = {};
  togglesList: Toggle[] = [];
  needToUpdateApp = false;
  private _uniqueId = '';
  private _isFetchedData = false;
  private _isHydrated = false;
  /** The person whose toggles were last asked for, until they sign out. */
  private togglesOwner: string | undefined;

  constructor(
    readonly kaleon: KaleonHandler,
    readonly httpClient: HttpClient,
  ) {
    makeAutoObservable(
      this,
      {
        kaleon: false,
        httpClient: false,
        distantLabels: observableRef,
        distantConfig: observableRef,
        versionConfig: observableRef,
        togglesList: observableRef,
      },
      { autoBind: true },
    );
  }

  isToggleActive(name: ToggleName): boolean {
    return Boolean(this.distantToggles[name]?.enabled);
  }

  /** Names this installation to the toggle service; empty until the stored fields are back. */
  get uniqueId(): string {
    return this._uniqueId;
  }

  set uniqueId(id: string) {
    this._uniqueId = id;
  }

  /** Whether the toggles of a known person have been received. */
  get isFetchedData(): boolean {
    return this._isFetchedData;
  }

  set isFetchedData(isFetched: boolean) {
    this._isFetchedData = isFetched;
    if (!isFetched) this.togglesOwner = undefined;
  }

  get isHydrated(): boolean {
    return this._isHydrated;
  }

  set isHydrated(isHydrated: boolean) {
    this._isHydrated = isHydrated;
    if (isHydrated) this._uniqueId ||= random.uuid();
  }

  fetch(): void {
    this.fetchLabels();
    this.fetchConfig();
    this.fetchVersion();
    void this.fetchToggles();
  }

  fetchLabels(): void {
    if (getDevKey('cancelDistantLabels')) return;
    const version = fileVersion();
    const kept = this.distantLabels?.version === version ? this.distantLabels : null;
    void askService(this, {
      name: 'i18n',
      url: getUrl({ key: 'i18nProd', data: { version } }).url,
      headers: { ...noCache, ...ifNoneMatch(kept ? this.etagLabels : '') },
      onNew: (labels, etag) => {
        this.setDistantLabels({ data: expandLabels(labels), version });
        this.setEtagLabels(etag);
      },
      onUnchanged: () => kept && this.setDistantLabels(kept),
    });
  }

  fetchConfig(): void {
    if (getDevKey('cancelDistantConfig')) return;
    const version = fileVersion();
    const kept = this.distantConfig?.version === version ? this.distantConfig : null;
    void askService(this, {
      name: 'config',
      url: getUrl({ key: 'pavoline', data: { version } }).url,
      headers: { ...noCache, ...ifNoneMatch(kept ? this.etagConfig : '') },
      onNew: (data, etag) => {
        this.setDistantConfig({ data, version });
        this.setEtagConfig(etag);
      },
      onUnchanged: () => kept && this.setDistantConfig(kept),
    });
  }

  fetchVersion(): void {
    void askService(this, {
      name: 'version',
      url: getUrl({ key: 'pavoline', data: { version: 'versions' } }).url,
      context: 'DistantVersionForUpdate',
      headers: noCache,
      onNew: (versions) => {
        this.setVersiontConfig(versions);
        this.setForcingUpdate();
      },
    });
  }

  /** Settles as soon as the toggles are asked for. */
  fetchToggles({ accessToken, id_personne, overridesHeaders }: TogglesOptions = {}): Promise<void> {
    if (this.isFetchedData) return Promise.resolve();
    const isOfPerson = Boolean(id_personne && this.uniqueId);
    if (isOfPerson) this.togglesOwner = id_personne;
    // A person's toggles never give way to those of the last one, nor to those that were asked for before anybody was known.
    const isLate = () => (isOfPerson ? this.togglesOwner !== id_personne : this.isFetchedData);
    void askService(this, {
      name: 'toggles',
      url: getUrl({ key: 'togvane' }).url,
      headers: {
        ...noCache,
        'Content-Type': 'application/json',
        ...ifNoneMatch(this.etagToggles),
        'X-Version': device.appVersion(),
        ...(accessToken ? { authorization: `Bearer ${accessToken}` } : {}),
        ...overridesHeaders,
      },
      params: { uniqueId: this.uniqueId, 'x-oauth2-idpersonne': id_personne },
      onNew: (body, etag) => {
        if (isLate()) return;
        this.setDistantToggles((body as { toggles: Toggle[] }).toggles);
        this.setEtagToggles(etag);
        if (isOfPerson) this.isFetchedData = true;
      },
      onUnchanged: () => {
        if (isOfPerson && !isLate()) this.isFetchedData = true;
      },
    });
    return Promise.resolve();
  }

  /** Decides by the supported versions whether the application must be updated before it is used. */
  setForcingUpdate(): void {
    this.needToUpdateApp = isUpdateRequired(this.versionConfig ?? {}) ?? this.needToUpdateApp;
  }

  setEtagLabels(etag: string): void {
    this.etagLabels = etag;
  }

  setEtagConfig(etag: string): void {
    this.etagConfig = etag;
  }

  setEtagToggles(etag: string): void {
    this.etagToggles = etag;
  }

  setDistantLabels(labels: Versioned<Texts>): void {
    this.distantLabels = labels;
    if (labels.version === fileVersion()) updateI18n(labels.data);
  }

  setDistantConfig(config: Versioned<object>): void {
    this.distantConfig = config;
    if (config.version === fileVersion()) updateAppConfig(config.data);
  }

  setVersiontConfig(versions: VersionConfig): void {
    this.versionConfig = versions;
  }

  setDistantToggles(toggles: Toggle[]): void {
    this.distantToggles = Object.fromEntries(toggles.map((toggle) => [toggle.name || 'default', toggle]));
    this.togglesList = toggles;
  }

  /** Asks for the whole documents again. The toggles stay meanwhile: without them, features would vanish. */
  forgetKeptAnswers(): void {
    this.etagLabels = '';
    this.etagConfig = '';
    this.etagToggles = '';
    this.fetch();
  }

  reset(): void {
    this.etagLabels = '';
    this.etagConfig = '';
    this.etagToggles = '';
    this.distantLabels = null;
    this.distantConfig = null;
    this.versionConfig = null;
    this.distantToggles = {};
    this.togglesList = [];
    this.needToUpdateApp = false;
    this._uniqueId = '';
    this._isFetchedData = false;
    this._isHydrated = false;
  }
}
