import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  common: {
    storeOnline: 'Boutique en ligne',
    support: 'Assistance',
  },
  legalNotice: 'Mentions légales',
  modules: {
    connection: {
      legalNotice: 'Mentions légales',
      loginDivider: 'ou',
      nextScreenTitle: 'Bonjour {name}',
      switchUser: "Changer d'utilisateur",
    },
    interstitial: {
      btnAccessMyCustomerArea: 'Accéder à mon espace client',
      btnCreateMyCustomerArea: 'Créer mon espace client',
      btnGettingHelp: "Obtenir de l'aide",
      btnOnlineStore: 'Découvrir la boutique en ligne',
      firstLogin: "C'est votre première visite\u00a0?",
      subtitle: 'Vos lignes, vos consommations et vos factures, toujours à portée de main.',
      title: 'Bienvenue dans votre espace client',
    },
  },
});
