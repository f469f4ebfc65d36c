const mobileConsumption = `
  dateReleve dateReinitialisation
  impactCarbone { equivalentGrammeCO2 }
  dateDebutConso
  compteursConsoVOIX {
    libelleCompteur type quantiteConsommee quantiteTotale quantiteTotaleReport quantiteConsommeeReport
    typeBlocage unite
  }
  compteursConsoDATA {
    type unite libelleCompteur quantiteTotale quantiteConsommee modeValorisation typeBlocage priorite
    zonesGeographiques { codeZoneGeographique }
    dateExpiration dateDebutValidite
  }
  horsForfait { montantTotalHorsForfaitTTC detailHorsForfait { libelle } }
`;

/** What the selections of contracts share. A document that uses them brings these along, once. */
export const contractFragments = `
  fragment SuiviConsoMobileFields on SuiviConsoMobile { ${mobileConsumption} }

  fragment NotificationsConsommationsFiels on NotificationsConsommationsNotificationsConsommationOut {
    items {
      code libelle statut
      messages { code valeur }
      parametres @SPL(query: "(code != null) AND (valeur != null)") { code valeur }
    }
  }

  fragment NotificationsOffresFields on NotificationsOffresNotificationsOffresOut {
    items { type { code libelle } parametres { code valeur } }
  }
`;

const subscription = `
  idOffre dateActivation libelle offreDataMobile offreKelmar offreData
  offre { famillesOffre { idFamilleOffre } famillesVente { idFamilleVente } }
  montantPaye tarifTTC
  detailsAbonnement {
    caracteristiquesCommerciales { libelle parametre }
    montantPaye tarifTTC
    avantages { libelle remiseTTC idOffre }
    options { montantTTC libelle }
  }
`;

const renewal = `
  renouvellementAutorise eligible migrationObligatoire dateTarifPreferentiel
  dateTarifPreferentielIntermediaire dateEligibilitePrevisionnelleRenouvellement
  messages { code }
`;

const boxConsumption = `
  dateReleve dateReinitialisation dateDebutConso
  impactCarbone { equivalentGrammeCO2 }
  compteursConso {
    typeConsoFixe
    compteursConsoOptionnelVOIP { illimite quantiteDisponible libelle quantiteTotal quantiteConsommee }
    montantTotalTTC
  }
`;

/** The service behind a field answers in the form of the version that these headers name. */
const version = (value: string, key = 'X-Version') =>
  `@headers(input: [{ key: "${key}", value: "${value}" }])`;

interface Kind {
  /** Of a contract that the person only uses, less is known. */
  isSigned: boolean;
}

/** What the screens about an offer ask of its contract. */
export const offerFields = ({ isSigned }: Kind): string => `
  id typeLigne numeroTel dateCreation
  self {
    contratCollaborateur dateFinEngagement
    _linksList @SPL(query: "rel IN ['codeAdulte','codeAchat']") { href rel }
  }
  abonnement { ${subscription} }
  options ${version('4.1')} { items { id libelle typeOption statut montantTTC contrat { statut } } }
  offresAdditionnelles {
    offresAdditionnelles {
      statut idOffre typeOffre nbMoisConsommes nbMoisRestants montantPayeTTC libelleCommercial montantTTC
      servicePayantNonResiliable
    }
  }
  ${
    isSigned
      ? `partenairesPaiementFactureOperateur {
          offresPartenairesDetenues { statut idOffre dateFinService dateEcheanceService codePromo }
        }`
      : ''
  }
  offresAdditionnellesSouscriptibles ${version('4')} {
    offresAdditionnelles {
      idOffre typeOffre ${isSigned ? 'categorie libelleCommercial montantPayeTTC statut' : ''}
    }
  }
  utilisateur { profilDroits }
  equipementsMobiles {
    cartesSim { iccid }
    mobileUsage { produit { libelle marque photo { href } } produitPartenaire { items { montantMax } } }
  }
  eligibilitesRenouvellement ${version('2')} { ${renewal} }
  titulaire { prenom nom representantLegal { nom prenom } }
  equipementsFixes { items { type statut gencod } }
`;

/** What a line has used, and what the operator has to say about that. */
export const consumptionFields = `
  suiviConsoMobile { ...SuiviConsoMobileFields }
  suiviConsoFixe ${version('2', 'x-version')} { ${boxConsumption} }
  notificationsConsommation { ...NotificationsConsommationsFiels }
  notificationsOffres { ...NotificationsOffresFields }
`;

/** All that is asked of a contract when the person comes in. */
export const contractFields = ({ isSigned }: Kind): string => `
  ${offerFields({ isSigned })}
  ${isSigned ? 'idPfs contratsAppaireDataPartagee { id } lignes { items { technologieAcces } }' : ''}
  statut dateResiliation
  personnalisationContrat { enfant nom }
  _linksList @SPL(query: """(rel = 'compteFacturation')""") { href rel }
  ${consumptionFields}
`;

/**
 * Keeps the contracts that the customer still has or, of a former customer, those that have ended. The key
 * that shares the data of another contract is no line of its own.
 */
export const contractFilter = (
  isCancelledCustomers: boolean,
): string => `(statut ${isCancelledCustomers ? '=' : '!='} 'RESILIE')
AND
(
  (abonnement.offreDataMobile = null)
  OR
  (abonnement.offreDataMobile = false)
  OR
  (contratsAppaireDataPartagee = null)
)`;
