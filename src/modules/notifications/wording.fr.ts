/*
 * Supplies the French texts about notices as one nested tree, whose levels form the dotted keys
 * that the components ask for. Entries with true and false hold two texts for one key, chosen by a
 * condition.
 */
import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    mobileNetwork: {
      notification: { label: 'Testez la qualité du réseau mobile là où vous êtes.' },
    },
    myAccount: {
      changeContactDetails: { notificationTitle: 'Vérifiez que vos coordonnées sont à jour.' },
      favoriteShop: {
        notification: {
          label: 'Choisissez votre boutique favorite.',
        },
      },
      settings: {
        notifications: {
          incitations: {
            modalButton: 'Ouvrir les réglages',
            // The first of each pair is for somebody who gets no notices.
            modalDescription: {
              true:
                "Vous saurez aussitôt qu'une facture est arrivée, qu'une panne est réparée ou que votre forfait " +
                "s'épuise. Autorisez les notifications d'Ardex dans les réglages de votre téléphone.",
              false:
                "Les notifications d'Ardex sont activées. Pour ne plus en recevoir, ouvrez les réglages de votre " +
                'téléphone.',
            },
            notificationsTitle: { true: 'Activer les notifications', false: 'Gérer les notifications' },
          },
        },
      },
    },
    notifications: {
      empty: 'Rien de nouveau',
      emptyDescription:
        'Vos factures, vos rendez-vous, une panne sur votre ligne\u00a0: tout ce que vous devez savoir ' +
        "s'affichera ici.",
      new: 'Nouveau',
      notificationsIncitations: {
        title: 'Activez les notifications pour être prévenu dès que quelque chose change sur vos lignes.',
        button: 'Activer les notifications',
      },
      shouldDisplayAllNotifications: { true: 'Afficher moins', false: 'Tout afficher' },
      title: 'Notifications',
    },
  },
});
