/** A record as the gateway answers it, at every depth: any field may be missing or null. */
export type Received<Value> = Value extends (infer Item)[]
  ? Received<Item>[]
  : Value extends object
    ? { [Name in keyof Value]?: Received<Value[Name]> | null }
    : Value;

export type Relations = Received<{ rel: string; href: string }[]>;

export type Address = Received<
  Record<
    | 'nom'
    | 'prenom'
    | 'numero'
    | 'rue'
    | 'complementAdresse1'
    | 'complementAdresse2'
    | 'codePostal'
    | 'ville'
    | 'boitePostale'
    | 'civilite'
    | 'pays',
    string
  > & { validGcp: boolean }
>;

export type DeliveryTerms = Received<{
  type: string;
  dateLivraisonEstimee: string;
  dateLivraisonEstimeeAuPlusTard: string;
  adresseLivraison: Address;
  reseauLivraison: { nomCommercial: string };
}>;

export type HistoryEvent = Received<{ date: string }>;

export type Step = Received<{ etape: string; statut: string; indice: number; dateChangementEtape: string }>;

export type Logistics = Received<{
  expeditions: {
    colis: Record<
      'dateExpedition' | 'dateRemiseClient' | 'identifiantColisTransporteur' | 'urlSuiviTransporteur',
      string
    >[];
  }[];
}>;
