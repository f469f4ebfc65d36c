import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  common: {
    accessSettings: 'Ouvrir les réglages',
    checking: 'Vérification en cours…',
    customButtonTryIn: 'Réessayer dans {timer}',
    linesNotice: {
      names: "Les noms de vos lignes n'ont pas pu être chargés",
      order: "L'ordre de vos lignes n'a pas pu être chargé",
      namesAndOrder: "Les noms et l'ordre de vos lignes n'ont pas pu être chargés",
      subtitle: 'Vous pouvez tout de même consulter chacune de vos lignes.',
    },
    notificationError: {
      title: 'Ces informations sont indisponibles',
      subtitle: 'Nous rencontrons un problème pour le moment.',
    },
    orderFailure: {
      refused: { title: "Votre demande n'a pas abouti", description: 'Réessayez dans quelques instants.' },
      unanswered: {
        title: "Nous n'avons pas reçu la confirmation",
        description:
          "Si votre demande est enregistrée, vous le verrez d'ici quelques minutes. Sinon, vous pourrez réessayer.",
      },
    },
    payAgain: {
      title: 'Avez-vous déjà payé\u00a0?',
      unknown:
        "Nous n'avons pas reçu la confirmation de votre dernier paiement. S'il est passé, nous l'enregistrerons d'ici " +
        'quelques minutes.',
      risk:
        'Dans le doute, vérifiez auprès de votre banque\u00a0: si vous payez maintenant, votre compte pourrait être ' +
        'débité deux fois.',
    },
    awaitConfirmation: 'Attendre la confirmation',
    retrying: 'Nouvel essai en cours…',
  },
  modules: {
    connection: {
      goToDash: 'Autoriser Face ID',
      makeLoginEasy: 'Connectez-vous plus simplement',
      makeLoginEasyEnroll: 'Connectez-vous plus simplement',
      maybeLater: 'Plus tard',
      paramsModal:
        "Autorisez Ardex à utiliser Face ID dans les réglages de votre téléphone\u00a0: vous n'aurez plus de " +
        'mot de passe à saisir.',
      paramsModalEnroll:
        'Votre téléphone peut vous reconnaître, mais ne connaît pas encore votre empreinte ni votre visage. ' +
        "Ajoutez-les dans ses <b>réglages de sécurité</b>\u00a0: vous n'aurez plus de mot de passe à saisir.",
    },
  },
});
