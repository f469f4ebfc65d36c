import { withTexts } from '@/core/wording/t';

const duration =
  ". Ils s'ajoutent à votre forfait dès maintenant, pendant {availableBoostDuration}\u00a0{unitDurationValidity}.";

export const t = withTexts({
  common: { myLines: 'Mes lignes' },
  modules: {
    myLinesNew: {
      boostData: {
        title: 'Recharge Internet',
        unavailable: 'Vos boosts sont indisponibles',
        none: "Aucun boost n'est proposé sur cette ligne.",
        running: 'Un boost est déjà en cours sur cette ligne.',
        usedUp: 'Vous avez utilisé tous vos boosts.',
        news: {
          accepted: 'Votre boost de {volume} est activé sur le {phoneNumber}',
          refused: "Votre boost de {volume} n'a pas été activé sur le {phoneNumber}",
          unanswered: "Nous n'avons pas reçu la confirmation de votre boost sur le {phoneNumber}",
          where: 'Retrouvez vos boosts dans la consommation de cette ligne.',
        },
        again: {
          title: 'Votre boost est-il déjà activé\u00a0?',
          unknown:
            "Nous n'avons pas reçu la confirmation de votre dernier boost. S'il est activé, vous le verrez d'ici " +
            'quelques minutes.',
          risk: 'Si vous en activez un autre maintenant, vous pourriez en utiliser deux.',
        },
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
          unanswered: {
            title: "Nous n'avons pas reçu la confirmation de votre boost",
            'first-description': 'Il est peut-être activé\u00a0: nous le vérifions.',
            'second-description': "S'il ne l'est pas, vous pourrez réessayer.",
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
