import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  common: {
    back: 'Retour',
    close: 'Fermer',
    customButtonTryIn: 'Réessayer dans {timer}',
  },
});
