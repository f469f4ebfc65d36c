import type { Answered } from '@/core/types/Answered';

/** Its bounds are times of the day: "09:30". */
export type Slot = Answered<{ heureDebut: string; heureFin: string }>;

/** `jourSemaine` is the French name of the day, in capitals. */
export type Weekday = Answered<{ jourSemaine: string; creneaux: Slot[] }>;

export type DatedHours = Answered<{ dateJour: string; creneaux: Slot[] }>;

type ShopPlace = Answered<{
  num: string;
  rue: string;
  cp: string;
  ville: string;
  coordonneesGps: Answered<{ latitude: number; longitude: number }>;
}>;

export type Shop = Answered<{
  idPdv: string;
  type: string;
  /** Names the shop in the address of its appointment page. */
  codePdv: string;
  libelle: string;
  etablissement: Answered<{
    adresse: ShopPlace;
    /** The first one is the telephone. */
    coordonneesContact: Answered<{ coordonnee: string; type: string }>[];
  }>;
  horairesHabituels: Weekday[];
  horairesExceptionnels: DatedHours[];
  joursOuvertureExceptionnelles: DatedHours[];
  joursFermetureExceptionnelles: Answered<{ dateDebut: string; dateFin: string }>[];
}>;
