/**
 * Holds the texts of the help pages as plain data, grouped by subject. The category names are both
 * the keys of the record and the type that the links in documents.ts are checked against, so
 * renaming one means changing it in both places. They are identifiers as much as labels: 'Cle 4G'
 * is written without its accent, although the texts themselves write "clé", and must be spelled
 * that way wherever it is used.
 */
export type Category = 'Mobile' | 'Box et TV' | 'Offres et factures' | 'Cle 4G';

/** A title, a line under it, and the paragraphs of its page. */
type Written = [title: string, description: string, ...paragraphs: string[]];

export const articles: Record<Category, Written[]> = {
  'Offres et factures': [
    [
      'Comprendre ma facture',
      'Abonnement, options, hors-forfait : ce que dit chaque ligne.',
      "Depuis l'accueil, ouvrez vos factures, puis «\u00a0Consulter le détail\u00a0».",
      'Votre abonnement et vos options viennent en premier, puis les remises et ce qui a dépassé votre forfait.',
    ],
    [
      'Payer ma facture par carte bancaire',
      'Réglez en quelques secondes ce qui reste dû.',
      'Ouvrez la facture et appuyez sur «\u00a0Payer\u00a0». La page de notre prestataire vous demande votre carte.',
      'La facture apparaît comme payée dès que votre banque a accepté le paiement.',
    ],
    [
      'Télécharger une facture',
      'Gardez un justificatif au format PDF.',
      'Chaque facture de la liste porte un lien de téléchargement.',
      'Les documents téléchargés sont effacés du téléphone quand vous vous déconnectez.',
    ],
    [
      "Ma facture est plus élevée que d'habitude",
      "Les causes les plus courantes d'un écart.",
      "Un appel vers l'étranger, une recharge ou la fin d'une remise expliquent la plupart des écarts.",
      'Comparez le détail de vos deux dernières factures pour trouver la ligne qui a changé.',
    ],
    [
      'Mon prélèvement a été refusé',
      'Régularisez une facture impayée.',
      "Une alerte sur l'accueil vous indique le montant dû. Vous pouvez le régler par carte bancaire.",
      'Vérifiez ensuite votre compte bancaire dans vos moyens de paiement.',
    ],
    [
      'Contester une facture',
      'Un montant vous semble inexact ?',
      'Contactez-nous depuis votre compte, avec le numéro de la facture.',
      "Pendant l'examen de votre demande, seule la part non contestée reste à payer.",
    ],
    [
      'Modifier mon adresse de facturation',
      'Après un déménagement, ou pour corriger une erreur.',
      "Dans l'onglet Compte, ouvrez vos coordonnées. La nouvelle adresse figure sur la facture suivante.",
    ],
    [
      'Changer de forfait',
      'Comparez les offres et gardez votre numéro.',
      "Depuis l'offre de votre ligne, choisissez un autre forfait. Les frais éventuels et les remises perdues vous sont annoncés avant la commande.",
    ],
    [
      'Suivre ma commande',
      'De la préparation à la livraison.',
      "Vos commandes se trouvent dans l'onglet Compte. Chacune montre son étape et ce que vous pouvez encore modifier.",
    ],
    [
      'Parler à un conseiller',
      'Par messagerie ou par téléphone.',
      "Dans l'onglet Compte, ouvrez «\u00a0Nous contacter\u00a0». Notre assistant vous répond à toute heure, et peut vous passer un conseiller.",
    ],
    [
      "J'ai oublié mon mot de passe",
      "Retrouvez l'accès à votre espace client.",
      'Sur la page de connexion, demandez un nouveau mot de passe. Nous vous envoyons un code à six chiffres par SMS ou par e-mail.',
    ],
  ],
  Mobile: [
    [
      'Suivre ma consommation',
      'Internet, appels et SMS, jour après jour.',
      "La carte de chaque ligne, sur l'accueil, mène à sa consommation et indique la date de sa remise à zéro.",
    ],
    [
      'Recharger mon Internet mobile',
      'Quand vos gigas sont épuisés avant la fin du mois.',
      "Une recharge s'achète depuis votre consommation. Elle est disponible aussitôt et figure sur votre prochaine facture.",
    ],
    [
      "Utiliser mon mobile à l'étranger",
      'Ce que votre forfait comprend en voyage.',
      'En Europe, vos appels et une part de vos gigas sont inclus. Ailleurs, consultez les tarifs du pays avant de partir.',
    ],
    [
      'Mon téléphone est perdu ou volé',
      'Suspendez votre ligne sans attendre.',
      'Dans la gestion de votre ligne, déclarez la perte ou le vol : personne ne pourra plus appeler à vos frais.',
      'Commandez ensuite une nouvelle carte SIM.',
    ],
    [
      'Remplacer ma carte SIM',
      'Carte abîmée, perdue ou au mauvais format.',
      'La gestion de votre ligne permet de la commander. Vous gardez votre numéro et votre forfait.',
    ],
    [
      'Résilier une ligne',
      'Ce qui change, et à partir de quand.',
      'La gestion de votre ligne vous indique les frais éventuels et la date de fin. Pour garder votre numéro, notez son code RIO avant.',
    ],
    [
      'Débloquer ma ligne après trois codes erronés',
      'Retrouvez votre code PUK.',
      'Le code PUK se trouve dans la gestion de votre ligne. Saisissez-le sur le téléphone, puis choisissez un nouveau code PIN.',
    ],
    [
      'Activer ma ligne sans carte',
      'Installez une eSIM sur votre téléphone.',
      "Quand votre eSIM est prête, une alerte vous propose de l'installer. Restez connecté au Wi-Fi pendant le téléchargement.",
    ],
    [
      'Voir les appels bloqués',
      "Nous arrêtons les appels frauduleux avant qu'ils ne sonnent.",
      'La gestion de votre ligne montre les numéros bloqués au cours des quatorze derniers jours.',
    ],
    [
      'Donner mes gigas à une association',
      "Ce que vous n'utilisez pas peut servir à d'autres.",
      'Depuis votre consommation, choisissez une association, les lignes qui donnent et la durée du don.',
    ],
    [
      'Protéger la ligne de mon enfant',
      'Maîtrisez ses usages et ses achats.',
      "En renommant une ligne, indiquez qu'elle est celle d'un enfant : nous vous proposons alors les options de protection.",
    ],
    [
      'Mon réseau mobile est lent',
      'Mesurez votre débit, là où vous êtes.',
      'Coupez le Wi-Fi, puis lancez le test du réseau depuis votre consommation. Il vous dit ce que votre débit permet.',
    ],
  ],
  'Box et TV': [
    [
      'Changer le mot de passe de mon réseau sans fil',
      'Choisissez le nom et la clé de votre Wi-Fi.',
      "Ouvrez la gestion de votre box depuis l'onglet des lignes. Après le changement, reconnectez chacun de vos appareils.",
    ],
    [
      'Partager ma connexion avec un invité',
      'Un QR code suffit pour rejoindre votre Wi-Fi.',
      'La gestion de votre box affiche un code que votre invité lit avec son appareil photo.',
    ],
    [
      'Redémarrer ma box',
      'Le premier geste quand Internet ne répond plus.',
      'Débranchez la box dix secondes, puis rebranchez-la. Internet, la télévision et le téléphone reviennent en quelques minutes.',
    ],
    [
      'Mettre Internet en pause pour mes enfants',
      'Des horaires, appareil par appareil.',
      'Dans la gestion de votre box, créez une pause, choisissez ses jours et ses heures, puis les appareils concernés.',
    ],
    [
      'Améliorer la couverture de ma box',
      'Un meilleur Wi-Fi dans toutes les pièces.',
      "Posez la box en hauteur, hors d'un meuble, loin du four à micro-ondes. Un répéteur aide dans les grands logements.",
    ],
    [
      "Ma télévision n'affiche plus de chaînes",
      'Vérifiez le décodeur TV en trois gestes.',
      'Contrôlez le câble du téléviseur, choisissez la bonne source, puis redémarrez le décodeur après la box.',
    ],
    [
      'Préparer la visite du technicien',
      'Pour raccorder votre logement à la fibre.',
      "Une personne majeure doit être présente. Le jour venu, suivez l'arrivée du technicien depuis l'accueil.",
    ],
    [
      'Rendre ma box',
      'En point relais, en boutique ou depuis chez vous.',
      "Une alerte vous indique le matériel à rendre et la date limite. L'étiquette du colis est offerte.",
    ],
  ],
  'Cle 4G': [
    [
      'Installer ma clé',
      'Connectez un ordinateur à votre clé 4G ou 5G.',
      'Insérez la carte SIM, allumez la clé, puis rejoignez le réseau Wi-Fi dont le nom figure sur son étiquette.',
    ],
    [
      'Ma clé ne se connecte plus',
      "Batterie, réseau, gigas : ce qu'il faut vérifier.",
      "Rechargez la clé et approchez-la d'une fenêtre. Vérifiez ensuite, dans l'application, qu'il vous reste des gigas.",
    ],
  ],
};
