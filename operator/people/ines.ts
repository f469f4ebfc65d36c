import { customer } from './Customer';
import { mobileLine } from './lines';
import { plans } from './plans';

/** What a restricted user may do on a line, and whose line it is. */
const contract = {
  utilisateur: { profilDroits: '3' },
  titulaire: { prenom: 'Odile', nom: 'Ferrand', representantLegal: null },
};

export const ines = () =>
  customer({
    scope: 'ines',
    special: 'restricted user of somebody else’s line',
    idPersonne: '810050',
    person: { civilite: 'MME', prenom: 'Inès', nom: 'Ferrand', dateNaissance: '2007-09-08' },
    used: [mobileLine({ id: '81005001', number: '06 39 98 05 01', plan: plans.mobile20, age: 3, contract })],
  });
