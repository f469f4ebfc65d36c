/*
 * Builds one customer as a nested literal handed to `customer`: the lines she holds, with their
 * usage, charges and discounts, then her insured lines, bills and notices. Parts refer to each
 * other by contract id, so an id changed in `held` must also change in `discounts` and `insured`.
 * The usage of a line and its `charges` come from the same charge builders, which `claireBilling`
 * calls too, so their amounts agree. `bill` is passed as a function and not called here, because
 * it needs the finished lines.
 */
import { addresses } from './addresses';
import { claireBilling } from './claireBilling';
import { childsUse, heavyUse, travellersUse } from './claireConsumption';
import { familysCharges, familysUse, travellersCharges } from './claireCharges';
import { customer } from './Customer';
import type { Discount } from './Customer';
import { monthsFromNow } from './dates';
import { boxLine, mobileLine } from './lines';
import { noticesOfAllKinds } from './notices';
import { boxOptions, heldBoxOption, heldService, listed, options, partnerServices } from './options';
import { discounted, plans } from './plans';

/**
 * A function and not a constant, because `monthsFromNow` reads the clock: each call dates the
 * discounts anew and returns fresh objects. `noReference` ties a discount to a contract id, and
 * two of the three share 81001002. A null `dateFinValidite` stands for a discount that has no end
 * date.
 */
const discounts = (): Discount[] => [
  {
    noReference: '81001004',
    libelle: 'Remise box et mobile',
    packFamille: true,
    remiseTTC: 5,
    idOffre: '18001',
    dateFinValidite: monthsFromNow(12),
  },
  {
    noReference: '81001002',
    libelle: 'Remise deuxième forfait',
    packFamille: true,
    remiseTTC: 2,
    idOffre: '18002',
    dateFinValidite: null,
  },
  {
    noReference: '81001002',
    libelle: 'Remise de bienvenue',
    packFamille: false,
    remiseTTC: 1.5,
    idOffre: '18003',
    dateFinValidite: monthsFromNow(4),
  },
];

/**
 * Picks the discounts of one contract by exact string match, so an id without any gives an empty
 * array. For '81001002' it returns two of the three, of 2 and 1.50 euros, which makes 3.50 off
 * that plan.
 */
const discountsOn = (id: string) => discounts().filter(({ noReference }) => noReference === id);

/**
 * In each `contract` the usage is spread first, so a key written after it wins if both set it. A
 * status of EN_COURS_SOUSCRIPTION or RESILIEE keeps an option or service listed but out of the
 * sums in `offerCostsOf` and `serviceCostsOf`: the safety option, the press service and the box
 * recorder cost nothing. Usage differs on purpose by line: 16.4 of 20 GB is 82 %, while the
 * blocked plan has used 86 of 100 MB. The last line leaves out `number` altogether.
 */
export const claire = () =>
  customer({
    scope: 'claire',
    special: 'seven contracts of all kinds, among them a child’s blocked line and a line without number',
    idPersonne: '810010',
    person: { civilite: 'MME', prenom: 'Claire', nom: 'Fontanel', dateNaissance: '1984-03-17' },
    held: [
      mobileLine({
        id: '81001001',
        number: '06 39 98 01 01',
        plan: plans.mobile150,
        age: 31,
        contract: {
          ...travellersUse(),
          offresAdditionnelles: {
            offresAdditionnelles: [
              listed(options.moreData, 'ACTIVE'),
              listed(options.safety, 'EN_COURS_SOUSCRIPTION'),
              listed(options.voicemail, 'ACTIVE'),
              listed(options.cinema, 'ACTIVE'),
            ],
          },
          partenairesPaiementFactureOperateur: {
            offresPartenairesDetenues: [
              heldService(partnerServices.films),
              heldService(partnerServices.press, 'RESILIEE'),
            ],
          },
        },
        record: { boosts: { included: 3, left: 2, isRunning: false }, charges: travellersCharges() },
      }),
      mobileLine({
        id: '81001002',
        number: '06 39 98 01 02',
        plan: discounted(plans.mobile20, discountsOn('81001002')),
        age: 14,
        user: { prenom: 'Marc', nom: 'Fontanel' },
        phone: 'orbe',
        contract: { ...heavyUse(), personnalisationContrat: { nom: 'Marc au travail', enfant: false } },
        record: {
          planChangeReasons: ['MIGRATION_EN_COURS', 'IMPAYE'],
          support: 'ESIM_DIGITALE',
          etatPlateforme: 'PUBLIE',
        },
      }),
      mobileLine({
        id: '81001003',
        number: '06 39 98 01 03',
        plan: plans.blocked,
        age: 5,
        user: { prenom: 'Léo', nom: 'Fontanel' },
        phone: 'mica',
        contract: {
          ...childsUse(),
          personnalisationContrat: { nom: 'Léo', enfant: true },
          offresAdditionnelles: { offresAdditionnelles: [listed(options.blockedPlan, 'ACTIVE')] },
          offresAdditionnellesSouscriptibles: {
            offresAdditionnelles: [listed(options.parentalControl), listed(options.purchaseLock)],
          },
        },
      }),
      boxLine({
        id: '81001004',
        number: '01 99 00 01 04',
        plan: plans.adsl,
        age: 52,
        address: addresses.lyon,
        record: { charges: familysCharges() },
        contract: {
          ...familysUse(),
          idPfs: 'PFS81001004',
          options: {
            items: [
              heldBoxOption(boxOptions.family),
              heldBoxOption(boxOptions.mobileCalls),
              heldBoxOption(boxOptions.callerId),
              heldBoxOption(boxOptions.forwarding),
              heldBoxOption(boxOptions.recorder, 'RESILIEE'),
            ],
          },
        },
      }),
      boxLine({
        id: '81001005',
        number: '01 99 00 01 05',
        plan: plans.box4G,
        age: 9,
        address: addresses.annecy,
      }),
      mobileLine({
        id: '81001006',
        number: '06 39 98 01 06',
        plan: plans.dataKey,
        age: 20,
        phone: 'dataKey',
      }),
      mobileLine({ id: '81001007', plan: plans.mobile20, age: 0 }),
    ],
    insured: [
      { id: '81001001', partenaire: '{identifiant=3}' },
      { id: '81001002', partenaire: '{identifiant=1}', statut: 'RESILIEE' },
    ],
    isFibreAvailable: true,
    discounts: discounts(),
    proposedDiscount: 3,
    bill: claireBilling,
    notices: noticesOfAllKinds(),
  });
