import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  // The names of the tabs. Five of them stand side by side, so they are short.
  common: {
    account: 'Compte',
    help: 'Aide',
    home: 'Accueil',
    line: 'Ligne',
    lines: 'Lignes',
    myStore: 'Boutique',
  },
});
