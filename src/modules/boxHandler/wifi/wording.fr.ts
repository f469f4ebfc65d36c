import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  onboardingFix: {
    customPassword: {
      frequenciesModal: {
        title: 'Les fréquences du Wi-Fi',
        content: 'Votre Kubo émet sur plusieurs fréquences, qui ont chacune leurs atouts.',
        24: {
          content:
            '<b>2,4 GHz</b>\u00a0: la meilleure portée, pour les objets connectés et les pièces éloignées.',
        },
        5: { content: '<b>5 GHz</b>\u00a0: un débit élevé, pour la vidéo et les jeux.' },
        6: {
          content: '<b>6 GHz</b>\u00a0: le meilleur débit, pour les appareils récents proches de la Kubo.',
        },
        cta: 'J’ai compris',
      },
    },
  },
  modules: {
    boxHandler: {
      wifiNamePlaceholder: 'Nom du Wi-Fi',
      pswdPlaceholder: 'Mot de passe du Wi-Fi',
      keyStrength: 'Robustesse du mot de passe',
      customizeWifiRules: {
        length18: '18 caractères',
        digit: '1 chiffre',
        upper: '1 majuscule',
        lower: '1 minuscule',
        met: 'Respecté',
        unmet: 'Non respecté',
      },
    },
  },
});
