import { withTexts } from '@/core/wording/t';

import './models/wording.fr';

/** The texts of the consumption screen. Gauges, alerts and stores keep their own, which load apart. */
export const t = withTexts({
  modules: {
    consumption: {
      myConsuSub: { true: 'Ma conso box', false: 'Ma conso' },
      toast: {
        success: 'Actualisation de votre conso lancée.',
        notReady:
          "Votre conso s'actualise au plus toutes les 2 minutes, et 10 fois par jour. Réessayez plus tard.",
      },
      notRefreshed: "Votre conso n'a pas pu être actualisée",
      packageOverrun: 'Hors forfait',
      displayDetail: 'Voir le détail',
      mobileInternet: 'Internet',
      call: 'Appels',
      rechargeMyInternet: 'Recharger mon Internet',
      reloadDataheader: 'Recharges Internet',
      handleMyInternet: 'Gérer mon Internet',
      otherRecharge: 'Mes autres recharges',
      reportMinutes: 'Il vous reste {duration} de report du mois dernier.',
      consumed: 'utilisés',
      destinationsModalBtn: "à l'étranger",
      destinationsModal: { title: 'Destinations incluses', button: "J'ai compris" },
    },
  },
});
