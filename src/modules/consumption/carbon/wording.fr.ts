/*
 * Holds the French texts of the carbon cards and dialogs, and gives the t with which the
 * components look them up by dotted path.
 */
import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    consumption: {
      impactCarbone: {
        title: 'Mon impact sur le climat',
        unavailable: 'Votre empreinte carbone est indisponible',
        notification: {
          title: 'Empreinte carbone depuis le {date}',
          description: '{value}\u00a0g de CO2e',
          link: 'Comprendre ce chiffre',
        },
        notificationFixe: {
          title: {
            firstPart: 'En moyenne, nos clients box consomment ',
            secondPart: '{valeurGo}\u00a0Go par mois',
            thirdPart: ', ce qui représente ',
            lastPart: '{valeurCO2e}\u00a0g de CO2e.',
            link: 'En savoir plus',
            titleWebview: 'Empreinte carbone',
          },
        },
        modal: {
          title: 'Mon empreinte carbone depuis le {date}',
          companionApp: 'Vqolt',
          openCompanionApp: "Ouvrir l'application Vqolt",
          descriptionEcoDataTitle: "Suivez votre empreinte numérique avec l'application Vqolt",
          underTitle: '{value}\u00a0g de CO2e, soit autant que {valueKM} en voiture',
          firstDescription: 'Nos clients émettent en moyenne {value}\u00a0g de CO2e par mois.',
          secondDescription:
            "Cette estimation ne compte que l'usage du réseau. La fabrication des appareils pèse bien davantage\u00a0: les garder plus longtemps reste le meilleur geste.",
          link: 'Découvrir nos engagements',
          cta: "J'ai compris",
        },
      },
    },
  },
});
