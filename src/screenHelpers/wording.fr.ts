import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  common: {
    solvantaHomeScreen: {
      understandingModal: {
        // The name brings the space before it.
        firstDescription: 'Titulaire du contrat\u00a0:<b>{name}</b>',
        tag: { delegated: 'Accès délégué', restricted: 'Accès restreint' },
      },
    },
  },
  modules: {
    boxHandler: { customizeWifiLabel: 'Mot de passe', wifiTitleLabel: 'Nom du Wi-Fi' },
  },
});
