import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    boxHandler: {
      identityFederation: { webviewTitle: 'Accès à ma Kubo' },
      identityFederationError: {
        title: 'La connexion à votre Kubo a échoué',
        subtitle:
          "Nous n'avons pas pu ouvrir l'accès à distance à votre box. Réessayez dans quelques instants.",
      },
      boxAtHome: {
        title: 'Voici la Kubo de votre Wi-Fi',
        text: "L'accès à distance ne s'est pas ouvert : ces réglages sont ceux de la Kubo à laquelle votre téléphone est connecté.",
      },
      noWifiErrorTitle: 'Votre Kubo est introuvable',
      noWifiErrorContent:
        "Pour partager votre Wi-Fi, connectez d'abord votre téléphone à celui de votre Kubo.",
      connectWifiButton: 'Me connecter au Wi-Fi',
      cancelButton: 'Annuler',
    },
  },
});
