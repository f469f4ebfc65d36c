import { Hono } from 'hono';
import { html } from 'hono/html';

import { page } from '../../pages/page';

export const carrierHost = 'colissimo.carrier.example';

export function parcelOf(id: string) {
  const number = `6A${id}`;
  return {
    identifiantColisTransporteur: number,
    urlSuiviTransporteur: `https://${carrierHost}/portail_colissimo/suivreResultat.do?parcelnumber=${number}`,
  };
}

export const carrier = () =>
  new Hono().get('/portail_colissimo/suivreResultat.do', (context) =>
    context.html(
      page({
        title: 'Suivi de colis',
        content: html`<h2>Colis ${context.req.query('parcelnumber')}</h2>
          <p class="notice">Cette page tient lieu de celle du transporteur.</p>`,
      }),
    ),
  );
