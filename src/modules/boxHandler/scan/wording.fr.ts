import { withTexts } from '@/core/wording/t';

import '../setUp/wording.fr';

export const t = withTexts({
  onBoardingConnexionPhoneToKubo: 'Connectez votre téléphone à votre\u00a0Kubo',
  onBoardingConnexionKuboService: 'Vous accéderez ainsi à tous ses services.',
  onBoardingConnexionModifyPwd:
    'Si vous avez changé le nom ou le mot de passe du Wi-Fi, passez par les réglages du téléphone.',
  onBoardingConnexionConnectPhonScan:
    "Scannez les deux codes-barres de l'étiquette, sous votre Kubo, pour rejoindre son Wi-Fi.",
  onBoardingConnexionCam: "L'application vous demandera l'accès à l'appareil photo.",
  onBoardingConnexionScan: "Je scanne l'étiquette",
  onBoardingLoading: {
    title: 'Connexion en cours',
    description: 'Votre téléphone rejoint le Wi-Fi de votre Kubo. Cela prend quelques secondes.',
  },
  onBoardingSuccessConnect: {
    title: 'Votre téléphone est connecté à votre\u00a0Kubo',
    myWifi: 'Mon Wi-Fi',
    ssid: 'Nom\u00a0:',
    password: 'Mot de passe\u00a0:',
    cta: 'Continuer',
  },
  modules: {
    boxHandler: {
      connectMonPhoneToKubo: 'Connectez votre téléphone à votre\u00a0Kubo',
      accessKuboServices: 'Vous accéderez ainsi à tous ses services.',
      qrCodeConnection:
        'Scannez le QR code de votre Kubo avec votre téléphone, ou choisissez son Wi-Fi dans les réglages.',
      seePhoneParameter: 'Ouvrir les réglages Wi-Fi',
      newWifi: {
        saved: {
          title: 'Votre Wi-Fi est modifié',
          description: 'Votre téléphone doit le rejoindre à son tour pour gérer votre\u00a0Kubo.',
        },
        unconfirmed: {
          title: 'Rejoignez votre nouveau Wi-Fi',
          description:
            "Nous n'avons pas reçu la confirmation de votre Kubo. Si votre téléphone a quitté son Wi-Fi, la modification est sans doute faite.",
        },
        name: 'Nom',
        password: 'Mot de passe',
        copy: 'Copier le mot de passe',
        otherDevices: 'Scannez ce code avec vos autres appareils pour les reconnecter.',
        hereAlone:
          "Seule l'application utilisera ce Wi-Fi\u00a0: pour le reste, choisissez-le dans les réglages Wi-Fi du téléphone.",
        join: 'Rejoindre ce Wi-Fi',
        failed: {
          title: "Votre téléphone n'a pas pu rejoindre ce Wi-Fi",
          description:
            "Vérifiez que le Wi-Fi et la localisation du téléphone sont activés, et que l'application a accès à votre position exacte. Vous pouvez aussi choisir ce réseau dans les réglages du téléphone.",
        },
      },
      connectionFailed: 'La connexion a échoué',
      connectToWifi: 'Me connecter au Wi-Fi',
      scanError: {
        description1: "Votre téléphone n'a pas pu rejoindre le Wi-Fi de votre Kubo.",
        description2:
          "Vérifiez qu'elle est allumée, que le Wi-Fi et la localisation du téléphone sont activés, et que l'application a accès à votre position exacte. Puis réessayez, ou choisissez son Wi-Fi dans les réglages du téléphone.",
      },
      scanMissing: {
        ssid: 'Clé du Wi-Fi lue. Approchez-vous maintenant du code-barres du nom.',
        pwd: 'Nom du Wi-Fi lu. Approchez-vous maintenant du code-barres de la clé.',
      },
      cameraTaken:
        "L'appareil photo ne s'ouvre pas. Si une autre application s'en sert, fermez-la : la lecture reprendra d'elle-même.",
      permissionHandler: {
        title: "Autorisez l'accès à l'appareil photo",
        description: "Il sert uniquement à lire l'étiquette de votre Kubo.",
        accesSettings: 'Ouvrir les réglages',
      },
    },
  },
});
