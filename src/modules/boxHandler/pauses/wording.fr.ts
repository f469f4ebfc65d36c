import '../wording.fr';

import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  common: {
    wifiShare: 'Partager mon Wi-Fi',
    weekDays: {
      monday: 'lundi',
      tuesday: 'mardi',
      wednesday: 'mercredi',
      thursday: 'jeudi',
      friday: 'vendredi',
      saturday: 'samedi',
      sunday: 'dimanche',
    },
  },
  modules: {
    boxHandler: {
      accessControl: {
        cta: 'Ajouter une pause',
        toast: { enable: 'Les pauses sont activées', disable: 'Les pauses sont désactivées' },
        off: {
          title: {
            true: 'Les pauses du Wi-Fi sont désactivées',
            false: 'Les pauses de la Kubo sont désactivées',
          },
          description:
            "Celle-ci s'appliquera dès que vous les activerez, au-dessus de la liste de vos pauses.",
        },
        box: {
          title: 'Kubo',
          switch: 'Activer les pauses de la Kubo',
          manageBreacks: {
            title: "Mes pauses d'Internet",
            description: "Pendant une pause, les appareils de votre choix n'ont pas accès à Internet.",
          },
          manageConnectedDevices: {
            title: 'Appareils concernés',
            description: "Choisissez les appareils auxquels ces pauses s'appliquent.",
            cta: 'Choisir les appareils',
            noDevice: "Aucun appareil connecté n'est restreint",
            deviceNumber: '{deviceNumber} appareil restreint',
            devicesNumber: '{deviceNumber} appareils restreints',
          },
        },
        wifi: {
          title: 'Wi-Fi',
          switch: 'Activer les pauses du Wi-Fi',
          manageBreacks: {
            title: 'Mes pauses du Wi-Fi',
            description: 'Pendant une pause, le Wi-Fi est coupé pour tous les appareils.',
          },
          cta: "Donnez l'accès à votre Wi-Fi",
        },
        rules: { name: 'Pause {index}', times: 'De {start}h à {end}h', cta: 'Modifier' },
        createRules: {
          titleBox: "Nouvelle pause d'Internet",
          titleWifi: 'Nouvelle pause du Wi-Fi',
          days: 'Jours',
          times: 'Horaires',
          from: 'De',
          to: 'À',
          startHour: 'Heure de début',
          endHour: 'Heure de fin',
          cta: 'Créer la pause',
          everyDays: 'Le Wi-Fi sera coupé tous les jours, de {start}h à {end}h.',
          everyDaysBox: 'Internet sera en pause tous les jours, de {start}h à {end}h.',
          toast: 'Le Wi-Fi sera coupé de {start}h à {end}h les jours choisis\u00a0: {days}',
          toastBox: 'Internet sera en pause de {start}h à {end}h les jours choisis\u00a0: {days}',
          problems: {
            noDay: { title: 'Choisissez les jours de la pause' },
            noTime: { title: 'Choisissez les horaires de la pause' },
            notWithinDay: {
              title: 'Une pause se termine le jour même, à 23h au plus tard',
              description: 'Pour couvrir une nuit, créez-en une le soir et une autre le matin.',
            },
          },
          unchanged: 'Vos pauses restent comme avant. Réessayez dans quelques instants.',
          partial:
            "Elle n'est peut-être enregistrée que pour certains jours. Réessayez dans quelques instants.",
        },
        modifyRules: {
          titleBox: "Ma pause d'Internet",
          titleWifi: 'Ma pause du Wi-Fi',
          cta: 'Enregistrer',
          delete: 'Supprimer la pause',
        },
        confirmationModal: {
          title: {
            true: 'Votre pause du Wi-Fi est enregistrée',
            false: "Votre pause d'Internet est enregistrée",
          },
          days: 'Jours',
          times: 'Horaires',
          content: 'Il vous reste à choisir les appareils concernés.',
          cta: 'Terminer',
          ctaBox: 'Choisir les appareils',
        },
        deleteModal: {
          title: 'Supprimer cette pause\u00a0?',
          description: "Elle ne s'appliquera plus, quel que soit le jour.",
          cta: 'Supprimer',
          cancel: 'Annuler',
        },
        restrictedDevice: {
          title: 'Appareils concernés',
          description: "Activez les appareils qui n'auront pas Internet pendant vos pauses.",
          connectedDevice: '{deviceNumber} appareil connecté',
          connectedDevices: '{deviceNumber} appareils connectés',
          recentlyConnectedDevice: '{deviceNumber} appareil connecté récemment',
          recentlyConnectedDevices: '{deviceNumber} appareils connectés récemment',
          goToEquipment: {
            title: 'Un doute sur un appareil\u00a0?',
            description: 'Retrouvez tout ce qui est connecté à votre Kubo.',
            cta: 'Voir mes équipements',
          },
        },
      },
    },
  },
});
