import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  // The shortcuts of the home screen. They stand side by side, so they are short.
  common: {
    // What the bell is called for those who don't see its dot.
    homeScreen: { notifications: { true: 'Notifications, du nouveau', false: 'Notifications' } },
    appQTV: 'Q.TV',
    boxOptions: 'Options box',
    mobileOptions: 'Options mobile',
    networkTest: 'Test du réseau',
    order: 'Commandes',
  },
});
