import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

import { Hono } from 'hono';
import type { Context } from 'hono';
import { html } from 'hono/html';

import { format } from '@/core/utils/money';
import { calculatePrice, nameToDisplay } from '@/modules/shopping/accessories/rules';
import type { Accessory } from '@/modules/shopping/types';

import { visitorOf } from '../../backends/website';
import type { Operator } from '../../operator';
import { links } from '../../pages/links';
import { page } from '../../pages/page';
import type { PageContent } from '../../pages/page';
import { nameOf } from '../../people/customers';
import { options } from '../../people/options';
import { accessories } from './accessories';

type Content = Pick<PageContent, 'title' | 'content'>;

const soldOptions = [options.moreData, options.world, options.twinSim, options.safety];

const titleOf = ({ marque, nom }: Accessory) => nameToDisplay(marque, nom);
const priceOf = (accessory: Accessory) => format(calculatePrice(accessory).price ?? 0);
const pathOf = ({ url }: Accessory) => `/boutique/accessoires/${url}`;

const productPage = (path: string, title: string, text: string, price: string): [string, Content] => [
  path,
  {
    title,
    content: html`<p>${text}</p>
      <h2>${price}</h2>
      <a class="button" href="/boutique/commande">Commander</a>`,
  },
];

const pages: [string, Content][] = [
  [
    '/boutique/accessoires',
    {
      title: 'Accessoires',
      content: links(accessories.map((item) => [`${titleOf(item)}, ${priceOf(item)}`, pathOf(item)])),
    },
  ],
  ...accessories.map((item) =>
    productPage(pathOf(item), titleOf(item), 'Livré sous 48 heures. Promotions déduites :', priceOf(item)),
  ),
  ...soldOptions.map(({ idOffre, libelleCommercial, description, montantTTC }) =>
    productPage(`/boutique/options/${idOffre}`, libelleCommercial, description, format(montantTTC, 'mois')),
  ),
];

/** The pictures are made from the drawings beside them, by `scripts/drawings.mjs`. */
async function sendPicture(context: Context) {
  const file = await readFile(join(__dirname, 'media', context.req.param('name') ?? '')).catch(() => null);
  return file
    ? context.body(new Uint8Array(file), 200, { 'Content-Type': 'image/webp' })
    : context.notFound();
}

/** The pages of what the shop recommends, and its pictures. */
export function shopSite(operator: Operator) {
  const site = new Hono().get('/static/wbm/media/:folder/:name{[\\w@-]+\\.webp}', sendPicture);
  for (const [path, content] of pages) {
    site.get(path, (context) => {
      const visitor = visitorOf(operator, context);
      return context.html(page({ ...content, visitor: visitor && nameOf(visitor) }));
    });
  }
  return site;
}
