import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  common: {
    genericError: {
      title: "Cette page ne peut pas s'afficher",
      subtitle: 'Un problème est survenu de notre côté. Réessayez dans quelques instants.',
      retry: 'Réessayer',
      backToHome: "Revenir à l'accueil",
    },
  },
});
