import { makeAutoObservable, observableRef } from 'mobx';

import { getReachabilityNetwork, getUserAgentTemplate } from '@/core/utils/device';
import type { NetworkState } from '@/platform/network/types';

/** The current network, and what the operator's services are told of it and of the application. */
export class ConfigStore {
  /** As the connection watcher last reported it. */
  connexionState: NetworkState | null = null;
  /** Screens that make room for the keyboard themselves switch this off. */
  enableKeyboardAvoidingView = true;
  private template = '';

  constructor() {
    makeAutoObservable(this, { connexionState: observableRef }, { autoBind: true });
    void getUserAgentTemplate().then((template) => (this.userAgentTemplate = template));
  }

  /** The user agent with "{connexion}" in place of the network; empty until it is known. */
  get userAgentTemplate(): string {
    return this.template;
  }

  set userAgentTemplate(template: string) {
    this.template = template;
  }

  setConnexionState(state: NetworkState): void {
    this.connexionState = state;
  }

  setEnableKeyboardAvoidingView(isEnabled: boolean): void {
    this.enableKeyboardAvoidingView = isEnabled;
  }

  getUserAgent(): string {
    return this.template.replace('{connexion}', () => getReachabilityNetwork(this.connexionState));
  }
}
