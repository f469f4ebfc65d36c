import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  common: {
    FaceID: 'Face ID',
    TouchID: 'Touch ID',
    androidFacialRecognition: 'Reconnaissance faciale',
    Fingerprint: 'Empreinte digitale',
  },
  modules: {
    consumption: {
      preferences: {
        title: 'Mes préférences',
        box: {
          title: 'Widget de suivi conso',
          content: "Votre consommation sur l'écran d'accueil du téléphone.",
        },
        modalWithoutWidget: {
          title: 'Widget de suivi conso',
          description:
            "Le widget n'est pas disponible dans cette version de l'application. Votre consommation reste " +
            "visible à tout moment depuis l'accueil.",
          close: "J'ai compris",
        },
      },
    },
    myAccount: {
      settings: {
        notificationsIncitations: {
          title: 'Ne manquez plus rien',
          listTitle: 'Avec les notifications, vous savez aussitôt\u00a0:',
          list: { first: "qu'une facture est disponible", second: "que votre forfait s'épuise" },
          button: 'Activer les notifications',
        },
        notifications: {
          subTitle: 'Notifications',
          description: 'Soyez prévenu dès que quelque chose change sur vos lignes.',
        },
        loginSafetyTitle: 'Sécurité de la connexion',
        biometryDescription: 'Votre visage vous ouvre votre espace client, sans mot de passe.',
        biometryDescriptionFp: 'Votre empreinte vous ouvre votre espace client, sans mot de passe.',
        biometryUnknown: "Ce réglage n'a pas pu être lu",
        biometryUnchanged: "Ce réglage n'a pas été modifié",
        privacyTitle: 'Confidentialité',
        legalNoticeTitle: 'Mentions légales',
        privacyPolicyTitle: 'Données personnelles',
        footerPrivacyPolicy: 'Données personnelles',
        handleCookies: 'Gérer mes cookies',
        handleRights: 'Exercer mes droits',
      },
    },
  },
});
