import { makeAutoObservable } from 'mobx';

export interface Hosts {
  /** The REST back end. */
  host?: string;
  /** The GraphQL gateway. */
  graphqlHost?: string;
}

/** Where the package's back ends stand. */
export class ConfigStore {
  readonly defaultHost: string;
  externalConfig: Hosts = {};

  constructor({ host }: { host: string }) {
    this.defaultHost = host;
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setExternalConfig(config: Hosts): void {
    this.externalConfig = config;
  }

  get host(): string {
    return this.externalConfig.host || this.defaultHost;
  }

  get graphqlHost(): string {
    return this.externalConfig.graphqlHost || `${this.host}/graphql`;
  }
}
