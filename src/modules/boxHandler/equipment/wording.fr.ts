import '../wording.fr';

import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    boxHandler: {
      equipments: {
        list: 'Liste',
        wifi: 'Wi-Fi',
        ethernet: 'Ethernet',
        mykubo: 'Ma Kubo',
        port: 'Port {number}',
        noDevice: 'Aucun appareil',
        deviceNumber: '{number} appareil',
        devicesNumber: '{number} appareils',
        restricted: '{name}, accès restreint',
        accessControlAlertTitle: 'Mettez Internet en pause sur les appareils de votre choix',
        accessControlAlertDescription: "Accéder au contrôle d'accès",
      },
      equipmentDetail: {
        title: "Détail de l'équipement",
        boxInfo: 'Informations sur ma Kubo',
        deviceInfo: "Informations sur l'appareil",
        ipAddress: 'Adresse IP',
        macAddress: 'Adresse MAC',
        connectedByWifi: 'Connecté en Wi-Fi',
        accessRestrictedEquipmentList: 'Appareils à accès restreint',
        accessControlAlertTitleFromBox: "Contrôle d'accès",
        accessControlAlertDescriptionFromBox:
          "Programmez des pauses d'Internet sur les appareils de votre choix.",
        accessControlAlertCtaFromBox: 'Programmer des pauses',
        accessControlAlertTitleFromEquipment: "L'accès de cet appareil est restreint",
        accessControlAlertDescriptionFromEquipment:
          "Il n'a pas Internet pendant vos pauses. Appuyez ici pour les gérer.",
        reboot: 'Redémarrer ma Kubo',
        modal: {
          title: 'Redémarrer votre Kubo\u00a0?',
          body: 'Internet, la télévision et le téléphone fixe seront coupés pendant quelques minutes.',
          success: 'Votre Kubo redémarre',
          error: "Votre Kubo n'a pas confirmé le redémarrage",
          unanswered: 'Si ses voyants clignotent, elle redémarre déjà.',
        },
      },
    },
  },
});
