/*
 * Adds the French texts of the overrun pages to the shared wording and exports the `t` that reads
 * them by key.
 */
import { withTexts } from '@/core/wording/t';

// The total is named as on the consumption screen.
import '../wording.fr';

export const t = withTexts({
  overtakingOrNotIncludeMobile: 'Au-delà du forfait ou non incluses',
  modules: {
    consumption: {
      understandOverrun: 'Mon hors-forfait',
      overrunUnavailable: 'Vos dépenses détaillées sont indisponibles',
      withoutRefills: 'Sans compter vos recharges',
      detailOnInvoice: 'Le détail sera sur votre prochaine facture',
      myValmorinServices: 'Mes services Valmorin',
      myCom: 'Mes communications',
      consultPriceAtInternational: "Consulter les tarifs à l'étranger",
      myRecharges: 'Mes recharges',
      myOtherServicesAndProducts: 'Achetées à part, non comptées dans le total hors forfait',
      myOtherServices: 'Mes autres services',
      aboutOtherServices: 'À propos des autres services',
      myServicesByThird: 'Services fournis par des tiers',
      myOtherThirdServices: 'Autres services de tiers',
      purchasesOnAccount: 'Plafonner ou bloquer mes achats sur facture',
      manageSubscriptionsInvoice: 'Gérer mes abonnements sur facture',
      otherServiceModalDesc1:
        "Ces services sont vendus par d'autres entreprises et payés avec votre facture\u00a0: numéros spéciaux, SMS surtaxés, jeux ou abonnements. Pour savoir qui est derrière un numéro, rendez-vous sur\u00a0:",
      otherServiceModalDesc2: 'Vous pouvez à tout moment plafonner ou bloquer ces achats, sans frais.',
      consuInfo: 'Info conso',
    },
  },
});
