import { withTexts } from '@/core/wording/t';

import '../cockpit/wording.fr';
import '../wording.fr';

export const t = withTexts({
  modules: {
    boxHandler: {
      newScreen: {
        isConnected: { connected: 'Connecté', disconnected: 'Déconnecté' },
        card: {
          box: 'Kubo',
          decodeur: 'Décodeur TV',
          titleBox: 'Dépanner mon Wi-Fi',
          titleTvConnected: 'Profiter de ma TV',
          titleTvDisconnected: 'Brancher mon décodeur TV',
        },
        connectedDevices: {
          title: 'Appareils connectés',
          titleSplit1: 'Appareils',
          titleSplit2: 'connectés',
        },
        entries: {
          share: { description: "Donnez l'accès à vos proches" },
          customize: { title: 'Personnaliser mon Wi-Fi', description: 'Changez son nom et son mot de passe' },
          schedule: {
            title: 'Programmer des pauses',
            description: 'Coupez Internet aux heures de votre choix',
          },
          activate: {
            title: 'Activer ma protection',
            description: 'Sécurisez la navigation de toute la famille',
          },
          accessAdmin: {
            title: "Accéder à l'interface d'administration",
            description: 'Retrouvez tous les réglages de votre Kubo',
          },
          troubleShoot: { title: 'Dépanner ma Kubo', description: 'Laissez-vous guider pas à pas' },
        },
      },
    },
  },
});
