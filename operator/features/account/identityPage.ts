import { Hono } from 'hono';
import { html } from 'hono/html';

import { visitorOf } from '../../backends/website';
import type { Operator } from '../../operator';
import { faultPage } from '../../pages/faultPage';
import { holdersPage } from '../../pages/holdersPage';
import { page } from '../../pages/page';
import type { Customer } from '../../people/Customer';
import { nameOf } from '../../people/customers';

/** The pages about the person end here, and the application then closes them. */
export const personalInfo = 'https://www.valmorin.example/mon-compte/informations-personnelles';

const title = 'Mon identité';
const civilities = { MME: 'Madame', M: 'Monsieur' };

const namedIn = ({ person }: Customer) => person.representantLegal ?? person;

function identityForm(customer: Customer) {
  const { raisonSociale } = customer.person;
  const choices = Object.entries(civilities).map(
    ([code, label]) =>
      html`<label style="display: flex; align-items: center; gap: 12px; min-height: 44px; margin: 0">
        <input
          type="radio"
          name="civilite"
          value="${code}"
          style="width: 24px; height: 24px; margin: 0"
          ${code === namedIn(customer).civilite ? 'checked' : ''}
        />
        ${label}
      </label>`,
  );
  return html`<form method="post">
    ${raisonSociale ? html`<label>Raison sociale <input name="raisonSociale" value="${raisonSociale}" required /></label>` : ''}
    <h2>Civilité</h2>
    ${choices}
    <button>Enregistrer</button>
  </form>`;
}

/** The page on which a holder changes their civility or their company's name. */
export const identityPage = (operator: Operator) =>
  new Hono().on(['GET', 'POST'], '/mon-compte/informations-personnelles/identite', async (context) => {
    const customer = visitorOf(operator, context);
    if (!customer?.person.contratsSignes) return context.html(holdersPage(title), 403);
    if (context.req.method === 'GET') {
      return context.html(page({ title, content: identityForm(customer), visitor: nameOf(customer) }));
    }
    const { civilite = '', raisonSociale } = await context.req.parseBody<Record<string, string>>();
    if (!Object.hasOwn(civilities, civilite)) return context.html(faultPage('Civilité inconnue'), 400);
    namedIn(customer).civilite = civilite;
    if (customer.person.raisonSociale && raisonSociale?.trim())
      customer.person.raisonSociale = raisonSociale.trim();
    return context.redirect(personalInfo);
  });
