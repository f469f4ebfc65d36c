import type { Subscription } from '@/core/types/contract';

interface PlanFacts extends Subscription {
  idOffre: string;
  libelle: string;
  /** What the plan costs each month, in euros with taxes. */
  tarifTTC: number;
}

const plan = ({ tarifTTC, ...facts }: PlanFacts): Subscription => ({
  offreDataMobile: false,
  offreKelmar: false,
  tarifTTC,
  montantPaye: tarifTTC,
  detailsAbonnement: { tarifTTC, montantPaye: tarifTTC, caracteristiquesCommerciales: [], avantages: [] },
  ...facts,
});

const boxFamily = (idFamilleOffre: string) => ({ famillesOffre: [{ idFamilleOffre }], famillesVente: [] });

/** What the operator sells. */
export const plans = {
  mobile150: plan({ idOffre: '15020', libelle: 'Forfait Pulsarine 150 Go 5G', tarifTTC: 23.99 }),
  mobile20: plan({ idOffre: '15011', libelle: 'Forfait N&VOX 20 Go', tarifTTC: 10.99 }),
  blocked: plan({ idOffre: '15002', libelle: 'Forfait bloqué 2 h 100 Mo', tarifTTC: 4.99 }),
  dataKey: plan({
    idOffre: '16100',
    libelle: 'Forfait Internet 50 Go pour clé 4G',
    tarifTTC: 16.99,
    offreDataMobile: true,
  }),
  fibre: plan({
    idOffre: '17300',
    libelle: 'Kubo Zolv Fibre',
    tarifTTC: 38.99,
    offre: boxFamily('411'),
  }),
  adsl: plan({ idOffre: '17100', libelle: 'Kubo Corandel', tarifTTC: 30.99, offre: boxFamily('310') }),
  box4G: plan({ idOffre: '17400', libelle: 'Kubo 4G', tarifTTC: 32.99, offreData: '4G' }),
  box5G: plan({ idOffre: '17500', libelle: 'Kubo 5G Pro', tarifTTC: 42.99, offreData: '5G' }),
};
