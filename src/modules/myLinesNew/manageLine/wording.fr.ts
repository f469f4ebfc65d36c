/*
 * Holds the French texts of the line management screens in one tree and gives two short ways into
 * it. The tree goes through `withTexts`, which yields the lookup `t`; `cockpitText` and
 * `manageText` then put a fixed path before the name they are given. Callers such as `useLineUser`
 * therefore write only the end of a path. Both prefixes are plain strings that repeat the nesting
 * of the tree, so moving or renaming a level means changing them as well.
 */
import { withTexts } from '@/core/wording/t';

/**
 * Used in shorthand for both the mobile or fixed line and the 4G key's line. The name of this
 * constant is thus also the key in the tree: renaming it here would rename the key in both places.
 */
const changeMyNumber = 'Changer de numéro';
/**
 * Spread into the phone, the 4G key and the XGBox, which so share the same two entries and labels.
 * An entry added here appears in the texts of all three.
 */
const support = {
  consultTheInstructions: "Consulter le mode d'emploi",
  viewRepairFiles: 'Suivre mes réparations',
};

export const t = withTexts({
  modules: {
    myLinesNew: {
      solvantaCockpit: {
        restrictedModal: {
          title: 'Votre accès ne le permet pas',
          restricted: 'restreint',
          delegated: 'délégué',
          textOne: 'Vous êtes utilisateur ',
          textTwo: ' de cette ligne. Pour cette démarche, adressez-vous à',
          textThree: ', qui en est titulaire.',
          unknownHolder: 'Pour cette démarche, adressez-vous au titulaire de la ligne.',
          textFour: 'Le titulaire peut aussi modifier vos droits depuis son espace client.',
          cta: "J'ai compris",
        },
        moveMyLineModal: {
          title: 'Déménager ma box',
          description:
            'Votre box se connecte par le réseau mobile. Un conseiller vérifie avec vous que votre nouvelle adresse est bien couverte.',
        },
        boxCallCustomerService: {
          title: 'Contactez le service client',
          description:
            "Retrouvez tous les moyens de nous joindre dans l'onglet Compte, rubrique «\u00a0Nous contacter\u00a0».",
        },
        manageLine: {
          titleScreen: 'Gérer ma ligne',
          error: "Votre ligne n'a pas pu être actualisée",
          LineUser: {
            title: 'Utilisateur de la ligne',
            error: "Le nom de l'utilisateur n'a pas pu être chargé",
            firstAndLastName: 'Nom et prénom',
            profil: 'Votre profil',
            seeProfilesAllow: 'Comprendre les profils',
            changeUserCTA: "Changer d'utilisateur",
            alert: {
              title: "Le changement d'utilisateur est indisponible",
              description: "Nous n'avons pas pu vérifier qu'il est possible sur cette ligne.",
            },
          },
          myInfo: {
            title: 'Mes informations',
            myNumber: 'Numéro',
            noNumber: "Connu dès l'activation",
            myAddress: "Adresse d'installation",
            myAddressContent: '{addressNumber} {addressStreet}\n{addressZipCode} {addressCity}',
            mainEmail: 'Adresse e-mail principale',
            error: "Votre adresse n'a pas pu être chargée",
          },
          modalAccessAllows: {
            title: 'Les profils et leurs droits',
            ctaClose: "J'ai compris",
            boxOwner: {
              title: 'Titulaire',
              descriptionHeader: 'Il a signé le contrat, et peut tout gérer\u00a0:',
              item1: 'payer les factures et changer de moyen de paiement,',
              item2: "changer d'offre ou de téléphone,",
              item3: "choisir l'utilisateur et ses droits,",
              item4: 'céder ou résilier la ligne.',
              descriptionFooter: 'Il a aussi tous les droits des autres profils.',
            },
            boxExtended: {
              title: 'Délégué',
              descriptionHeader: 'Il gère la ligne au quotidien, et peut\u00a0:',
              item1: 'suivre sa consommation,',
              item2: 'consulter les factures,',
              item3: 'ajouter ou retirer des options,',
              item4: 'remplacer ou bloquer la carte SIM,',
              item5: 'changer de numéro,',
              item6: 'suspendre la ligne.',
            },
            boxLimited: {
              title: 'Restreint',
              descriptionHeader: 'Il consulte la ligne sans la modifier, et peut\u00a0:',
              item1: 'suivre sa consommation,',
              item2: 'retrouver son code PUK.',
            },
          },
          manageEquipment: {
            title: 'Mes équipements',
            boxMylandAndMobileLine: {
              title: 'Ma ligne fixe',
              titleMobile: 'Ma ligne mobile',
              changeMyNumber,
              viewCalLog: "Répondeur et journal d'appels",
              viewBlockedCalls: 'Voir les appels bloqués',
              manageMyPublication: "Gérer ma parution dans l'annuaire",
              changeAccessCode: "Modifier mon code d'accès",
            },
            boxMyTV: {
              title: 'Ma télévision',
              accessQTv: "Ouvrir l'application Q.TV",
              changeAdultCode: 'Modifier mon code parental',
              changePurchaseCode: "Modifier mon code d'achat",
              viewVodPurchases: 'Voir mes achats de vidéos',
              manageCanalID: 'Gérer mon identifiant TV partenaire',
            },
            boxMessaging: {
              title: 'Ma messagerie',
              changeMainEmail: 'Modifier mon adresse e-mail principale',
            },
            myEsimSimCard: {
              title: 'Ma carte SIM ou eSIM',
              getMyPUKCode: 'Obtenir mon code PUK',
              replaceMySIMCard: 'Remplacer ma carte SIM',
              blockSim: 'Bloquer ma carte SIM',
              deleteSim: 'Supprimer mon eSIM',
            },
            myPhone: { title: 'Mon téléphone', insureMyPhone: 'Assurer mon téléphone', ...support },
            key4G: { title: 'Ma clé Internet', ...support },
            key4GLine: { title: 'Ma ligne Internet', changeMyNumber },
            myXGBoxLine: { title: 'Ma box {XGBox}', ...support },
          },
          manageSubscription: {
            title: 'Mon abonnement',
            boxPayment: {
              title: 'Paiement',
              changeRIB: 'Changer de moyen de paiement',
              changeCollectionDate: 'Changer de date de prélèvement',
              viewSepaMandates: 'Voir mes mandats SEPA',
            },
            boxAdministration: {
              title: 'Démarches',
              moveMyLine: 'Déménager ma box',
              linkMyLine: 'Rattacher ma ligne à un autre compte',
              giveMyLine: 'Céder ma ligne',
              suspendMyLine: 'Suspendre ma ligne',
              noNeedMyLine: "Je n'ai plus besoin de ma ligne",
            },
          },
        },
      },
    },
  },
});

/**
 * Reaches the texts beside `manageLine`, such as 'restrictedModal.title'. It takes no values,
 * which suffices because the texts with places in braces all lie under `manageLine`.
 */
export const cockpitText = (name: string) => t(`modules.myLinesNew.solvantaCockpit.${name}`);

/**
 * For example, 'LineUser.changeUserCTA' becomes
 * 'modules.myLinesNew.solvantaCockpit.manageLine.LineUser.changeUserCTA', which is "Changer
 * d'utilisateur". The name is any string, so the compiler does not notice a misspelt one. Values
 * must be strings too: a number has to be converted by the caller.
 */
export const manageText = (name: string, values?: Record<string, string>) =>
  t(`modules.myLinesNew.solvantaCockpit.manageLine.${name}`, values);
