import type { Holder } from '@/core/types/contract';
import type { NotificationItem } from '@/core/types/notification';
import type { Person } from '@/core/types/person';

import { ordinaryBilling } from './billing';
import type { Billing } from './billing';
import type { CustomerLine } from './lines';

/** What a contract costs less each month, in euros. */
export interface Discount {
  /** The contract's id. */
  noReference: string;
  idOffre: string;
  libelle: string;
  /** Given for having several lines, rather than with one offer. */
  packFamille: boolean;
  remiseTTC: number;
  /** Null for one that never ends. */
  dateFinValidite: string | null;
}

/** Somebody whom the operator knows: what it holds beside the graph, and the person as the graph shows them. */
export interface Customer {
  /** The name of the person's file, by which a developer's stub account names them too. */
  scope: string;
  /** What the application does otherwise for this person. */
  special: string;
  login: string;
  /** Absent until the person has an account. */
  password?: string;
  idPersonne: string;
  idIdentite: string;
  person: Person;
  /** The person's own order of their contracts; empty until they choose one. */
  ordreContrats: string[];
  /** False for somebody who is asked to choose a personal login. */
  hasPersonalLogin: boolean;
  isFibreAvailable: boolean;
  discounts: Discount[];
  /** What one more line would save each month, in euros. */
  proposedDiscount: number;
  billing: Billing;
  /** What the operator tells the person inside the application. */
  notices: NotificationItem[];
  /** The push tokens of the phones that the person's notices go to. */
  phones: string[];
  /** Fields that the gateway fails to answer for this person, such as "consulterPersonne.contratsSignes". */
  failing: string[];
}

interface CustomerFacts extends Partial<Omit<Customer, 'person' | 'billing'>> {
  scope: string;
  special: string;
  idPersonne: string;
  person: Person;
  /** The lines that the person holds; absent for somebody who only uses lines of others. */
  held?: CustomerLine[];
  /** The lines that others let the person use. */
  used?: CustomerLine[];
  /** The lines, by their contract, whose phones are insured. */
  insured?: { id: string; partenaire: string; statut?: string }[];
  /** What the person is billed for all these lines, when that is anything out of the ordinary. */
  bill?(lines: CustomerLine[]): Billing;
}

const contractsOf = (lines: CustomerLine[] | undefined, titulaire?: Holder) =>
  lines ? { items: lines.map(({ contract }) => ({ titulaire, ...contract })) } : null;

/** Fills in what is the same for most people. */
export function customer({ held, used, insured = [], person, bill, ...facts }: CustomerFacts): Customer {
  const { prenom = null, nom = null, representantLegal = null } = person;
  const login = `${facts.scope}@mail.example`;
  const customerLines = [...(held ?? []), ...(used ?? [])];
  const lines = customerLines.flatMap(({ line }) => line ?? []);
  return {
    login,
    password: 'Valmorin24',
    idIdentite: `9${facts.idPersonne}`,
    ordreContrats: [],
    hasPersonalLogin: true,
    isFibreAvailable: false,
    discounts: [],
    proposedDiscount: 0,
    billing: bill?.(customerLines) ?? ordinaryBilling(facts.idPersonne, customerLines),
    notices: [],
    phones: [],
    failing: [],
    ...facts,
    person: {
      type: 'PARTICULIER',
      raisonSociale: null,
      comptesAcces: [login],
      coordonneesContact: {
        telephones: lines
          .slice(0, 1)
          .map(({ numeroTel }) => ({ numero: numeroTel, telephonePrincipal: true })),
        emails: [{ email: login, emailPrincipal: true }],
      },
      changementProprietaireFixeEncours: false,
      representantLegal,
      contratsSignes: contractsOf(held, { prenom, nom, representantLegal }),
      contratsUtilises: contractsOf(used),
      lignes: { items: lines.map((line) => ({ ...line, utilisateur: line.utilisateur ?? { prenom, nom } })) },
      assurances: {
        items: insured.map(({ id, partenaire, statut = 'ACTIVE' }) => ({
          statut,
          equipementsCouverts: [{ contratServices: { noReference: id } }],
          offrePartenaire: { partenaire },
        })),
        _linksList: [],
      },
      ...person,
    },
  };
}
