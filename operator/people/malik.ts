/*
 * Builds a customer who has lines to use but none of his own: both are under `used`. The shared
 * `contract` is spread first into each line's contract, which then adds its own consumption.
 */
import { addresses } from './addresses';
import { boxUse, dataCounter, mobileUse, roamingCounter, voiceCounter } from './consumption';
import { customer } from './Customer';
import { boxLine, mobileLine } from './lines';
import { boxOptions, heldBoxOption } from './options';
import { plans } from './plans';

/** What a delegated user may do on a line, and whose line it is. */
const contract = {
  utilisateur: { profilDroits: '2' },
  titulaire: { prenom: 'Odile', nom: 'Ferrand', representantLegal: null },
};

/**
 * `lineOf` spreads these contracts after its defaults, and only one level deep: `utilisateur`
 * replaces the whole default with profile '1', and `options` replaces the empty list. In the same
 * way, `impactCarbone: null` has to follow the spread of `boxUse` to win over it.
 */
export const malik = () =>
  customer({
    scope: 'malik',
    special:
      'delegated user of somebody else’s lines: a phone that has used up its data, and a box whose carbon ' +
      'footprint is not measured',
    idPersonne: '810040',
    person: { civilite: 'M', prenom: 'Malik', nom: 'Ferrand', dateNaissance: '1991-06-25' },
    used: [
      mobileLine({
        id: '81004001',
        number: '06 39 98 04 01',
        plan: plans.mobile150,
        age: 18,
        contract: {
          ...contract,
          suiviConsoMobile: mobileUse(
            [dataCounter(162.4, 150), roamingCounter(34.1, 35)],
            [voiceCounter(75)],
          ),
        },
      }),
      boxLine({
        id: '81004002',
        number: '01 99 00 04 02',
        plan: plans.fibre,
        age: 18,
        address: addresses.nantes,
        contract: {
          ...contract,
          options: { items: [heldBoxOption(boxOptions.sport)] },
          suiviConsoFixe: { ...boxUse(120, undefined, false), impactCarbone: null },
        },
      }),
    ],
  });
