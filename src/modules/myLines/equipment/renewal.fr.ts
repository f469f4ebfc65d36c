import { withTexts } from '@/core/wording/t';

/** What is said about a new phone. These stand apart, since the cockpit needs them without the equipment's screen. */
export const t = withTexts({
  modules: {
    myLines: {
      equipment: {
        ctaChangeMobile: 'Changer de mobile',
        ctaChangeNewMobile: 'Choisir mon nouveau mobile',
        ctaChangeMobileNow: 'Vous pouvez changer de mobile au meilleur prix.',
        ctaChangeMobileNowDescription: 'Votre fidélité vous donne droit à notre <b>tarif préférentiel</b>.',
        ctaTrackCommand: 'Suivre ma commande',
        defaultEquipmentDescription: 'Retrouvez nos mobiles et leurs prix dans la boutique.',
        mandatoryMigrationWithRenewalEligibility: 'Vous pouvez changer de mobile en changeant de forfait.',
        unknownRenewal: "Nous n'avons pas pu vérifier si vous pouvez changer de mobile.",
        notAllowed: 'Le changement de mobile ne vous est pas proposé sur cette ligne.',
        preferentialOfferSoon: 'Vous pouvez changer de mobile, et au meilleur prix à partir du {date}.',
        previsionnalEligibilityRenewal: 'Vous pouvez changer de mobile.',
        previsionnalEligibilityRenewalDescription: 'Nos prix baissent pour vous à partir du <b>{date}</b>.',
        previsionnalEligibilityRenewalDescriptionCTA: 'Voir les mobiles',
        allowedButNotEligible: {
          beingMigrated: 'Vous pourrez changer de mobile une fois votre nouveau forfait en place.',
          inPortability: 'Vous pourrez changer de mobile une fois votre numéro transféré.',
          insufficientSeniorityWitouthMigration: 'Vous pourrez changer de mobile à partir du {date}.',
          processingCommand: 'Une commande est en cours sur cette ligne.',
          unpaid: 'Vous pourrez changer de mobile une fois votre facture réglée.',
          suspendedOrTerminatedOrBeindSuspended: {
            title: 'Votre forfait ne permet pas de changer de mobile pour le moment.',
            description: 'Vous pouvez toujours acheter un <b>mobile sans forfait</b>.',
            cta: 'Voir les mobiles sans forfait',
          },
        },
      },
    },
  },
});
