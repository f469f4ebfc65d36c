import { recordOf } from '../people/lines';
import { ofContract } from './RootField';
import type { RootFields } from './RootField';

const unblocking = ofContract((contract) => ({ statut: recordOf(contract).mayUnblock }));

/** What belongs to a line's consumption, beside the counters that come with its contract. */
export const consumptionFields: RootFields = {
  eligibiliteDeblocageHFRDM: unblocking,
  eligibiliteDeblocageHFFREUR_eligibiliteDeblocageHFEUR: unblocking,
  eligibiliteChangementProfilData: ofContract((contract) => ({
    items: [{ statut: recordOf(contract).mayUnblock }],
  })),
};
