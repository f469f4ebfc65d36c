import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  helpers: {
    toaster: {
      error: {
        title: 'Un problème est survenu',
        description: 'Réessayez dans quelques instants.',
      },
      success: { title: "C'est fait\u00a0!" },
      option: { description: 'Votre demande a bien été prise en compte.' },
    },
    duration: {
      ANNEE: { one: 'an', many: 'ans' },
      MOIS: { one: 'mois', many: 'mois' },
      JOUR: { one: 'jour', many: 'jours' },
    },
  },
});
