import { withTexts } from '@/core/wording/t';

const duration =
  ". Ils s'ajoutent à votre forfait dès maintenant, pendant {availableBoostDuration}\u00a0{unitDurationValidity}.";

export const t = withTexts({
  common: { myLines: 'Mes lignes', confirm: 'Confirmer', cancel: 'Annuler' },
  modules: {
    myLinesNew: {
      boostData: {
        title: 'Recharge Internet',
        unavailable: 'Vos boosts sont indisponibles',
        none: "Aucun boost n'est proposé sur cette ligne.",
        running: 'Un boost est déjà en cours sur cette ligne.',
        usedUp: 'Vous avez utilisé tous vos boosts.',
        welcome: {
          heroTitle: '{availableBoostData} de plus pendant {boostDataDuration}',
          cta: 'Activer mes {availableBoostData}',
          confirmationModal: {
            title: 'Activer {availableBoostData}\u00a0?',
            content1: 'Vous activez ces gigas sur la ligne ',
            descriptionBold: '{phoneNumber}',
            content2Singular: duration,
            content2Plural: duration,
            warningTitle: 'Une option bloque Internet sur cette ligne.',
            warningDesc: '<b>Pour profiter de votre boost, désactivez-la depuis </b><l>{link}</l><b>.</b>',
          },
        },
        savedData: {
          title: 'Votre boost est activé',
          boostDescription: 'Profitez-en dès maintenant.',
          button: 'Voir ma ligne',
          card: {
            title: 'Récapitulatif',
            description: 'Ajouté sur la ligne {msisdn}',
            content: 'Valable pendant',
          },
          error: {
            title: "Votre boost n'a pas été confirmé",
            'first-description': "Un problème est survenu pendant l'activation.",
            'second-description': 'Vous pouvez réessayer maintenant.',
            'third-description': 'Si le problème persiste, revenez un peu plus tard.',
            'first-button': 'Réessayer',
            'second-button': 'Revenir à ma ligne',
          },
        },
      },
    },
  },
});
