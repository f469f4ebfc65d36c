import { html, raw } from 'hono/html';

import { style } from './style';

type Html = ReturnType<typeof html>;

export interface PageContent {
  title: string;
  content: Html | Html[];
  /** The name of whoever is signed in on the page. */
  visitor?: string | undefined;
}

/** Every page of the operator's sites. */
export const page = ({ title, content, visitor }: PageContent): Html =>
  html`<!doctype html>
    <html lang="fr">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title} – Valmorin</title>
        <link rel="icon" href="data:," />
        <style>
          ${raw(style)}
        </style>
      </head>
      <body>
        <header><b>valmorin</b> ${visitor ? html`<span>${visitor}</span>` : ''}</header>
        <main>
          <h1>${title}</h1>
          ${content}
        </main>
      </body>
    </html>`;
