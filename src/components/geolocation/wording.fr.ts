import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    myAccount: {
      favoriteShop: {
        geolocModal: {
          errorTitle: 'La localisation est désactivée',
          errorDescription:
            'Pour utiliser votre position, autorisez Ardex à y accéder dans les réglages de votre téléphone.',
          errorButton: 'Ouvrir les réglages',
          errorSecondaryButton: 'Plus tard',
        },
      },
    },
  },
});
