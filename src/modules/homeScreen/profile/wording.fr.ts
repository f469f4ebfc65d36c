/*
 * Holds the French texts of the modal about profiles, and exports the function that reads them by
 * their dotted path.
 */
import { withTexts } from '@/core/wording/t';

/**
 * The texts under delegated and limited are read by keys built at run time, such as
 * limited.listTwo, so a search for the whole key finds no use. The placeholder {profileTypeName}
 * must keep the name under which TitularSection passes its value.
 */
export const t = withTexts({
  common: {
    solvantaHomeScreen: {
      understandingModal: {
        title: 'Comprendre mon profil',
        subtitle: 'Compte géré par {profileTypeName}',
        secondDescription:
          'Seule cette personne peut modifier vos droits, céder une ligne ou résilier un contrat.',
        button: "J'ai compris",
        delegated: {
          title: 'Vous avez un accès délégué',
          description: 'Sur les lignes confiées, vous pouvez\u00a0:',
          listOne: 'suivre la consommation\u00a0;',
          listTwo: 'consulter les factures\u00a0;',
          listThree: 'ajouter ou retirer des options\u00a0;',
          listFour: "changer d'offre\u00a0;",
          listFive: 'gérer les équipements\u00a0;',
          listSix: 'demander un dépannage.',
        },
        limited: {
          title: 'Vous avez un accès restreint',
          description: 'Sur la ligne que vous utilisez, vous pouvez\u00a0:',
          listOne: 'suivre votre consommation\u00a0;',
          listTwo: 'demander un dépannage.',
        },
      },
    },
  },
});
