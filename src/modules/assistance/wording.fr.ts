/*
 * Holds the French texts of the assistance module and makes the `t` that its screens import. Topic
 * keys are part of the path that `topicText` builds: the type `Mobile` with the end `title` reads
 * `modules.assistance.Mobile.title`, which gives 'Aide pour mon mobile'. Renaming a key here
 * therefore breaks lookups built at run time.
 */
import { withTexts } from '@/core/wording/t';

/**
 * Spread first into each topic, so a topic's own key of the same name would win. The spread is
 * shallow: a topic that redefined `outages` with a title alone would lose its description.
 */
const everyTopic = {
  tools: 'Pour commencer',
  emergencySection: { title: 'En cas de panne' },
  outages: { title: 'Pannes du réseau', description: 'Voir les incidents dans ma région' },
  allHelp: "Consulter toute l'aide en ligne",
};

/**
 * Shared by the two box topics only, which is why it stays out of `everyTopic`.
 */
const wifi = 'Améliorer mon Wi-Fi';

/**
 * The same end can be a text in one topic and a group in another: `manuals` is a string under
 * `Mobile`, but has a title and a description under `Cle4G`.
 */
export const t = withTexts({
  modules: {
    assistance: {
      title: 'Aide',
      subTitle: 'Pour quel équipement\u00a0?',
      type_line: { Kubo: 'Box Internet', Mobile: 'Mobile', Kubo4G: 'Box 4G et 5G', Cle4G: 'Clé 4G et 5G' },
      IM_section: {
        subTitle: 'Tevrin, votre assistant virtuel',
        description: 'Posez-lui votre question\u00a0: ',
        descriptionBold: 'il vous répond à toute heure.',
        button: 'Discuter avec Tevrin',
        notificationsIncitation: {
          title: 'Ne manquez aucune réponse',
          subtitle:
            "Activez les notifications\u00a0: nous vous prévenons dès qu'un conseiller vous écrit, même si vous avez quitté l'application.",
          firstButton: 'Activer les notifications',
          secondButon: 'Continuer sans les activer',
        },
      },
      // What the configuration's section `assistance` names.
      Kubo: {
        ...everyTopic,
        title: 'Aide pour ma box',
        repair: { title: 'Dépanner ma box', description: 'Internet, télévision ou téléphone fixe' },
        manage: { title: 'Gérer ma Kubo', description: 'Wi-Fi, appareils et mots de passe' },
        noWifi: { title: "Je n'ai plus de Wi-Fi", description: 'Retrouver ma connexion, pas à pas' },
        guides: 'Bien utiliser ma box',
        install: 'Installer ma box',
        wifi,
        television: 'Découvrir les fonctions de ma télévision',
      },
      Mobile: {
        ...everyTopic,
        title: 'Aide pour mon mobile',
        repair: { title: 'Dépanner ma ligne', description: 'Appels, SMS, perte ou vol' },
        speed: { title: 'Tester le réseau', description: 'Mesurer mon débit là où je suis' },
        guides: 'Bien utiliser mon mobile',
        settings: 'Régler mon téléphone',
        manuals: "Lire son mode d'emploi",
      },
      Kubo4G: {
        ...everyTopic,
        title: 'Aide pour ma box 4G ou 5G',
        contact: { title: 'Parler à un conseiller', description: 'Un spécialiste de votre box vous répond' },
        guides: 'Bien utiliser ma box',
        wifi,
      },
      Cle4G: {
        ...everyTopic,
        title: 'Aide pour ma clé 4G ou 5G',
        manuals: { title: "Mode d'emploi", description: 'Installer et régler ma clé' },
        guides: 'Bien utiliser ma clé',
      },
    },
  },
});
