import { html } from 'hono/html';

import { page } from './page';

/** For somebody who uses a line, and whose access doesn't allow what the page is for. */
export const holdersPage = () =>
  page({
    title: 'Votre accès ne le permet pas',
    content: html`<p>Pour cette démarche, adressez-vous au titulaire de la ligne.</p>`,
  });
