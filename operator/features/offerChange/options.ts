import { addEuros } from '@/core/utils/money';

import { GatewayError } from '../../gateway/GatewayError';
import { ofContract } from '../../gateway/RootField';
import type { RootFields } from '../../gateway/RootField';
import { pictureOf } from '../../people/devices';
import { plans } from '../../people/plans';
import { describePlan, plansOnSale } from './plans';

interface OptionOnSale {
  id: string;
  category: string;
  name: string;
  summary: string;
  price: number;
  discount?: { euros: number; months: number };
  isTrial?: boolean;
  /** A line has one option of a group at most. */
  group?: string;
  keywords?: string;
  /** Why it can't be added with a change of plan. */
  refusal?: string;
}

const [internet, leisure, travel] = ['Internet', 'Loisirs', 'Voyages'];

const optionsOnSale: OptionOnSale[] = [
  {
    id: '12850',
    category: internet,
    name: '40 Go en plus',
    summary: '40 Go de plus chaque mois',
    price: 5.99,
    group: 'data',
  },
  {
    id: '12851',
    category: internet,
    name: '100 Go en plus',
    summary: '100 Go de plus chaque mois',
    price: 9.99,
    group: 'data',
  },
  {
    id: '12852',
    category: internet,
    name: 'Week-ends illimités',
    summary: 'Internet sans compter le week-end',
    price: 10,
    discount: { euros: 4, months: 3 },
  },
  {
    id: '12853',
    category: leisure,
    name: 'Télévision sur mobile',
    summary: '70 chaînes sur votre mobile',
    price: 4.99,
    discount: { euros: 4.99, months: 2 },
  },
  {
    id: '12854',
    category: leisure,
    name: 'Livres audio',
    summary: 'Des livres audio à découvrir',
    price: 0,
    isTrial: true,
  },
  {
    id: '12855',
    category: leisure,
    name: 'Jeux en ligne',
    summary: 'Des jeux sans publicité',
    price: 2.99,
    keywords: 'jeux,MIGRATION_KO',
  },
  {
    id: '12856',
    category: travel,
    name: 'Pass monde',
    summary: '10 Go dans 80 pays',
    price: 14.99,
    refusal: 'Le Pass monde pourra être ajouté une fois votre nouveau forfait activé.',
  },
];

export const findOption = (id: unknown) => optionsOnSale.find((option) => option.id === id);

export const finalPriceOf = ({ price, discount }: OptionOnSale): number =>
  addEuros([price, -(discount?.euros ?? 0)]);

const describeOption = (option: OptionOnSale) => ({
  gencode: option.id,
  name: option.name,
  short_description: `<p>${option.summary}</p>`,
  description: `<p>${option.summary}.</p><p>Sans engagement : vous pouvez retirer cette option à tout moment.</p>`,
  small_image: pictureOf(`option-${option.id}`),
  price: option.price,
  final_price: finalPriceOf(option),
  identifiants_partenaire: option.isTrial ? 'Essai' : null,
  keywords: option.keywords ?? '',
});

/** The catalogue's plans, and the options that are sold with them. */
export const productsOnSale = (gencodes: unknown[]) =>
  [...plansOnSale.map(describePlan), ...optionsOnSale.map(describeOption)].filter(({ gencode }) =>
    gencodes.includes(gencode),
  );

/** The options of a basket that its last one replaces. */
export function replacedIn(ids: string[]): string[] {
  const added = findOption(ids.at(-1));
  if (!added) throw new GatewayError('Option inconnue');
  if (added.refusal) {
    throw new GatewayError('Option refusée', {
      error_code: '400',
      raw_body: { error_description: added.refusal },
    });
  }
  return ids.slice(0, -1).filter((id) => added.group && findOption(id)?.group === added.group);
}

/** A blocked plan takes none. */
const optionsFor = (planId: unknown) => (planId === plans.blocked.idOffre ? [] : optionsOnSale);

const idsIn = (category?: string) =>
  optionsOnSale.filter((option) => !category || option.category === category).map(({ id }) => id);

export const optionFields: RootFields = {
  offresAdditionnellesSouscriptibles: ofContract((_, { args }) => ({
    offresAdditionnelles: optionsFor(args.idOffrePrincipale).map(({ id, discount }) => ({
      idOffre: id,
      remises: discount
        ? [{ montantTTC: -discount.euros, duree: { duree: discount.months, uniteDuree: 'MOIS' } }]
        : [],
    })),
  })),
  catalogue_CategoriesController_getCategoriesByCode: () => ({
    categories: [
      ...[internet, leisure, travel].map((name, index) => ({
        id: String(index + 1),
        name,
        products: idsIn(name),
      })),
      { id: '9', name: 'Recherche', products: idsIn() },
    ],
  }),
  PRODUIT_consulterProduitParGencode({ args }) {
    const [product] = productsOnSale([args.gencode]);
    if (!product) throw new GatewayError('Produit inconnu');
    return product;
  },
  impactSouscriptionOffresAdditionnelles: ofContract((_, { args }) => {
    const { offrePanier } = args.body as { offrePanier: { offresAdditionnelles: { idOffre: string }[] } };
    const replaced = replacedIn(offrePanier.offresAdditionnelles.map(({ idOffre }) => idOffre));
    return { offresAdditionnelles: replaced.map((idOffre) => ({ idOffre })) };
  }),
};
