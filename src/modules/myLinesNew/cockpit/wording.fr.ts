import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    myLines: {
      titleSingular: 'Ma ligne',
      options: { bonusWebviewTitle: 'Mes avantages' },
    },
    myLinesNew: {
      cancelledLineScreen: { lastInvoiceTitle: 'Ma dernière facture' },
      needHelp: {
        title: "Besoin d'aide\u00a0?",
        understandingInvoice: 'Comprendre ma facture',
        kubo: {
          supportbox: 'Dépanner ma box',
          networkFailure: 'Connaître les pannes du réseau',
          supportFix: "Toute l'aide sur la box et la télévision",
        },
        key4G: {
          support4gKey: 'Dépanner ma clé',
          consultTheInstructions: 'Connecter ma clé au réseau mobile',
          '4GkeyAssistance': "Toute l'aide sur la clé Internet",
        },
        key5G: {
          support5gKey: 'Dépanner ma box',
          start5gKey: 'Bien démarrer avec ma box',
          '5GkeyAssistance': "Toute l'aide sur les box 4G et 5G",
        },
        mobile: {
          discoverRates: "Connaître les tarifs à l'étranger",
          troubleshootMobile: 'Dépanner mon mobile',
          sim: 'Déclarer une perte ou un vol',
          accessSupport: "Toute l'aide sur le mobile",
        },
      },
      solvantaCockpit: {
        equipment: { tab: { mobile: 'Mon équipement' } },
        renameLineBox: {
          titleMobile: 'Qui utilise cette ligne\u00a0?',
          titleKubo: 'Où se trouve cette box\u00a0?',
          description: 'Donnez-lui un nom pour la reconnaître.',
        },
        configureLines: {
          title: 'Réglages',
          boxRenameLine: { title: 'Renommer ma ligne', description: 'Un nom pour la reconnaître' },
          mobileRenameLine: { title: 'Renommer ma ligne', description: 'Son nom et le mode enfant' },
        },
        lastInvoice: {
          title: 'Dernière facture',
          date: 'Émise le {date}',
          error: 'Votre dernière facture est indisponible',
        },
        packageBox: {
          titleMobile: 'Mon forfait',
          titleFixe: 'Mon offre',
          period: 'mois',
          solvantaTag: 'Remise famille\u00a0: {discount}\u00a0€/mois',
        },
        advantages: {
          bonus: {
            title: 'Avantages ({bonusNumber})',
            expand: 'Voir tous les avantages',
            collapse: "Voir moins d'avantages",
          },
          options: {
            title: 'Options ({optionsNumber})',
            error: 'Vos options ne peuvent pas être affichées',
            partialError: "Certaines options n'ont pas pu être chargées",
            addOption: 'Ajouter une option',
            expand: 'Voir toutes les options',
            collapse: "Voir moins d'options",
          },
        },
      },
    },
  },
});
