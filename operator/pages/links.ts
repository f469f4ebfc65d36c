import { html } from 'hono/html';

/** A list of ways on, as [text, address]. */
export const links = (rows: (readonly [text: string, address: string])[]) =>
  html`<ul class="links">
    ${rows.map(([text, address]) => html`<li><a href="${address}">${text}</a></li>`)}
  </ul>`;
