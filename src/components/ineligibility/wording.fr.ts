import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    myLines: {
      offer: {
        ineligibilityReasons: {
          title: {
            contractSuspended: 'Ligne suspendue',
            contractTerminated: 'Contrat résilié',
            ongoingCellPhoneChange: 'Changement de téléphone en cours',
            ongoingDiscountActivation: "Remise en cours d'activation",
            ongoingLineActivation: "Ligne en cours d'activation",
            ongoingMFOChange: "Changement d'offre en cours",
            ongoingMigration: 'Changement de forfait en cours',
            ongoingOPActivation: "Forfait modifié aujourd'hui",
            ongoingOrder: 'Commande en cours',
            ongoingPhoneNumberChange: 'Changement de numéro en cours',
            outstandingDebt: 'Facture impayée',
            restrictedUser: 'Forfait géré par le titulaire',
            unableToFetchEligibility: 'Changement de forfait indisponible',
          },
          descriptionStart: {
            contractSuspended: 'Vous pourrez changer de forfait dès que votre ligne sera rétablie.',
            contractTerminated: 'Ce contrat prend fin\u00a0: son forfait ne peut plus être changé.',
            ongoingCellPhoneChange: 'Vous pourrez changer de forfait une fois votre nouveau téléphone livré.',
            ongoingDiscountActivation: 'Vous pourrez changer de forfait une fois votre remise appliquée.',
            ongoingLineActivation: 'Vous pourrez changer de forfait dès demain.',
            ongoingOPActivation: 'Vous pourrez de nouveau changer de forfait dès demain.',
            ongoingOrder: 'Vous pourrez changer de forfait une fois votre commande terminée.',
            ongoingPhoneNumberChange: 'Vous pourrez changer de forfait avec votre nouveau numéro.',
            outstandingDebt: 'Réglez votre facture pour pouvoir changer de forfait.',
            restrictedUser:
              "Vous consultez cette ligne\u00a0: demandez à son titulaire d'en changer le forfait.",
            unableToFetchEligibility:
              'Nous ne savons pas encore si votre forfait peut être changé. Réessayez un peu plus tard.',
          },
          descriptionEnd: {
            ongoingMFOChange: "Suivre mon changement d'offre",
            ongoingMigration: 'Suivre mon changement de forfait',
          },
        },
      },
    },
  },
});
