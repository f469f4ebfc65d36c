import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  common: {
    // Follows the customer's name and a comma.
    fingreprintPromptTitle: 'connectez-vous à votre espace client',
    fingerprintPromptDescription: "Confirmez votre identité pour ouvrir l'application.",
    fingerprintPromptCancel: 'Annuler',
  },
});
