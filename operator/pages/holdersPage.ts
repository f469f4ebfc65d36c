import { html } from 'hono/html';

import { page } from './page';

/** For somebody who uses a line, and whose access doesn't allow what the page is for. */
export const holdersPage = (title: string) =>
  page({
    title,
    content: html`<p>Votre accès ne permet pas cette démarche. Adressez-vous au titulaire de la ligne.</p>`,
  });
