/*
 * Registers the French texts of the equipment screen as soon as it is imported, and offers a short
 * way to read them. The text function puts the common prefix before a name and hands the
 * parameters on, so text('simCardTitle') looks up modules.myLines.equipment.simCardTitle. It reads
 * through the general translate function, not through the result of withTexts. That is how it also
 * reaches texts registered elsewhere under the same prefix, such as those of the insurance, and
 * why the import made only for its effect must stay.
 */
import { t as translate, withTexts } from '@/core/wording/t';
import type { Parameters } from '@/core/wording/t';

// The texts about the insurance and the phone's settings are those of the screen that manages the phone.
import '../details/wording.fr';

withTexts({
  modules: {
    myLines: {
      equipment: {
        titleKey4G: 'Ma clé Internet',
        titleKubo: 'Ma box',
        titleMobile: 'Mon téléphone',
        titlebox4G: 'Ma box 4G ou 5G',
        model: 'Modèle',
        manageBoxBtn: 'Gérer ma Kubo',
        boxError: 'Les informations de votre box sont indisponibles',
        manageMyPhone: { content: "Mode d'emploi, assurance et code PUK" },
        changeMobile: {
          title: "Envie d'un nouveau téléphone\u00a0?",
          description: 'Achetez-le sans attendre, et sans toucher à votre forfait.',
          cta: 'Voir les téléphones',
          titleWebview: 'Changer de mobile',
        },
        recommendedTerminals: {
          title: 'Sélectionnés pour vous',
          afterRefund: 'après remboursement',
          price: '+ {amount}\u00a0€/mois pendant {duration}\u00a0mois',
          webviewTitle: 'Changer de mobile',
          error: "Les téléphones conseillés n'ont pas pu être affichés",
        },
        resellMobileTitle: 'Revendez votre mobile',
        'resellMobileText-v1': "Votre {deviceFullModel} vaut jusqu'à {estimatedResellPrice}\u00a0€.",
        'resellMobileText-v2': 'Votre mobile a encore de la valeur.',
        'resellMobileText-ready': 'Prêt à lui offrir une seconde vie\u00a0?',
        resellMobileCta: 'Faire estimer mon mobile',
        resellMobileWebviewTitle: 'Reprise de mon mobile',
        emergencyAndAssistance: {
          title: 'Urgence et dépannage',
          description: {
            box4G5G: 'Un souci de connexion\u00a0? Nous vous guidons pas à pas.',
            kubo: 'Internet, télévision ou téléphone en panne\u00a0? Lancez un diagnostic.',
            mobile: 'Mobile perdu, volé ou en panne\u00a0? Nous vous guidons pas à pas.',
          },
          helpCTA: { kubo: 'Dépanner ma ligne', mobile: "Trouver de l'aide" },
          titleWebview: { box4G5G: 'Dépanner ma box', key4G5G: 'Dépanner ma clé' },
        },
        repareFolder: { title: 'Suivre une réparation' },
        manageBox4GAndKey4G: {
          title4GBox: 'Gérer ma box',
          title4GKey: 'Gérer ma clé',
          descriptionNotice: "Mode d'emploi",
          linkNotice: "Consulter le mode d'emploi",
          titleNoticeWebview: "Mode d'emploi",
          descriptionSetup: 'Installation et réglages',
          linkSetup: 'Suivre le guide',
          titleSetupWebview4GBox: 'Installer ma box',
          titleSetupWebview4GKey: 'Installer ma clé',
        },
        simCardTitle: 'Ma carte SIM',
        simCardDescription: 'Retrouvez votre code PUK, ou remplacez votre carte.',
        simCardLink: 'Gérer ma carte SIM',
        simCardWebviewTitle: 'Ma carte SIM',
        myTVTitle: 'Ma télévision',
        myTVDescription: 'Regardez vos chaînes sur votre mobile ou votre tablette.',
        myTVLink: "Ouvrir l'application Q.TV",
        myTVChannelDescription: 'Retrouvez les chaînes comprises dans votre offre.',
        myTVChannelList: 'Voir la liste des chaînes',
        channelListTvWebviewTitle: 'Mes chaînes',
        allInAccessory: {
          title: 'Accessoires',
          kubo: {
            subtitle: 'Répéteurs Wi-Fi, câbles et télécommandes pour toute la maison.',
            linkTitle: 'Équiper ma maison',
          },
          mobile: { subtitle: 'Coques, écouteurs et chargeurs.', linkTitle: 'Équiper mon mobile' },
        },
        sim: {
          title: 'Gérer ma SIM',
          entry: {
            one: 'Débloquer ou remplacer ma SIM',
            two: 'Déclarer une perte ou un vol',
            three: 'Supprimer mon eSIM',
          },
        },
        parentalCodeText: 'Mon code parental',
        parentalCodeWebviewTitle: 'Code parental',
        purchaseCodeText: "Mon code d'achat",
        purchaseCodeWebviewTitle: "Code d'achat",
      },
    },
  },
});

/** A text of the equipment's screen, by what follows their common prefix. */
export const text = (name: string, parameters?: Parameters): string =>
  translate(`modules.myLines.equipment.${name}`, parameters);
