/*
 * Holds the French texts of a box's tabs, and gives the t its components use.
 */
import { withTexts } from '@/core/wording/t';

// Calls are named as those of a phone.
import '../wording.fr';

/**
 * Doesn't hold 'modules.consumption.call', which BoxConsumption asks of this t: the bare import
 * above has to stay. Keys that begin with vodContentsAndServices are put together in BoxServices.
 */
export const t = withTexts({
  modules: {
    consumption: {
      fixData: 'Internet',
      VOD: 'Vidéo',
      fromTo: 'Du {from} au {to}',
      vodUnavailable: 'Vos achats et locations sont indisponibles',
      vodContentsAndServices: 'Contenus et services',
      vodContentsAndServicesTitle: 'Contenus et services',
      vodContentsAndServicesSubTitle: 'Jeux et applications payés avec votre box',
      vodContentsAndServicesDetail: 'Voir le détail des contenus',
      paidCall: 'Appels payants',
      callsUnavailable: 'Vos appels payants sont indisponibles',
      seeCallDetail: 'Voir le détail des appels',
      callDetail: 'Détail des appels',
    },
  },
});
