import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    chat: { cannotOpen: "Votre téléphone n'a pas pu ouvrir ce lien" },
    myAccount: { needHelp: "Besoin d'aide\u00a0?" },
  },
});
