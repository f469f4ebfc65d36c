/*
 * Holds the French texts of the line's details, settings and phone screens, and turns them into t,
 * which the screens call with a dotted path. Paths are often put together at run time, such as
 * modules.myLines.manageAndSetup, a row's name and then label, so a search for the full path may
 * find no use of a key that is needed. Tests also look for some of these sentences word for word.
 */
import { withTexts } from '@/core/wording/t';

/**
 * Shared by the mobile and the fixed branch, so a change here shows on both kinds of line.
 */
const consumption = {
  label: 'Ma conso',
  content: 'Suivez ce que vous avez consommé ce mois-ci.',
  actionLabel: 'Voir ma conso',
};

/**
 * Has no content, because the rows pass the line's number instead. The fixed branch takes it as it
 * is; the mobile one adds noNumber, for a line that has no number yet.
 */
const myLine = { label: 'Mon numéro', actionLabel: 'Changer de numéro', webviewTitle: 'Changer de numéro' };

/**
 * A name in braces is a slot: '{name}' takes the value of that name given to t, here the full name
 * of the line's user. The escaped character before a question mark or a colon is a non-breaking
 * space, which keeps the sign on the same line as the word before it.
 */
export const t = withTexts({
  modules: {
    myLines: {
      modalDetailsPackage: {
        titleModalKubo: 'Détail de mon offre',
        titleModalMobile: 'Détail de mon forfait',
        segmentDetailPrice: 'Prix',
        segmentDetailPackage: 'Contenu',
      },
      offer: {
        priceDetail: {
          subscription: 'Abonnement',
          total: 'Total',
          subscriptionStartDate: 'Souscrit le',
          subscriptionEndDate: "Engagement jusqu'au",
          subscriptionEndedDate: "Vous n'êtes pas engagé",
          'info-invoice': 'Vos achats et votre hors-forfait figurent sur vos factures',
          'show-invoice-link': 'Voir mes factures',
        },
      },
      mobileDetailsPackage: {
        modalContent: {
          mostOftheOfferTitle: 'Les plus de votre offre',
          error: "Tout ce que comprend votre offre n'a pas pu être chargé",
        },
      },
      manageAndSetup: {
        title: 'Gérer et paramétrer',
        mobile: {
          title: 'Ma ligne mobile',
          myLine: { ...myLine, noNumber: "Connu dès l'activation" },
          consumption,
          whoUseMyLine: {
            label: 'Qui utilise cette ligne\u00a0?',
            content: '{name}',
            actionLabel: "Changer d'utilisateur",
            webviewTitle: 'Utilisateur de la ligne',
            error: "L'utilisateur de la ligne n'a pas pu être actualisé",
          },
          blockedCall: {
            label: 'Appels bloqués',
            content: 'Retrouvez les appels vers des numéros frauduleux que nous avons bloqués.',
            actionLabel: 'Voir les appels bloqués',
          },
        },
        fixe: {
          title: 'Ma ligne fixe',
          myLine,
          consumption,
          phoneBook: {
            label: 'Annuaire universel',
            content: "Choisissez si votre numéro paraît dans l'annuaire.",
            actionLabel: 'Gérer ma parution',
            webviewTitle: 'Annuaire universel',
          },
          messaging: {
            label: 'Mon répondeur',
            content: "Réglez votre annonce, vos renvois d'appel et votre code.",
            actionLabel: 'Paramétrer mon répondeur',
            webviewTitle: 'Mon répondeur',
          },
          mail: {
            title: 'Ma messagerie',
            label: 'Mon adresse e-mail principale',
            actionLabel: 'Modifier mon adresse',
            webviewTitle: 'Mon adresse e-mail',
          },
        },
      },
      equipment: {
        manageMyPhone: {
          title: 'Gérer mon téléphone',
          manual: { title: "Mode d'emploi", cta: "Consulter le mode d'emploi" },
          phoneSettings: {
            title: 'Réglages',
            cta: 'Paramétrer mon téléphone',
            webviewTitle: 'Paramétrer mon téléphone',
          },
          insurance: {
            error: "Les informations d'assurance sont indisponibles",
            webviewTitle: 'Assurance mobile',
            nonHero: { title: 'Mon assurance mobile', cta: 'Gérer mon assurance' },
            hero: {
              title: 'Assurez votre appareil',
              content: 'Casse, vol, oxydation\u00a0: il est réparé ou remplacé.',
              cta: 'Découvrir les assurances',
            },
          },
        },
      },
    },
  },
});
