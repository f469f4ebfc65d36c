import { withTexts } from '@/core/wording/t';

/** The texts of the gauges, which other features draw too. */
export const t = withTexts({
  consumption: 'Ma conso',
  common: { solvantaHomeScreen: { alertError: { dash: '–' } } },
  modules: {
    consumption: {
      notInService: {
        title: "Cette ligne n'est pas encore en service",
        description: 'Vous verrez ici ce que vous consommez dès son activation.',
      },
      incomplete: "Une partie de votre conso n'a pas pu être chargée",
      gauge: 'Consommation\u00a0: {figures}',
      expiry: "Valable jusqu'au {date}",
      reset0At: 'Remise à zéro {date}',
      update: 'Dernier relevé',
      updateData: '{date}',
    },
  },
});
