import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  // The shortcuts of the home screen. They stand side by side, so they are short.
  common: {
    appQTV: 'Q.TV',
    boxOptions: 'Options box',
    mobileOptions: 'Options mobile',
    networkTest: 'Test du réseau',
    notice: "Mode d'emploi",
    order: 'Commandes',
    store: 'Magasins',
    vocalMessage: 'Messagerie vocale',
  },
});
