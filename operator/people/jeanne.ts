/*
 * Builds a customer whose one mobile line has no number, so `lineOf` gives `line: null` and a
 * reason against changing the plan.
 */
import { customer } from './Customer';
import { mobileLine } from './lines';
import { plans } from './plans';

/**
 * `phone: null` has to be written out: when it is left out, `lineOf` takes 'nova'.
 */
export const jeanne = () =>
  customer({
    scope: 'jeanne',
    special: 'a first line that was just ordered, without number',
    idPersonne: '810130',
    person: { civilite: 'MME', prenom: 'Jeanne', nom: 'Marin', dateNaissance: '2003-02-11' },
    held: [mobileLine({ id: '81013001', plan: plans.mobile20, age: 0, phone: null })],
  });
