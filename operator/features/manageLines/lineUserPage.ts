import { Hono } from 'hono';
import { html } from 'hono/html';

import { visitorOf } from '../../backends/website';
import type { Operator } from '../../operator';
import { page } from '../../pages/page';
import type { Customer } from '../../people/Customer';
import { nameOf } from '../../people/customers';

const form = html`<form method="post">
  <label>Prénom <input name="prenom" required /></label>
  <label>Nom <input name="nom" required /></label>
  <button>Valider</button>
</form>`;

function heldLine({ person }: Customer, contractId: string | undefined) {
  const contract = person.contratsSignes?.items?.find(({ id }) => id === contractId);
  return contract && person.lignes?.items?.find(({ numeroTel }) => numeroTel === contract.numeroTel);
}

/** Where a holder says who uses one of their lines. */
export const lineUserPage = (operator: Operator) =>
  new Hono().all('/mon-compte/lignes/utilisateur', async (context) => {
    const visitor = visitorOf(operator, context);
    const line = visitor && heldLine(visitor, context.req.query('contrat'));
    const show = (content: typeof form) =>
      context.html(page({ title: 'Utilisateur de la ligne', content, visitor: visitor && nameOf(visitor) }));
    if (!line) return show(html`<p>Seul le titulaire de cette ligne peut en changer l'utilisateur.</p>`);

    const { prenom, nom } = await context.req.parseBody<Record<string, string>>();
    if (!prenom || !nom) return show(form);
    line.utilisateur = { prenom, nom };
    return show(html`<p>${prenom} ${nom} utilise désormais cette ligne.</p>`);
  });
