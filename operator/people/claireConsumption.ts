import type { DataCounter } from '@/core/types/consumption';
import type { Contract } from '@/core/types/contract';

import { totalOfSections } from './charges';
import { travellersCharges } from './claireCharges';
import { dataCounter, minutes, mobileUse, roamingCounter, voiceCounter, zones } from './consumption';
import { midnightIn } from './dates';

/** A refill holds for a month from the day on which it was bought. */
const refill = (libelleCompteur: string, daysAgo: number): DataCounter => ({
  type: 'RECHARGE',
  libelleCompteur,
  dateDebutValidite: midnightIn(-daysAgo),
  dateExpiration: midnightIn(31 - daysAgo),
});

const parameters = (values: Record<string, unknown>) =>
  Object.entries(values).map(([code, value]) => ({ code, valeur: JSON.stringify(value) }));

/** Somebody who is back from far away: every kind of counter, charges outside the plan, and both alerts. */
export const travellersUse = (): Contract => ({
  suiviConsoMobile: mobileUse(
    [
      dataCounter(92.4, 150),
      roamingCounter(8.2, 35),
      dataCounter(0, 10, refill('Recharge 10 Go', 2)),
      dataCounter(1.5, 5, refill('Recharge 5 Go', 9)),
      dataCounter(3.1, 20, { type: 'ADDITIONNELLE', libelleCompteur: 'Option Internet en plus' }),
      dataCounter(0.8, 2, { ...refill('Pass Maghreb', 6), zonesGeographiques: zones('PASS_MAGHREB') }),
    ],
    [
      voiceCounter(214),
      voiceCounter(22, 60, { type: 'ADDITIONNELLE', libelleCompteur: "appels vers l'international" }),
    ],
    totalOfSections(travellersCharges()),
  ),
  notificationsConsommation: {
    items: [
      {
        code: 'seuil-data-hf-rdm-atteint',
        libelle: "Seuil atteint hors d'Europe",
        statut: 'ACTIVE',
        messages: [],
        parametres: parameters({
          'nombre-decaping-rdm-effectues': 0,
          'seuil-premier-caping-rdm': { volume: 5, uniteVolume: 'Mo' },
          'seuil-prochain-caping-rdm': { volume: 10, uniteVolume: 'Mo' },
        }),
      },
    ],
  },
  notificationsOffres: {
    items: [
      {
        type: { code: 'BLOCAGE_DSP2', libelle: 'Achats sur facture bloqués' },
        parametres: [{ code: 'DATFIN', valeur: midnightIn(12) }],
      },
    ],
  },
});

/** As much of 20 Go as the notice about 80 % says. */
export const heavyUse = (): Contract => ({
  suiviConsoMobile: mobileUse([dataCounter(16.4, 20), roamingCounter(0.8, 12)], [voiceCounter(228)]),
});

/** A small plan whose data is nearly used up, with minutes left from last month. */
export const childsUse = (): Contract => ({
  suiviConsoMobile: mobileUse(
    [dataCounter(86 / 1024, 100 / 1024)],
    [voiceCounter(40, 120, { quantiteTotaleReport: minutes(120), quantiteConsommeeReport: minutes(30) })],
  ),
});
