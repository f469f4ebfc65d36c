import { withTexts } from '@/core/wording/t';

/** What the stores and all of the box's screens say. A folder of screens adds its own texts. */
export const t = withTexts({
  common: {
    continue: 'Continuer',
    validate: 'Valider',
  },
  modules: {
    boxHandler: {
      equipments: { title: 'Mes équipements', tv: 'Décodeur TV', gbps: '{speed} Gb/s', mbps: '{speed} Mb/s' },
      equipmentDetail: {
        weakSignal: 'Signal faible',
        mediumSignal: 'Signal moyen',
        goodSignal: 'Bon signal',
      },
      readError: 'Des informations de votre Kubo sont indisponibles',
      writeError: "Votre Kubo n'a pas confirmé cette modification",
      myWifi: 'Mon Wi-Fi',
      manageMyKubo: { accessControl: "Contrôle d'accès" },
    },
  },
});
