import { withTexts } from '@/core/wording/t';

/** The few texts that the stores need, apart from those of the screens: they load with the first screen. */
export const t = withTexts({
  modules: {
    consumption: {
      in: 'en',
      unlimited: 'illimité',
      // The first of each three is the gateway's word, and is never shown.
      vodAchatType: 'ACHAT',
      vodAchatTitle: 'Achats',
      vodAchatEmptyTitle: 'Aucun achat sur cette période',
      vodLocationType: 'LOCATION',
      vodLocationTitle: 'Locations',
      vodLocationEmptyTitle: 'Aucune location sur cette période',
      geo: {
        FR: 'France',
        EUR: 'Europe',
        DOM: 'Outre-mer',
        SUISSE: 'Suisse',
        ANDORRE: 'Andorre',
        EU_CAN: 'Amérique du Nord',
        PASS_MAGHREB: 'Afrique du Nord',
        PASS_CONFORT: 'zone Confort',
        RDM_PASS: 'zone Monde',
      },
      dsp2: {
        alerteBlocageDsp2Titre: 'Achats sur facture suspendus',
        alertBlocageDsp2Description: "Vous avez atteint le plafond légal. Ils sont bloqués jusqu'au {date}.",
        alertBlocageDsp2Btn: 'Comprendre ce plafond',
      },
    },
  },
});
