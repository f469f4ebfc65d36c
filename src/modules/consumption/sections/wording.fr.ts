import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    consumption: {
      allMyInvoices: 'Toutes mes factures',
      keepControleOfYourBudget: "Gardez un œil sur votre budget, d'un mois à l'autre.",
      viewMyInvoices: 'Consulter mes factures',
      adaptForfait: {
        description: 'Vos besoins ont changé\u00a0? Trouvez la formule qui leur correspond.',
        unavailable: 'Impossible de savoir si votre forfait peut être changé',
        mobile: { adaptMyPackage: 'Adapter mon forfait', btnCTAAdaptPackage: 'Changer de forfait' },
        fix: { adaptMyPackage: 'Adapter mon offre', btnCTAAdaptPackage: "Changer d'offre" },
      },
      mobileNetwork: {
        title: 'Que vaut le réseau mobile autour de vous\u00a0?',
        button: 'Tester mon réseau',
      },
      allUsefulLink: 'Liens utiles',
      priceAtInternational: "Tarifs à l'étranger",
      comAcrossWorld: 'Appels, SMS et Internet, partout dans le monde.',
      myInternetConsu: 'Ma conso Internet',
      continuUsingInternet: 'Restez connecté une fois votre forfait épuisé.',
      handleMyExpenses: 'Maîtriser mes dépenses',
      handleMyExpensesSmoothly: 'Fixez des limites et évitez les surprises.',
      refillsHollidayData: {
        withRefills: { title: 'Mes pass Internet voyage', button: 'Acheter un autre pass' },
        withoutRefills: {
          title: "Vous partez à l'étranger\u00a0?",
          description: 'Avec un pass Internet voyage, restez connecté sans hors forfait.',
          button: 'Choisir un pass voyage',
          webviewTitle: 'Pass Internet voyage',
        },
      },
      notificationsIncitation: {
        title: 'Suivez votre conso sans y penser',
        subtitle: 'Activez les notifications pour être prévenu\u00a0:',
        list: {
          one: 'quand votre forfait Internet est presque épuisé',
          two: "dès qu'un usage est facturé hors forfait",
        },
        firstButton: 'Activer les notifications',
        secondButton: 'Pas maintenant',
      },
    },
  },
});
