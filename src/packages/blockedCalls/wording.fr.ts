/*
 * Holds the package's French texts and exports t, which finds them by dotted path:
 * t('routes.blocked-calls.title') gives 'Appels bloqués'. Other files spell these paths out, so a
 * renamed key has to be changed there too.
 */
import { createWording } from '@/packages/kit';

export const { t } = createWording('blocked-calls', {
  helpers: {
    toaster: {
      success: { title: 'Succès' },
      error: {
        title: 'Erreur',
        description: 'Une erreur est survenue, veuillez ré-essayer plus tard',
      },
    },
  },
  routes: { 'blocked-calls': { title: 'Appels bloqués' } },
  screens: {
    BlockedCalls: {
      components: {
        title: 'Liste des appels émis bloqués',
        'app-title': 'Je consulte les appels bloqués',
        'sub-title': 'au cours des 14 derniers jours',
        'good-to-know': {
          title: 'Que faire si je reçois des appels indésirables\u00a0?',
          see: 'Nous vous invitons à consulter ',
          link: 'notre Foire Aux Questions dédiée.',
          'contact-us':
            ' En cas de problème, vous pouvez nous contacter au {number}, du lundi au samedi de 8h à 20h (appel gratuit depuis un poste fixe).',
        },
        'empty-list': {
          title: 'Aucun appel bloqué au cours des 14 derniers jours',
          'know-more':
            'Si vous voulez en savoir plus sur les appels indésirables, nous vous invitons à consulter ',
          link: 'notre FAQ dédiée',
        },
        error: {
          title: "Oups... Ce n'est pas vous, c'est nous",
          message:
            'Nous ne pouvons pas afficher les appels bloqués pour le moment. Merci de réessayer dans quelques instants.',
        },
        webview: { title: 'Comprendre pourquoi mes numéros sont bloqués' },
        loading: 'Chargement des appels bloqués',
        cta: 'Retour',
      },
    },
  },
});
