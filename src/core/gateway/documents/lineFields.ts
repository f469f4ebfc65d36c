/** What is asked of each line; the directive says when its address is. */
export const lineFields = (addressDirective = ''): string => `
  idPointAcces numeroTel statut type
  adresseInstallation ${addressDirective} {
    adresse1 codePostal rue ville numero complementAdresse
  }
  utilisateur { nom prenom }
  technologieAcces
`;

export const insuranceFields = `
  _linksList { href }
  items {
    statut
    equipementsCouverts { contratServices { noReference } }
    offrePartenaire { partenaire }
  }
`;
