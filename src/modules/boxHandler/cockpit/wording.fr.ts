import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    boxHandler: {
      myKuboInterface: 'Interface de ma Kubo',
      newScreen: { entries: { share: { title: 'Partager mon Wi-Fi' } } },
    },
    myLinesNew: {
      solvantaCockpit: {
        boxFeatures: {
          titleKubo: 'Ma Kubo',
          boxName: 'Nom du Wi-Fi',
          firstSection: 'Gérer ma Kubo',
          secondSection: 'Partager mon Wi-Fi',
          thirdSection: 'Consulter mes e-mails',
          fourthSection: 'Regarder la TV avec Q.TV',
        },
      },
    },
  },
});
