/*
 * Answers the queries about what is on sale: options, plans, partner services, boxes and phones,
 * and also what a contract already holds of them. The data comes from the people and offer change
 * modules and is only reshaped here into the names that each query expects. Fields made with
 * ofContract first look for the contract among those of the customer who asks, and refuse an
 * unknown one. The others depend on their arguments alone.
 */
import { format } from '@/core/utils/money';

import { productsOnSale } from '../features/offerChange/options';
import { findPlan } from '../features/offerChange/plans';
import { boxes, phones, pictureOf } from '../people/devices';
import { allOptions, partnerServices } from '../people/options';
import { characteristics, plans } from '../people/plans';
import { GatewayError } from './GatewayError';
import { ofContract } from './RootField';
import type { RootFields } from './RootField';

const services = Object.values(partnerServices);

const describeService = ({ sku, name, price, short_description }: (typeof services)[number]) => ({
  sku,
  name,
  price,
  short_description,
  custom_price_presentation: { html: `<b>${format(price)}</b>/mois` },
  pennant_text: null,
  special_mention_price: null,
  small_image: pictureOf(`option-${sku}`),
  type_id: 'service_partner',
});

/**
 * The label and the name are the same text, and both prices the same amount, so an option never
 * appears as reduced.
 */
const described = ({ idOffre, libelleCommercial, montantTTC, description }: (typeof allOptions)[number]) => ({
  gencode: idOffre,
  label: libelleCommercial,
  name: libelleCommercial,
  short_description: description,
  pennant_text: null,
  price: montantTTC,
  final_price: montantTTC,
  small_image: pictureOf(`option-${idOffre}`),
});

/** What a phone costs at once, or in months. */
function offered({ gencode, libelle, marque, picture, price }: (typeof phones)[keyof typeof phones]) {
  const months = 24;
  // A fifth is paid at once, rounded to a whole amount, and the rest is spread over the months and
  // rounded to cents. A price of 500 gives 100 at first, then 400 / 24 = 16.67 a month.
  const first = Math.round(price * 0.2);
  // The refund decides both the label and the promotions below; at 0 they are null and an empty
  // list.
  const refund = gencode === phones.orbe.gencode ? 50 : 0;
  return {
    gencode,
    nom: libelle,
    marque,
    url: picture.replace('phone-', ''),
    image: pictureOf(picture),
    etiquetteAnimCo: refund ? `${refund} € remboursés` : null,
    modesDeFinancement: [
      {
        prefere: true,
        propositionsCommerciales: [
          {
            apportInitial: first,
            nbrEcheances: months,
            montantMensualite: Math.round(((price - first) / months) * 100) / 100,
          },
        ],
      },
    ],
    promotions: refund ? [{ type: 'ODR', valeur: refund }] : [],
  };
}

/** What the operator and its partners sell. */
export const catalogueFields: RootFields = {
  /** Options and plans by their ids, or all services of partners. */
  catalogue_consulterProduit({ args }) {
    // For this type the list of ids is not looked at: all services are returned.
    if (args.type === 'service_partner') return { produits: services.map(describeService) };
    // String() joins an array with commas, so 'a,b' and ['a', 'b'] both lead to the same two ids.
    // A missing argument becomes the word 'undefined' and does not throw.
    const wanted = String(args.listGencode).split(',');
    // Options keep the order of allOptions, not that of the request, and ids that match nothing
    // are left out without an error.
    const held = allOptions.filter(({ idOffre }) => wanted.includes(idOffre)).map(described);
    return { produits: [...held, ...productsOnSale(wanted)] };
  },
  consulterOffre({ args }) {
    const isPlan =
      findPlan(args.idOffre) ?? Object.values(plans).find(({ idOffre }) => idOffre === args.idOffre);
    // A plan is answered with its id alone; the characteristics below are for options.
    if (isPlan) return { idOffre: args.idOffre };
    const offer = allOptions.find(({ idOffre }) => idOffre === args.idOffre);
    if (!offer) throw new GatewayError('Offre inconnue');
    return { caracteristiquesCommerciales: characteristics(offer.brings ?? {}) };
  },
  consulterProduit({ args }) {
    // Services are searched before boxes, by sku and by genCode. A service is reshaped, whereas a
    // box is returned as it is held.
    const service = services.find(({ sku }) => sku === args.idProduit);
    const product = service
      ? { idProduit: service.sku, libelle: service.name, type: 'SERVICE' }
      : Object.values(boxes).find(({ genCode }) => genCode === args.idProduit);
    if (!product) throw new GatewayError('Produit inconnu');
    return product;
  },

  recommanderTerminaux: ofContract(({ abonnement }) => ({
    gencodes: abonnement?.offreDataMobile ? [] : [phones.orbe.gencode, phones.nova.gencode],
  })),
  CATALOGUE_consulterCatalogueContextualiseAvecPanier({ args }) {
    // Read like listGencode above; the phones come in their own order, and unknown codes are
    // skipped.
    const wanted = String(args.gencodes).split(',');
    return {
      produits: Object.values(phones)
        .filter(({ gencode }) => wanted.includes(gencode))
        .map(offered),
    };
  },

  // A contract also lists the services that have ended.
  partenairesPaiementFactureOperateur: ofContract(({ partenairesPaiementFactureOperateur: services }) => ({
    offresPartenairesDetenues: services?.offresPartenairesDetenues?.filter(
      ({ statut }) => statut === 'ACTIVE',
    ),
  })),
  consulterOptionsFixes: ofContract(({ options }) =>
    options?.items
      ?.filter(({ statut }) => statut === 'SOUSCRITE')
      .map(({ id, libelle, typeOption }) => ({
        idOffre: id,
        libelleCommercial: libelle,
        typeOffre: typeOption,
      })),
  ),
};
