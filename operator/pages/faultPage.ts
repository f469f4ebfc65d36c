import { html } from 'hono/html';

import { page } from './page';

/** For whoever built a request that the sign-on doesn't take. */
export const faultPage = (fault: string) =>
  page({
    title: 'Demande incorrecte',
    content: html`<p>La connexion ne peut pas continuer.</p>
      <pre class="error">${fault}</pre>`,
  });
