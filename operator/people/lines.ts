import type { Contract, RenewalEligibility } from '@/core/types/contract';
import type { InstallationAddress, Line } from '@/core/types/person';

import type { Charges } from './charges';
import { ordinaryUse } from './consumption';
import { monthsFromNow } from './dates';
import { fixedEquipment, mobileEquipment } from './devices';
import type { DeviceName, Network } from './devices';
import { listed, options } from './options';
import type { Plan } from './plans';

/** What the operator knows of a line beside its contract. */
interface LineRecord {
  /** Why the plan can't be changed; nothing when it can. */
  planChangeReasons: string[];
  /** What the SIM card is, and how far a digital one is installed. */
  support: 'SIM_PHYSIQUE' | 'ESIM_DIGITALE' | 'ESIM_VOUCHER_PHYSIQUE';
  etatPlateforme: string;
  /** Whether the customer may go on using data outside the plan, once it was cut. */
  mayUnblock: boolean;
  charges: Charges;
  /** Periods of faster data: what came with the plan, what is left, and whether one is running. */
  boosts: { included: number; left: number; isRunning: boolean };
}

interface RecordedContract extends Contract {
  record: LineRecord;
}

/** A contract with the line that it is for. A line without a number isn't in service yet. */
export interface CustomerLine {
  contract: RecordedContract;
  line: Line | null;
}

interface LineFacts {
  id: string;
  /** As people write it. Numbers of 06 39 98 and 01 99 00 belong to nobody. */
  number?: string;
  plan: Plan;
  /** Months since the contract was signed. */
  age: number;
  /** Who uses the line, when it isn't the customer. */
  user?: { prenom: string; nom: string };
  /** What a mobile line is used with; null when nobody knows. */
  phone?: DeviceName | null;
  /** Where a box stands. */
  address?: InstallationAddress;
  /** What differs from an ordinary contract, or is known beside it. */
  contract?: Contract;
  record?: Partial<LineRecord>;
}

const international = (number: string) => `+33${number.replace(/\s/g, '').slice(1)}`;

/** After a year, a customer may have a new phone; after two, at the best price. */
const renewalAt = (age: number): RenewalEligibility => ({
  eligible: age >= 12,
  renouvellementAutorise: true,
  migrationObligatoire: false,
  dateEligibilitePrevisionnelleRenouvellement: monthsFromNow(12 - age),
  dateTarifPreferentielIntermediaire: monthsFromNow(18 - age),
  dateTarifPreferentiel: monthsFromNow(24 - age),
  messages: age >= 12 ? [] : [{ code: 'ANCIENNETE_INSUFFISANTE' }],
});

/** A plan without calls brings no phone. */
const noRenewal: RenewalEligibility = {
  eligible: true,
  renouvellementAutorise: true,
  messages: [{ code: 'FV_INTERDITE' }],
};

const accessBy: Record<Network, string> = { fibre: 'FTTH', adsl: 'ADSL', '4G': '4G', '5G': '5G' };

function lineOf(typeLigne: 'MOBILE' | 'FIXE', facts: LineFacts): CustomerLine {
  const { id, number, plan, age, user, address, contract, phone = 'nova' } = facts;
  const { network, ...abonnement } = plan;
  const hasCalls = !network && !plan.offreDataMobile;
  const numeroTel = number ? international(number) : null;
  const since = monthsFromNow(-age);
  const codes = network === 'fibre' || network === 'adsl' ? ['codeAdulte', 'codeAchat'] : [];
  return {
    contract: {
      id,
      typeLigne,
      numeroTel,
      statut: 'ACTIF',
      dateCreation: since,
      self: {
        contratCollaborateur: false,
        dateFinEngagement: monthsFromNow(24 - age),
        _linksList: codes.map((rel) => ({ rel, href: `/contrats/${id}/${rel}` })),
      },
      personnalisationContrat: { nom: null, enfant: false },
      _linksList: [],
      abonnement: { ...abonnement, dateActivation: since },
      options: { items: [] },
      offresAdditionnelles: { offresAdditionnelles: hasCalls ? [listed(options.voicemail, 'ACTIVE')] : [] },
      offresAdditionnellesSouscriptibles: {
        offresAdditionnelles: hasCalls
          ? [options.world, options.twinSim, options.safety].map((option) => listed(option))
          : [],
      },
      partenairesPaiementFactureOperateur: { offresPartenairesDetenues: [] },
      utilisateur: { profilDroits: '1' },
      equipementsMobiles: network ? null : mobileEquipment(id, phone),
      equipementsFixes: network ? fixedEquipment(network) : null,
      eligibilitesRenouvellement: network ? null : hasCalls ? renewalAt(age) : noRenewal,
      ...(numeroTel && ordinaryUse(id, plan)),
      ...contract,
      record: {
        planChangeReasons: number ? [] : ['MIGRATION_JOUR_ACTIVATION_CONTRAT'],
        support: 'SIM_PHYSIQUE',
        etatPlateforme: 'ACTIF',
        mayUnblock: true,
        charges: {},
        boosts: { included: 0, left: 0, isRunning: false },
        ...facts.record,
      },
    },
    line: numeroTel
      ? {
          idPointAcces: `PA-${id}`,
          numeroTel,
          statut: contract?.statut === 'RESILIE' ? 'RESILIEE' : 'ACTIVE',
          type: `LIGNE_${typeLigne}`,
          technologieAcces: network ? accessBy[network] : 'MOBILE',
          adresseInstallation: address ?? null,
          utilisateur: user ?? null,
        }
      : null,
  };
}

export const mobileLine = (facts: LineFacts): CustomerLine => lineOf('MOBILE', facts);

/** A box of any kind: the plan says by which network it is connected. */
export const boxLine = (facts: LineFacts): CustomerLine => lineOf('FIXE', facts);

export const recordOf = (contract: Contract): LineRecord => (contract as RecordedContract).record;

/** What a phone needs to download the line's eSIM; null for a plastic card. */
export function profileOf(contract: Contract) {
  const { etatPlateforme, support } = recordOf(contract);
  if (support === 'SIM_PHYSIQUE') return null;
  return { etatPlateforme, codeActivation: `VT-${contract.id}`, adresseSmdp__PLUS: 'esim.valmorin.example' };
}
