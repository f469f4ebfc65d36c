import { Hono } from 'hono';
import { html } from 'hono/html';

import { visitorOf } from '../../backends/website';
import type { Operator } from '../../operator';
import { contractsOf } from '../../gateway/RootField';
import { holdersPage } from '../../pages/holdersPage';
import { page } from '../../pages/page';
import { dataCounter } from '../../people/consumption';
import type { Customer } from '../../people/Customer';
import { nameOf } from '../../people/customers';
import { daysFromNow } from '../../people/dates';
import { listed, options } from '../../people/options';
import { movedBillsOf } from './addresses';

interface ChangePage {
  title: string;
  /** The fields of its form, by what they are called in it. */
  fields: Record<string, string>;
  submit: string;
  /** Whoever uses somebody else's line may do this too, unless their access is restricted. */
  isForDelegated?: boolean;
  change(customer: Customer, told: Record<string, string>): void;
}

/** The application closes its web view when a page leads here. */
const end = 'https://www.valmorin.example/retour-application';

/** Pages on which customers change something that the application shows. */
const pages: Record<string, ChangePage> = {
  '/mon-compte/informations-personnelles/numero-de-contact': {
    title: 'Mon numéro de contact',
    fields: { numero: 'Nouveau numéro' },
    submit: 'Enregistrer',
    change({ person }, { numero }) {
      const { coordonneesContact: contact } = person;
      person.coordonneesContact = { ...contact, telephones: [{ numero, telephonePrincipal: true }] };
    },
  },
  '/mon-compte/informations-personnelles/adresse-de-facturation': {
    title: 'Mon adresse de facturation',
    fields: { numero: 'Numéro', rue: 'Rue', codePostal: 'Code postal', ville: 'Ville' },
    submit: 'Enregistrer',
    change: (customer, told) => void Object.assign(movedBillsOf(customer), told),
  },
  '/mon-compte/moyens-de-paiement/compte-bancaire': {
    title: 'Mon compte bancaire',
    fields: { iban: 'IBAN' },
    submit: 'Payer par prélèvement',
    change({ billing }) {
      for (const account of billing.accounts) account.isDebited = true;
    },
  },
  '/mon-compte/options-mobile': {
    title: 'Mes options',
    fields: {},
    submit: 'Ajouter une deuxième carte SIM',
    isForDelegated: true,
    change(customer, { contrat }) {
      const line = contractsOf(customer).find(({ id }) => id === contrat);
      line?.offresAdditionnelles?.offresAdditionnelles?.push(listed(options.twinSim, 'ACTIVE'));
    },
  },
  '/mon-compte/lignes/resilier': {
    title: 'Résilier ma ligne',
    fields: {},
    submit: 'Résilier cette ligne',
    change({ person }, { contrat }) {
      const line = person.contratsSignes?.items?.find(({ id }) => id === contrat);
      Object.assign(line ?? {}, { statut: 'RESILIE', dateResiliation: daysFromNow(0) });
    },
  },
  '/mon-compte/lignes/ceder': {
    title: 'Céder ma ligne',
    fields: {},
    submit: 'Céder cette ligne',
    change({ person }, { contrat }) {
      const lines = person.contratsSignes?.items ?? [];
      person.contratsSignes = { items: lines.filter(({ id }) => id !== contrat) };
    },
  },
  '/parcours/recharge-internet': {
    title: 'Recharger mon Internet',
    fields: {},
    submit: 'Acheter 10 Go pour 10 €',
    isForDelegated: true,
    change(customer, { contrat }) {
      const line = contractsOf(customer).find(({ id }) => id === contrat);
      const validity = { dateDebutValidite: daysFromNow(0), dateExpiration: daysFromNow(30) };
      const bought = dataCounter(0, 10, {
        type: 'RECHARGE',
        libelleCompteur: 'Nouvelle recharge',
        ...validity,
      });
      line?.suiviConsoMobile?.compteursConsoDATA?.push(bought);
    },
  },
};

/** Whoever signed nothing may do little on the lines that they use. */
const isAllowed = (customer: Customer, { isForDelegated }: ChangePage) =>
  !!customer.person.contratsSignes ||
  (isForDelegated && contractsOf(customer).some(({ utilisateur }) => utilisateur?.profilDroits === '2'));

const formOf = ({ fields, submit }: ChangePage) =>
  html`<form method="post">
    ${Object.entries(fields).map(([name, label]) => html`<label>${label} <input name="${name}" required /></label>`)}
    <button>${submit}</button>
  </form>`;

export function changePages(operator: Operator): Hono {
  const site = new Hono();
  for (const [path, changePage] of Object.entries(pages)) {
    site.on(['GET', 'POST'], path, async (context) => {
      const customer = visitorOf(operator, context);
      const { title, change } = changePage;
      if (!customer || !isAllowed(customer, changePage)) return context.html(holdersPage(title), 403);
      if (context.req.method === 'GET')
        return context.html(page({ title, content: formOf(changePage), visitor: nameOf(customer) }));
      change(customer, {
        ...context.req.query(),
        ...(await context.req.parseBody<Record<string, string>>()),
      });
      return context.redirect(end);
    });
  }
  return site;
}
