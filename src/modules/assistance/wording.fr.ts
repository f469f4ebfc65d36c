import { withTexts } from '@/core/wording/t';

const outages = 'Voir les pannes dans ma région';

export const t = withTexts({
  modules: {
    assistance: {
      type_line: { Kubo: 'Box Internet', Mobile: 'Mobile', Kubo4G: 'Box 4G et 5G', Cle4G: 'Clé 4G et 5G' },
      // What the configuration's section `assistance` names.
      Kubo: {
        title: 'Aide pour ma box',
        repair: 'Dépanner ma box',
        outages,
        guides: 'Bien utiliser ma box',
        install: 'Installer ma box',
        wifi: 'Améliorer mon Wi-Fi',
      },
      Mobile: {
        title: 'Aide pour mon mobile',
        repair: 'Dépanner ma ligne',
        outages,
        guides: 'Bien utiliser mon mobile',
        settings: 'Régler mon téléphone',
        manuals: "Lire son mode d'emploi",
      },
      Kubo4G: { title: 'Aide pour ma box 4G ou 5G', contact: 'Parler à un conseiller', outages },
      Cle4G: { title: 'Aide pour ma clé 4G ou 5G', manuals: "Lire son mode d'emploi", outages },
    },
  },
});
