import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    accountForm: {
      newPwd: {
        errorCharSerial:
          'Votre mot de passe contient un caractère non autorisé ou une suite de caractères trop simple.',
        errorNotIdentical: 'Les deux mots de passe ne sont pas identiques.',
        everyDemand: 'Votre mot de passe ne remplit pas encore toutes les conditions.',
      },
    },
    login: {
      error: {
        default: 'Un problème est survenu. Réessayez dans quelques instants.',
        credentials: 'Identifiant ou mot de passe incorrect.',
        locked: 'Votre compte est bloqué temporairement. Réessayez plus tard.',
        unauthorized: "Votre compte n'est pas autorisé à accéder à l'application.",
        network: "Vous n'êtes pas connecté à Internet. Vérifiez votre connexion, puis réessayez.",
        graphqlDown: 'Nos services sont momentanément indisponibles. Réessayez plus tard.',
        contracts: "Nous n'avons pas pu consulter vos contrats. Réessayez plus tard.",
        prospect: "Aucun contrat n'est encore rattaché à votre compte.",
        resigned: 'Tous vos contrats sont résiliés.',
      },
    },
  },
});
