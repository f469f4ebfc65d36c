import { Hono } from 'hono';
import { getCookie } from 'hono/cookie';
import { html } from 'hono/html';

import { capitalize } from '@/core/utils/texts';

import type { Operator } from '../../operator';
import { page } from '../../pages/page';
import { customerBehind } from '../../signOn/bearer';
import { changeVisit, line, slotOf, visitOf } from './visits';

const freeSlots = [
  { day: 1, hour: 8 },
  { day: 2, hour: 10 },
  { day: 3, hour: 16 },
];

const done = html`<a class="button" href="https://www.valmorin.example/retour-application">Terminer</a>`;

const checkList = page({
  title: 'Avant le passage du technicien',
  content: html`<ul>
      <li>Une personne majeure est présente pendant tout le créneau.</li>
      <li>Le local technique de l'immeuble est accessible.</li>
      <li>Une prise électrique est libre là où sera la box.</li>
    </ul>
    ${done}`,
});

/** The help site's pages about a visit. */
export const pages = (operator: Operator) =>
  new Hono()
    .get('/box/preparer-le-raccordement', (context) => context.html(checkList))
    .on(['GET', 'POST'], '/rendez-vous-technicien', async (context) => {
      const customer = customerBehind(operator, getCookie(context, 'AUTHORIZE_ID'));
      const visit = customer && visitOf(customer);
      const { reference, rendezVous, service } = context.req.query();
      const isNamed =
        reference === line.contractId && service === line.srvId && rendezVous === `${visit?.id}`;
      if (!visit || !isNamed || !visit.canBeChanged || visit.statut !== 'Scheduled') {
        return context.html(page({ title: 'Ce rendez-vous ne peut pas être modifié', content: done }));
      }

      const chosen = freeSlots[Number((await context.req.parseBody()).slot)];
      if (chosen) {
        changeVisit(customer, chosen);
        const content = html`<p>Votre technicien passera ${slotOf(chosen).words}.</p>
          ${done}`;
        return context.html(page({ title: 'Votre rendez-vous est modifié', content }));
      }
      const buttons = freeSlots.map(
        (slot, index) =>
          html`<button name="slot" value="${index}">${capitalize(slotOf(slot).words)}</button>`,
      );
      const content = html`<form method="post">${buttons}</form>`;
      return context.html(page({ title: 'Choisissez un autre créneau', content }));
    });
