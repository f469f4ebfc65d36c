/*
 * Supplies the out-of-plan charges of a mobile line and of a box, and the box usage that matches
 * them. The exports are functions, so their dates are counted from the moment of the call. Amounts
 * are written once, in the charges: `familysUse` reads its totals from `familysCharges`, and
 * `travellersUse` sums the sections of `travellersCharges`. A changed price therefore moves the
 * usage and the bills together.
 */
import type { Contract } from '@/core/types/contract';

import { rubric, section, totalOfVideos, usage } from './charges';
import type { Charges } from './charges';
import { boxUse, minutes } from './consumption';
import { daysFromNow } from './dates';

/**
 * Price and duration are given separately and nothing checks one against the other: 3.60 euros for
 * three minutes and 1.20 for one both make 1.20 a minute. The number dialled is that of contract
 * 81001002, so the two must change together.
 */
const callHome = (daysAgo: number, euros: number, heureAppel: string, quantiteValoriseeHeure: string) =>
  usage('UsageVoixHF', daysAgo, euros, {
    heureAppel,
    appeleCompose: '06 39 98 01 02',
    quantiteValoriseeHeure,
    paysVisite: 'Maroc',
    paysNumeroAppele: 'France',
  });

/** 12.40 euros outside the plan, in every section, and three refills. */
export const travellersCharges = (): Charges => ({
  sections: [
    section('0', 'Vos communications', [
      rubric("Depuis l'étranger", 'Hors Europe', {
        Appels: [callHome(7, 3.6, '18:42', '00:03:00'), callHome(5, 1.2, '09:15', '00:01:00')],
        Internet: [
          usage('UsageDATAHF', 7, 2.5, {
            heureAppel: '14:03',
            quantiteValoriseeVolume: '5 Mo',
            paysVisite: 'Maroc',
          }),
        ],
      }),
    ]),
    section('1', 'Services fournis par des tiers', [
      rubric('Numéros spéciaux', 'Services vocaux', {
        Renseignements: [usage('UsageVoixHF', 12, 2.11, { heureAppel: '11:20', appeleCompose: '118 000' })],
      }),
    ]),
    section('2', 'Autres services de tiers', [
      rubric('Achats sur facture', 'Contenus numériques', {
        Jeux: [usage('AutreUsageHF', 3, 2.99, { heureAppel: '21:07', libelleLibre: 'Mots croisés du soir' })],
      }),
    ]),
  ],
  refills: [
    { libelle: 'Recharge 10 Go', dateAchat: daysFromNow(-2), prixAchat: 10 },
    { libelle: 'Pass Maghreb', dateAchat: daysFromNow(-6), prixAchat: 15 },
    { libelle: 'Recharge 5 Go', dateAchat: daysFromNow(-9), prixAchat: 6 },
  ],
});

/**
 * `daysAgo` is given as a positive count and negated here: 14 becomes `daysFromNow(-14)`.
 */
const video = (typeAchat: string, titre: string, daysAgo: number, montantTTC: number) => ({
  typeAchat,
  titre,
  dateDebut: daysFromNow(-daysAgo),
  montantTTC,
});

/**
 * The videos come to 4.99 + 9.99 + 3.99 = 18.97 euros, and with calls and contents to 23.32.
 * `chargeCostsOf` gives each of the three kinds a row of its own. Without `sections` or `refills`,
 * it falls back to empty lists for those.
 */
export const familysCharges = (): Charges => ({
  calls: 1.86,
  contents: 2.49,
  videos: [
    video('LOCATION', 'Le Phare des brumes', 14, 4.99),
    video('ACHAT', 'Pipo et la grande marée', 10, 9.99),
    video('LOCATION', 'Un été à Valmorin', 4, 3.99),
  ],
});

/** A box through which videos, calls and games were paid for. */
export const familysUse = (): Contract => ({
  suiviConsoFixe: boxUse(312.6, [
    {
      typeConsoFixe: 'VOIP',
      montantTotalTTC: familysCharges().calls,
      compteursConsoOptionnelVOIP: [
        {
          libelle: 'Appels vers les fixes',
          illimite: true,
          quantiteConsommee: minutes(187),
          quantiteTotal: -1,
        },
        {
          libelle: 'Appels vers les mobiles',
          illimite: false,
          quantiteConsommee: minutes(42),
          quantiteTotal: minutes(120),
        },
      ],
    },
    { typeConsoFixe: 'VOD', montantTotalTTC: totalOfVideos(familysCharges()) },
    { typeConsoFixe: 'MICRO_PAIEMENT', montantTotalTTC: familysCharges().contents },
  ]),
});
