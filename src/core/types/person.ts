import type { Answered, AnsweredList } from './Answered';
import type { Contract, Holder, Link } from './contract';

export type InstallationAddress = Answered<{
  adresse1: string;
  numero: string;
  rue: string;
  complementAdresse: string;
  codePostal: string;
  ville: string;
}>;

export type Line = Answered<{
  idPointAcces: string;
  numeroTel: string;
  statut: string;
  /** "LIGNE_MOBILE" for a mobile line. */
  type: string;
  adresseInstallation: InstallationAddress;
  utilisateur: Answered<{ nom: string; prenom: string }>;
  technologieAcces: string;
}>;

export type Insurance = Answered<{
  statut: string;
  equipementsCouverts: Answered<{ contratServices: Answered<{ noReference: string }> }>[];
  offrePartenaire: Answered<{ partenaire: string }>;
}>;

export type Person = Answered<{
  civilite: string;
  prenom: string;
  nom: string;
  dateNaissance: string;
  raisonSociale: string;
  type: string;
  /** The logins of the person's accounts, as e-mail addresses. */
  comptesAcces: string[];
  coordonneesContact: Answered<{
    telephones: Answered<{ numero: string; telephonePrincipal: boolean }>[];
    emails: Answered<{ email: string; emailPrincipal: boolean }>[];
  }>;
  changementProprietaireFixeEncours: boolean;
  representantLegal: Answered<{ civilite: string; prenom: string; nom: string }>;
  /** The contracts that the person holds. Even an empty list makes the person a holder. */
  contratsSignes: AnsweredList<Contract>;
  /** The contracts that the person only uses. */
  contratsUtilises: AnsweredList<Contract>;
  lignes: AnsweredList<Line>;
  assurances: AnsweredList<Insurance> & Answered<{ _linksList: Link[] }>;
}>;

/** The contracts that a person uses, by the people who hold them. */
export type UsedContracts = AnsweredList<Answered<{ titulaire: Holder }>>;
