import { makeAutoObservable } from 'mobx';

import type { RouteName } from '@/navigation/RouteParams';

declare module '@/core/stores' {
  interface Stores {
    onboardingStore: OnboardingStore;
  }
}

interface OnboardingSetup {
  /** Where the end modal leads. */
  externNav: { leave: { path: RouteName; nextPath: string }; nextOnboarding: { path: RouteName } };
  isBoxClient: boolean;
  isMobileClient: boolean;
}

/** What the steps of the first launch need to know. */
export class OnboardingStore {
  static readonly persisted = ['hasEnded'];

  externNav: OnboardingSetup['externNav'] | undefined = undefined;
  isBoxClient = false;
  isMobileClient = false;
  /** This installation has gone from the steps to the tabs, so they don't come back. */
  hasEnded = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setup({ externNav, isBoxClient, isMobileClient }: OnboardingSetup): void {
    this.externNav = externNav;
    this.isBoxClient = isBoxClient;
    this.isMobileClient = isMobileClient;
  }

  end(): void {
    this.hasEnded = true;
  }
}
