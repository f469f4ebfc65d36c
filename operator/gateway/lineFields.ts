import { options } from '../people/options';
import { ofContract } from './RootField';
import type { RootFields } from './RootField';

export const lineFields: RootFields = {
  consulterContrat: ofContract((contract) => contract),
  offresAdditionnelles: ofContract(({ offresAdditionnelles }) => offresAdditionnelles),

  catalogue_consulterProduit({ args }) {
    const wanted = String(args.listGencode).split(',');
    const produits = Object.values(options)
      .filter(({ idOffre }) => wanted.includes(idOffre))
      .map(({ idOffre, description }) => ({ gencode: idOffre, short_description: description }));
    return { produits };
  },
};
