/**
 * Holds the GraphQL fragments that the invoice requests share, grouped by subject. A request
 * spreads a fragment by the name written inside its text, such as ContractsPaid, and must append
 * that same text to its document. Renaming one therefore means changing the spreads too, and each
 * name has to be unique within a document. The fields chosen here decide what the readers and row
 * mappers find in an answer.
 */
const contractFields = `
  items {
    id numeroTel typeLigne
    abonnement { offreKelmar offreDataMobile libelle }
    contratAppaireSarvo { id numeroTel }
  }
`;

export const Contracts = {
  fragments: {
    paid: `fragment ContractsPaid on ListeContrat { items { id typeLigne statut numeroTel } }`,
    signed: `fragment ContractsSigned on ListeContrat { ${contractFields} }`,
    used: `fragment ContractsUsed on ListeContrat { ${contractFields} }`,
  },
};

/**
 * Brings the statuses of the sums but no amounts; getPayments reads them from here.
 */
export const Finances = {
  fragments: {
    situation: `
      fragment FinancesSituation on Service_consulterSituationFinanciereListeCompteFacturation {
        comptesFacturation { objetsPaiement { id statutClient type sousType } }
      }
    `,
  },
};

/**
 * The aliases matter: the rows read "id", not idFacture, and each filtered list of links gets a
 * name of its own, because one field can't be asked for twice with different filters.
 */
export const Invoices = {
  fragments: {
    manual: `
      fragment InvoicesManual on ServiceGetFacturesManuellesByIdComptesFacturationListeFactureManuelle {
        items { id: idFacture mntTotFacture dateFacturation _linksList { rel href } }
      }
    `,
    monthly: `
      fragment InvoicesMonthly on ServiceGetFacturesByIdPersonneFacture {
        id: idFacture
        mntTotFacture soldeApresFacture typePaieFacture dateFacturation dateLimitePaieFacture
        edps { idsEchEDP { idEchEDP } }
        lignes {
          mntEdpLigne numeroLigne
          rubriques { sousRubriques { montant libelle type } montant libelle type }
        }
        facturePDF: _linksList @filter(field: "rel", value: "facturePDF") { href }
        facturePDFDF: _linksList @filter(field: "rel", value: "facturePDFDF") { href }
      }
    `,
    monthlyDuplicates: `
      fragment InvoicesMonthlyDuplicates on ServiceGetFacturesByIdPersonneListeComptesFacturation {
        duplicata: _linksList @filter(field: "rel", value: "duplicataDocuments") { href }
      }
    `,
    purchase: `
      fragment InvoicesPurchase on Document {
        idDocument dateCreation typeDocument commande { idCommande } montantTTC
        downloadLink: _linksList @filter(field: "rel", value: "recupererLienTelechargementUniversel") {
          rel href
        }
      }
    `,
  },
};

/**
 * The actions sit on the account, not on the plan, which is why the mapper looks for the payment
 * action there.
 */
export const Moratories = {
  fragments: {
    list: `
      fragment MoratoriesList on ServiceGetMoratoiresByIdPersonneListeComptesFacturation {
        comptesFacturation {
          id
          _actionsList { rel action }
          moratoires {
            id dateCreation
            objetsPaiement { statutClient type montantEcheance montantEcheanceRevise }
          }
        }
      }
    `,
  },
};

/**
 * The orders are there to give purchases a product name, matched by the idCommande of the
 * document.
 */
export const Orders = {
  fragments: {
    commercials: `
      fragment OrdersCommercials on ListerCommandesPersonneOut {
        commandes { id offresAchetees { id elementsCommandes { libelleCommercial type typeProduit } } }
      }
    `,
  },
};
