/*
 * Holds the French texts that the shared helpers read by dotted key. The keys under duration are
 * values of uniteDuree: ANNEE with a duree of 2 reads helpers.duration.ANNEE.many, "ans".
 */
import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  helpers: {
    toaster: {
      error: {
        title: 'Un problème est survenu',
        description: 'Réessayez dans quelques instants.',
      },
      success: { title: 'Option ajoutée au panier' },
      // One line alone leaves the basket's total in view.
      option: { description: '' },
    },
    duration: {
      ANNEE: { one: 'an', many: 'ans' },
      MOIS: { one: 'mois', many: 'mois' },
      JOUR: { one: 'jour', many: 'jours' },
    },
  },
});
