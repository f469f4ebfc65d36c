import { remoteConfiguration } from '../backends/configuration';
import { impactsOnOtherLines } from '../features/offerChange/impacts';
import type { Customer, Discount } from '../people/Customer';
import { customersOf } from '../people/customers';
import { GatewayError } from './GatewayError';
import { invoiceFieldsOf } from './invoiceFields';
import { joinFields } from './joinFields';
import { ofPerson } from './RootField';
import type { RootFields } from './RootField';

const total = (discounts: Discount[]) => discounts.reduce((sum, { remiseTTC }) => sum + remiseTTC, 0);

function discountsOf({ discounts, person }: Customer) {
  const family = discounts.filter(({ packFamille }) => packFamille);
  const contracts = (person.contratsSignes?.items ?? []).map((contract) => contract?.id);
  return {
    totalAvantages: total(discounts),
    totalAvantagesSolvanta: total(family),
    totalAvantagesNonSolvanta: total(discounts) - total(family),
    contrats: contracts.map((noReference) => ({
      noReference,
      avantages: discounts.filter((discount) => discount.noReference === noReference),
    })),
  };
}

const phonesOf = ({ person }: Customer) => person.coordonneesContact?.telephones ?? [];

export const personFields: RootFields = {
  consulterPersonne: ofPerson((customer) =>
    joinFields<unknown>({ ...customer.person }, invoiceFieldsOf(customer)),
  ),
  consulterContratsSignesPersonne: ofPerson(({ person }) => {
    if (!person.contratsSignes) throw new GatewayError("Cette personne n'est titulaire d'aucun contrat");
    return person.contratsSignes;
  }),
  consulterContratsUtilisesPersonne: ofPerson(({ person }) => person.contratsUtilises ?? { items: [] }),

  consulterEligibiliteFibre: ofPerson(({ isFibreAvailable }) => ({
    offreRaccordement: { eligibleFTTH: isFibreAvailable },
  })),
  consulterAvantagesAbonnementsPersonne: ofPerson(discountsOf),
  simulerImpactsPU: ofPerson(
    (customer, { args }) =>
      impactsOnOtherLines(customer, args.body) ?? {
        recapitulatifPU: {
          impactSimulation: {
            remisesSolvanta: {
              montantGlobalPourOffresDetenues: -discountsOf(customer).totalAvantagesSolvanta,
              montantGlobalPropose: -customer.proposedDiscount,
            },
          },
        },
      },
  ),

  consulterEligibiliteChangementCoordonneesContact: ofPerson((customer) => ({
    identite: { cible: customer.hasPersonalLogin },
    _actions: {
      demandeChangementLogin: {
        input: {
          choixPossible: {
            telephones: phonesOf(customer).map(({ numero }) => ({ numero, estModifiable: true })),
          },
        },
      },
    },
  })),
  consulterEligibiliteChangementCoordonneesMailContact: ofPerson(({ hasPersonalLogin }) => ({
    eligible: true,
    personnalisation: !hasPersonalLogin,
  })),

  loginsPossibles: ofPerson(({ person }) => ({ items: person.comptesAcces?.map((login) => ({ login })) })),
  checkMail({ args, operator }) {
    const email = String(args.email).toLowerCase();
    const isWritten = /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email);
    return {
      syntaxeEmailCorrecte: isWritten,
      emailValide: isWritten,
      // Whoever has no password yet has no login either.
      emailContact: customersOf(operator).some(({ login, password }) => password && login === email),
      domaine: { domaineKubo: email.endsWith('@kubo.example') },
    };
  },

  PREFERENCES_UTILISATEUR_consulterPreferencesUtilisateur: ofPerson(({ ordreContrats }) => ({
    ordreContrats,
  })),
  PREFERENCES_UTILISATEUR_modifierPreferencesUtilisateur: ofPerson((customer, { args }) => {
    const { ordreContrats } = args.body as Partial<Customer>;
    if (!ordreContrats) throw new GatewayError("Il manque l'ordre des contrats");
    customer.ordreContrats = ordreContrats;
    return { status: true };
  }),

  getFeatureToggles: ({ operator }) => ({
    toggles: Object.entries(operator.remember(remoteConfiguration).toggles).map(([name, enabled]) => ({
      name,
      enabled,
      variants: [],
    })),
  }),
};
