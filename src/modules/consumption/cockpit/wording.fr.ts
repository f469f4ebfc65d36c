/*
 * Holds the French texts of the cockpit's consumption and boost cards and exports the t that looks
 * them up. Components build a key from a shared prefix and an ending, so moving or renaming a
 * branch here breaks those paths.
 */
import { withTexts } from '@/core/wording/t';

/**
 * Names in braces must match the values that the components pass. A value may go unused: the
 * charge outside the plan is passed as both amount and price, and the text takes the price. The
 * escaped non-breaking spaces keep a colon or question mark on the line of the word before it.
 */
export const t = withTexts({
  modules: {
    myLinesNew: {
      consumptionCard: {
        fixe: {
          title: 'Ma conso',
          startDate: 'Depuis le {date}',
          voipLabel: 'Appels payants',
          vodLabel: 'Vidéo à la demande',
        },
        mobile: {
          title: 'Ma conso Internet',
          outOfPackage: 'Hors forfait',
          outOfPackageAmount: '{price}',
        },
      },
      boostData: {
        consommation: { mainCounter: { startDate: 'Relevé du {date}' } },
        entryCard: {
          tag: 'Inclus',
          content: 'Activez {availableBoostData} de plus pendant {boostDataDuration}',
          boostAvailable: 'Boosts disponibles\u00a0: {boosts}',
        },
        welcome: {
          howItWorks: {
            title: 'Comment ça marche\u00a0?',
            content1: {
              title: '{availableBoostData} offerts',
              subtitle: 'Ce boost est inclus dans votre forfait.',
            },
            content2: {
              title: 'Valable {boostDataDuration}',
              subtitle: "Vos {availableBoostData} sont disponibles dès l'activation.",
            },
            content3: {
              title: 'Comme votre forfait',
              subtitle: 'Utilisez vos {availableBoostData} partout où votre forfait fonctionne.',
            },
          },
          welcomeAlert: {
            title: 'Boosts disponibles\u00a0: {remainingBoost}',
            content: 'Votre forfait en comprend {includedBoostNumber}.',
          },
        },
      },
    },
  },
});
