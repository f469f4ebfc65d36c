import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  common: {
    maybeLater: 'Plus tard',
    storeOnline: 'Boutique en ligne',
    // What the phone recognises its owner by, after "Utiliser".
    theFace: 'la reconnaissance faciale',
    theFaceID: 'Face ID',
    theFingerprint: "l'empreinte digitale",
    theTouchID: 'Touch ID',
    use: 'Utiliser {biometry}',
  },
  legalNotice: 'Mentions légales',
  modules: {
    connection: {
      activateBiometry:
        "Avec {biometry}, vous vous connectez en un instant, et personne d'autre n'ouvre votre espace client.",
      error: {
        graphqlDown: {
          title: 'Nos services sont momentanément indisponibles',
          subtitle: 'Nous faisons le nécessaire pour les rétablir. Réessayez dans quelques minutes.',
        },
      },
      howToIdentify: 'Vos lignes et vos factures vous attendent.',
      legalNotice: 'Mentions légales',
      loginDivider: 'ou',
      loginRetry: 'Me connecter autrement',
      newTryIn: 'Nouvel essai dans {timer}',
      nextScreenPwdTitle: 'Saisissez votre mot de passe',
      nextScreenTitle: 'Bonjour {name}',
      securedNotifErrorBiometry: "La connexion n'a pas abouti. Utilisez votre mot de passe.",
      switchUser: "Changer d'utilisateur",
      useBiometrics: 'Me connecter avec {biometry}',
    },
    interstitial: {
      btnAccessMyCustomerArea: 'Accéder à mon espace client',
      btnCreateMyCustomerArea: 'Créer mon espace client',
      btnOnlineStore: 'Découvrir la boutique en ligne',
      firstLogin: "C'est votre première visite\u00a0?",
      inappbrowserError: {
        title: 'Il manque un navigateur à votre téléphone',
        subtitle:
          "La connexion passe par une page sécurisée, qui s'ouvre dans un navigateur. " +
          'Installez-en un, puis revenez ici.',
        buttonInstallNewNavigator: 'Installer un navigateur',
        buttonGoBack: 'Retour',
      },
      logoutClosed:
        "Le navigateur doit d'abord oublier la dernière connexion. Réessayez, et laissez sa page se fermer seule.",
      subtitle: 'Vos lignes, vos consommations et vos factures, toujours à portée de main.',
      title: 'Bienvenue dans votre espace client',
    },
    login: {
      // Nobody gets in for the first time without the text for their phone's biometry.
      biometry: {
        android: { faceId: 'la reconnaissance faciale', touchId: "l'empreinte digitale" },
        ios: { faceId: 'Face ID', touchId: 'Touch ID' },
        default: 'la biométrie',
      },
    },
  },
});
