import { withTexts } from '@/core/wording/t';

const addMobile = 'Ajouter un forfait mobile';
const addBox = 'Ajouter une box';
const addLine = "Ajoutez une ligne à votre compte et profitez de l'avantage famille.";

export const t = withTexts({
  common: {
    solvantaHomeScreen: {
      myDiscounts: {
        title: 'Mes remises famille',
        period: 'mois',
        cta: 'Voir le détail',
        error: 'Vos remises sont indisponibles',
      },
      // "fix" speaks to whoever has a box, "mobile" to whoever has none.
      addPackage: {
        error: 'Vos remises possibles sont indisponibles',
        withSolvanta: {
          title: 'Plus de lignes, plus de remises',
          description: addLine,
          suffix: "Jusqu'à\u00a0{price}\u00a0€/mois de\u00a0remises.",
          button: 'Ajouter une ligne',
        },
        withoutSolvanta: {
          withPropose: {
            fix: {
              title: 'Vos remises\u00a0: {amount}\u00a0€/mois avec un forfait mobile de plus',
              description: addLine,
              button: addMobile,
            },
            mobile: {
              title: 'Vos remises\u00a0: {amount}\u00a0€/mois avec une box',
              description: 'Réunissez votre mobile et votre box, et payez moins chaque mois.',
              button: addBox,
            },
          },
          // With nothing to save, the title says it all.
          withoutPropose: {
            fix: {
              title: 'Et si votre mobile rejoignait votre box\u00a0?',
              description: '',
              button: addMobile,
            },
            mobile: {
              title: 'Et si vous passiez aussi à la box Valmorin\u00a0?',
              description: '',
              button: addBox,
            },
          },
        },
      },
      myDiscountDetails: {
        title: 'Mes remises',
        header: { solvantaDiscounts: 'Remises famille', otherDiscounts: 'Autres remises', period: 'mois' },
        content: {
          title: 'Le détail, ligne par ligne',
          discountCard: {
            solvantaDiscTitle: 'Avantage famille',
            limitedSavings: "Jusqu'au {date}",
            permanentSavings: 'Sans limite de durée',
            pricePeriod: 'mois',
          },
        },
      },
    },
  },
});
