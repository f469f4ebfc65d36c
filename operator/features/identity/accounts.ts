import { randomUUID } from 'node:crypto';

import { GatewayError } from '../../gateway/GatewayError';
import type { RootField } from '../../gateway/RootField';
import { customer } from '../../people/Customer';
import type { Customer } from '../../people/Customer';
import { customersOf } from '../../people/customers';
import { mobileLine } from '../../people/lines';
import { plans } from '../../people/plans';
import { perCustomer } from '../Feature';
import { challengeOf } from './challenges';

const firstActions: Record<string, string> = { camille: 'CREA_CPTE_WEB', nadia: 'CREA_MOT_PASSE' };

/** What a one-time code entitles the person to. */
export const accountOf = perCustomer(({ scope }) => ({
  typeAction: firstActions[scope] ?? 'REINIT_MOT_PASSE',
}));

export const camille = () =>
  customer({
    scope: 'camille',
    special: 'has a line but no account yet',
    idPersonne: '810270',
    // She signs in once she has chosen her own.
    password: undefined,
    person: {
      civilite: 'MME',
      prenom: 'Camille',
      nom: 'Lefèvre',
      comptesAcces: [],
      coordonneesContact: { telephones: [{ numero: '0639982701', telephonePrincipal: true }], emails: [] },
    },
    held: [mobileLine({ id: '81027001', number: '06 39 98 27 01', plan: plans.mobile20, age: 2 })],
  });

const refusal = (error: string) => new GatewayError('Commande refusée', { raw_body: { error } });

type Access = Record<'context' | 'login' | 'motPasse' | 'numero', string> & { otp?: string };

function checkPassword({ password, login: current }: Customer, { login, motPasse }: Access): void {
  const kinds = [/\d/, /[a-z]/, /[A-Z]/, /[^\da-z]/i].filter((kind) => kind.test(motPasse));
  if (motPasse === password) throw refusal('ANCIEN_MDP_EGAL_NOUVEAU');
  if ([login.toLowerCase(), current].includes(motPasse.toLowerCase())) throw refusal('MDP_EGAL_LOGIN');
  if (motPasse.length < 8 || motPasse.length > 20 || kinds.length < 3) throw refusal('MDP_INVALIDE');
}

function setLogin(one: Customer, everybody: Customer[], { numero, ...access }: Access): void {
  const login = access.login.toLowerCase();
  if (everybody.some((other) => other !== one && other.login === login)) throw refusal('LOGIN_DEJA_UTILISE');
  if (!login.includes('@') || !/^0[67]\d{8}$/.test(numero)) throw refusal('COORDONNEES_INVALIDES');
  Object.assign(one, { login, hasPersonalLogin: true });
  one.person.comptesAcces = [login];
  one.person.coordonneesContact = {
    ...one.person.coordonneesContact,
    telephones: [{ numero, telephonePrincipal: true }],
    emails: [{ email: login, emailPrincipal: true }],
  };
}

/** Sets a password, and with a new account or a single login that login too. */
export const commandeGestionIdentite: RootField = ({ customer: one, args, operator }) => {
  const access = (args.body as { identifiantAcces: Access }).identifiantAcces;
  const [account, challenge] = [accountOf(one), challengeOf(one)];
  const isSingleLogin = access.context === 'PERSONNALISATION_LOGIN';
  const hasCode = !!access.otp && access.otp === challenge.verified && access.context === account.typeAction;
  if (args.idIdentite !== one.idIdentite) throw new GatewayError('Accès refusé');
  // Only whoever is asked for a login of their own chooses one without a code.
  if (isSingleLogin && one.hasPersonalLogin) throw new GatewayError('Accès refusé');
  if (!isSingleLogin && !hasCode) throw refusal('OTP_INVALIDE');

  checkPassword(one, access);
  if (isSingleLogin || access.context === 'CREA_CPTE_WEB') setLogin(one, customersOf(operator), access);
  one.password = access.motPasse;
  account.typeAction = 'REINIT_MOT_PASSE';
  challenge.verified = undefined;
  return { commande: { id: randomUUID() }, actesGestion: [{ id: randomUUID(), type: access.context }] };
};
