import { ofContract } from './RootField';
import type { RootFields } from './RootField';

export const lineFields: RootFields = {
  consulterContrat: ofContract((contract) => contract),
  offresAdditionnelles: ofContract(({ offresAdditionnelles }) => offresAdditionnelles),
};
