import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    esim: {
      header: 'Installer mon eSIM',
      line: 'Ligne {name}',
      title: 'Sur quel appareil installer votre eSIM\u00a0?',
      description: "Choisissez l'appareil qui utilisera cette ligne.",
      alert: {
        title: 'Restez connecté au Wi-Fi',
        description: "L'appareil a besoin d'Internet pendant toute l'installation.",
      },
      choice: { 'my-phone': 'Sur ce téléphone', 'other-phone': 'Sur un autre appareil' },
      button: 'Continuer',
      'one-click': {
        title: 'Installation en cours',
        description: "Suivez les indications de votre téléphone, et gardez l'application ouverte.",
      },
      success: {
        title: 'Votre eSIM est installée',
        description: 'Votre ligne fonctionnera sur ce téléphone dans quelques instants.',
        button: 'Terminer',
      },
      error: {
        title: "L'installation n'a pas abouti",
        'first-description': 'Vous pouvez recommencer, ou ',
        link: 'scanner un QR code',
        'second-description': ' depuis les réglages de votre téléphone.',
        button: "Recommencer l'installation",
        goBack: "Revenir à l'accueil",
      },
      'qr-code': {
        title: 'Scannez votre QR code',
        description: "Affichez-le ici, puis scannez-le avec l'appareil qui recevra votre eSIM.",
        button: 'Voir le QR code',
        'back-button': "Changer d'appareil",
      },
    },
  },
});
