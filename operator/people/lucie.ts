/*
 * Builds a customer who holds one fibre box line, and flags the change of holder on the person
 * rather than on the line.
 */
import { addresses } from './addresses';
import { customer } from './Customer';
import { boxLine } from './lines';
import { plans } from './plans';

/**
 * With an age of 1, the commitment ends in 24 - 1 = 23 months. `idPfs` is spread over the contract
 * that `lineOf` builds.
 */
export const lucie = () =>
  customer({
    scope: 'lucie',
    special: 'her landline is changing holder, which is over at her second retry',
    idPersonne: '810110',
    person: {
      civilite: 'MME',
      prenom: 'Lucie',
      nom: 'Moreau',
      dateNaissance: '1982-02-28',
      changementProprietaireFixeEncours: true,
    },
    held: [
      boxLine({
        id: '81011001',
        number: '01 99 00 11 01',
        plan: plans.fibre,
        age: 1,
        address: addresses.rennes,
        contract: { idPfs: 'PFS81011001' },
      }),
    ],
  });
