import { ofContract } from './RootField';
import type { RootFields } from './RootField';

export const lineFields: RootFields = {
  // Lists of contracts hold some of its fields one level down.
  consulterContrat: ofContract((contract) => ({ ...contract.self, ...contract })),
  offresAdditionnelles: ofContract(({ offresAdditionnelles }) => offresAdditionnelles),
};
