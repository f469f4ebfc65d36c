/**
 * What a phone keeps once it has been through the steps of the first launch. The walks, the simulated phone and the
 * bench all begin with it, so that a first sign-in leads straight to the tabs.
 */
export const endedOnboarding = { onboardingStore: { hasEnded: true } };
