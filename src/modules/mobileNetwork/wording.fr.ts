import { withTexts } from '@/core/wording/t';
import '@/components/geolocation/wording.fr';

export const t = withTexts({
  modules: {
    mobileNetwork: {
      '3G': '3G',
      goFurther: 'Pour aller plus loin',
      seeNetworkIn3Month: 'Voir le réseau prévu près de chez vous dans les 3 prochains mois',
      home: {
        headerTitle: 'Test du réseau',
        title: 'Mesurez votre connexion mobile',
        subTitle: 'Tester mon débit',
        runTest: 'Lancer le test',
        modal: {
          title: 'Comment se passe le test\u00a0?',
          description_one_one: 'Votre téléphone échange des données avec notre serveur pour mesurer ',
          description_one_two: 'vos débits et votre latence',
          description_one_three: ', là où vous êtes. Cela ne prend que quelques instants.',
          description_two_one: 'Le Wi-Fi doit être coupé',
          description_two_two: '. Un test consomme ',
          description_two_three: "jusqu'à 20\u00a0Mo",
          description_two_four: ' de votre forfait.',
        },
        errors: {
          title: 'Le test ne peut pas démarrer',
          default: { description: 'Un problème nous en empêche pour le moment. Réessayez un peu plus tard.' },
          wifi: {
            description: 'Vous êtes en Wi-Fi, et ce test mesure le réseau mobile.',
            link: 'Désactiver le Wi-Fi',
            modale: {
              title: 'Coupez le Wi-Fi',
              description: 'Désactivez le Wi-Fi dans les réglages du téléphone, puis revenez ici.',
              button: 'Ouvrir les réglages Wi-Fi',
            },
          },
          mobileNetwork: {
            description: "Votre téléphone n'est pas connecté au réseau mobile.",
            link: 'Activer les données mobiles',
            modale: {
              title: 'Activez les données mobiles',
              description:
                'Dans les réglages du téléphone, quittez le mode avion et activez les données mobiles.',
              button: 'Ouvrir les réglages',
            },
          },
          geoloc: {
            description: "Le test demande l'accès à votre position.",
            link: 'Autoriser la localisation',
            modale: {
              title: 'Autorisez la localisation',
              description: "Le test ne démarre que si l'application a accès à votre position.",
              button: 'Ouvrir les réglages',
              switch: 'Accès à ma position',
            },
          },
          networkSubscription: {
            description: 'Le test demande votre accord pour la mesure de la qualité du réseau.',
            link: 'Modifier mes choix',
          },
        },
      },
      test: {
        title: 'Test en cours',
        subtitle: 'Mesure de votre connexion',
        percent: '{percent}\u00a0%',
        button: 'Relancer le test',
      },
      resultBox: {
        download: 'Réception',
        upload: 'Envoi',
        value: '{value}/s',
        skeletonValue: '…',
        failed: 'Échec',
        error: "Le test n'a pas pu aller à son terme",
      },
      latency: {
        title: 'Qualité de votre connexion',
        latency: 'Latence\u00a0: {latency}\u00a0ms',
        signalQuality: {
          exellent: 'Signal excellent',
          good: 'Bon signal',
          medium: 'Signal moyen',
          bad: 'Signal faible',
          veryBad: 'Signal très faible',
          error: "La force du signal n'a pas pu être mesurée",
        },
      },
      result: { good: 'Bon', medium: 'Moyen', bad: 'Faible' },
      summary: {
        myNeed: 'Pour mes usages',
        webTitle: 'Naviguer sur le web',
        videoTitle: 'Regarder des vidéos',
        uploadTitle: 'Envoyer des fichiers',
        downloadTitle: 'Télécharger des fichiers',
        smsTitle: 'Échanger des messages',
        mails: 'Lire mes e-mails',
        seeMore: "Voir plus d'usages",
        seeLess: "Voir moins d'usages",
        goBack: 'Terminer',
        seeProblem: 'Voir les pannes en cours',
        restart: 'Relancer le test',
        title: 'Comprendre les résultats',
        good: 'Bon\u00a0: cet usage est fluide.',
        medium: 'Moyen\u00a0: cet usage peut être ralenti.',
        bad: 'Faible\u00a0: cet usage est difficile ici.',
        close: "J'ai compris",
      },
    },
  },
});
