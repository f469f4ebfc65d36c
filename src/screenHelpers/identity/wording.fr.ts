import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    accountForm: {
      newPwd: {
        errorId: 'Choisissez un mot de passe différent de votre identifiant.',
        errorOldPwd: "Choisissez un mot de passe différent de l'ancien.",
        errorOtherGeneric: "Votre demande n'a pas abouti. Réessayez dans quelques instants.",
      },
    },
  },
});
