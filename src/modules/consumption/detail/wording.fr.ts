import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  // The properties of a usage, by the gateway's names. A colon follows each.
  heureAppel: 'Heure\u00a0',
  appeleCompose: 'Numéro\u00a0',
  quantiteValoriseeHeure: 'Durée facturée\u00a0',
  quantiteValoriseeVolume: 'Volume facturé\u00a0',
  paysVisite: 'Depuis\u00a0',
  paysNumeroAppele: 'Vers\u00a0',
  libelleLibre: 'Service\u00a0',
  modules: { consumption: { 'date:': 'Date\u00a0:', TTCPrice: 'Prix TTC\u00a0:', '€': '{inFrench}' } },
});
