import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  common: {
    solvantaHomeScreen: {
      myLines: {
        resignedLineCard: {
          title: 'Mes lignes résiliées',
          lastInvoice: 'Résiliée le {dateLastInvoice}',
          noInvoice: 'Ligne résiliée',
          seeMore: 'Voir plus',
          seeLess: 'Voir moins',
          error: "Vos lignes n'ont pas pu être chargées",
        },
      },
    },
  },
  modules: {
    terminatedContracts: {
      sad: {
        title: 'Vous nous manquez déjà',
        description: 'Vos factures et quelques services restent à votre disposition.',
        button: 'Voir ma dernière ligne',
      },
    },
    myLinesNew: {
      cancelledLineScreen: {
        title: 'Mes lignes résiliées',
        titleSingular: 'Ma ligne résiliée',
        invoiceError: 'Vos factures sont indisponibles',
        myRequests: 'Mes demandes',
        servicesWidget: {
          title: 'Mes services',
          firstItem: 'Obtenir mon code RIO',
          ptoFiberPlug: 'Retrouver ma prise fibre',
          secondItem: 'Suivre mes demandes',
          thirdItem: 'Consulter mes e-mails',
        },
      },
    },
  },
});
