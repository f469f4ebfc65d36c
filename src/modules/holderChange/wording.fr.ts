import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  common: {
    quillonConnection: {
      title: 'Votre ligne fixe change de titulaire',
      description: 'Votre espace client sera de nouveau accessible dès que ce changement sera terminé.',
      pending: "Le changement n'est pas encore terminé.",
      failed: "La vérification n'a pas abouti. Contrôlez votre connexion, puis réessayez.",
      buttonRetry: 'Réessayer',
      buttonGoBack: 'Me déconnecter',
    },
  },
});
