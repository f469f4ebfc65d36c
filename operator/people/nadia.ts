/*
 * Builds a customer whose `held` list is empty and who uses no line.
 */
import { customer } from './Customer';

export const nadia = () =>
  customer({
    scope: 'nadia',
    special: 'no contract at all',
    idPersonne: '810070',
    person: { civilite: 'MME', prenom: 'Nadia', nom: 'Colin', dateNaissance: '1995-05-12' },
    held: [],
  });
