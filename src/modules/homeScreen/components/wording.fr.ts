import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  common: {
    solvantaHomeScreen: {
      lostNotices: "Vos notifications n'ont pas pu être chargées",
      hero: {
        title: 'Bonjour {name}',
        subtitle: "Vos lignes et vos factures, en\u00a0un\u00a0coup\u00a0d'œil",
        // Whoever may only use a line sees no invoice.
        subtitleRestricted: "Votre ligne et votre conso, en\u00a0un\u00a0coup\u00a0d'œil",
      },
      needHelp: {
        title: "Besoin d'aide\u00a0?",
        kuboDescription: 'Pour ma box Internet',
        mobileDescription: 'Pour mon mobile',
        cle4GOr5GBoxDescription: 'Pour ma box 4G ou 5G',
        cle4GDescription: 'Pour ma clé 4G',
      },
    },
  },
});
