import { withTexts } from '@/core/wording/t';

/** The texts of the gauges, which other features draw too. */
export const t = withTexts({
  consumption: 'Ma conso',
  common: { solvantaHomeScreen: { alertError: { dash: '–' } } },
  modules: {
    consumption: {
      gauge: 'Consommation\u00a0: {figures}',
      expiry: "Valable jusqu'au {date}",
      reset0At: 'Remise à zéro {date}',
      update: 'Dernier relevé',
      updateData: '{date}',
    },
  },
});
