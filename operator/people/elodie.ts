/*
 * Describes a customer with one mobile line for whom three named operations are set to fail.
 */
import { customer } from './Customer';
import { mobileLine } from './lines';
import { plans } from './plans';

/**
 * The line is complete all the same; only the names in `failing` set her apart.
 */
export const elodie = () =>
  customer({
    scope: 'elodie',
    special: 'no contract can be read: signing in fails',
    idPersonne: '810090',
    person: { civilite: 'MME', prenom: 'Élodie', nom: 'Garnier', dateNaissance: '1988-12-04' },
    held: [mobileLine({ id: '81009001', number: '06 39 98 09 01', plan: plans.mobile20, age: 22 })],
    failing: ['consulterContratsSignesPersonne', 'consulterContratsUtilisesPersonne', 'consulterPersonne'],
  });
