import { html } from 'hono/html';

import type { PageContent } from './page';
import { titleOf } from './titleOf';

const lastStep = 3;

/** The application closes its web view when a page leads here. */
const end = 'https://www.valmorin.example/retour-application';

/** What the application tells every page, for its statistics: nobody reads that. */
const statistics = ['appli', 'pageprec', 'xitiappid'];

/**
 * Stands for any page without a content of its own: says what it's called, what it was told, and leads through
 * three steps.
 */
export function stepPage(path: string, told: Record<string, string>): Pick<PageContent, 'title' | 'content'> {
  const [, start = '', count = '1'] = /^(.*?)(?:\/etape-(\d))?\/?$/.exec(path) ?? [];
  const step = Number(count);
  const facts = Object.entries(told)
    .filter(([name]) => !statistics.includes(name))
    .map(
      ([name, value]) =>
        html`<dt>${name}</dt>
          <dd>${value}</dd>`,
    );
  const next = step < lastStep ? ['Continuer', `${start}/etape-${step + 1}`] : ['Terminer', end];
  return {
    title: titleOf(start),
    content: html`<p>Étape ${step} sur ${lastStep}</p>
      <p class="notice">Cette page tient lieu de celle du site de Valmorin.</p>
      ${
        facts.length
          ? html`<details>
              <summary>Ce que l'application lui a dit</summary>
              <dl>${facts}</dl>
            </details>`
          : ''
      }
      <a class="button" href="${next[1]}">${next[0]}</a>`,
  };
}
