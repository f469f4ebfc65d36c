import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  common: {
    accessToWebSite: 'Aller sur le site Valmorin',
  },
  modules: {
    connection: {
      backToHome: "Revenir à l'accueil",
      error: {
        clientRescind: {
          title: "Vous n'avez plus de contrat en cours",
          subtitle:
            "Vos contrats sont résiliés\u00a0: l'application ne peut plus vous ouvrir votre espace client. " +
            'Nos offres et nos conseillers restent à votre disposition sur notre site.',
        },
        default: {
          title: 'Vos informations sont indisponibles',
          subtitle: "Nous n'avons pas pu y accéder. Réessayez dans quelques instants.",
        },
        ended: {
          title: 'Identifiez-vous à nouveau',
          subtitle:
            "Votre connexion n'est plus valable. Saisissez vos identifiants pour retrouver votre espace client.",
        },
        invalidCredentials: { title: 'Identifiant ou mot de passe incorrect' },
        lockIdentity: {
          title: 'La connexion est bloquée quelques minutes',
          subtitle:
            'Le mot de passe a été refusé plusieurs fois. Pour protéger votre compte, nous suspendons la ' +
            'connexion un court instant. Vous pouvez patienter ou changer de mot de passe.',
        },
        networkOff: {
          title: "Vous n'êtes pas connecté à Internet",
          subtitle: "L'application a besoin d'un réseau pour ouvrir votre espace client.",
          linkContent: 'Activez le Wi-Fi ou les données mobiles, puis réessayez.',
        },
        prospect: {
          title: "Aucun contrat n'est encore rattaché à votre compte",
          subtitle:
            'Vous venez de commander\u00a0? Votre espace client ouvrira dès que votre ligne sera active. ' +
            'En attendant, suivez votre commande sur notre site.',
          primaryCta: 'Suivre ma commande',
        },
      },
      resetPwd: 'Changer mon mot de passe',
    },
  },
});
