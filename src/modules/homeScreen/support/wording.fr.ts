import { withTexts } from '@/core/wording/t';

const help = (subject: string) => ({
  title: "Besoin d'aide\u00a0?",
  content: `Trouvez des réponses et des solutions pour ${subject}.`,
  button: "Consulter l'aide",
});

export const t = withTexts({
  common: {
    homeScreen: {
      assistance: {
        box: help('votre box'),
        boxXG: help('votre box 4G ou 5G'),
        cle4G: help('votre clé Internet'),
        mobile: help('votre mobile'),
      },
    },
  },
});
