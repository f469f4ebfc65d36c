import { Hono } from 'hono';
import { html } from 'hono/html';
import { HTTPException } from 'hono/http-exception';

import type { Operator } from '../../operator';
import { page } from '../../pages/page';
import type { Feature } from '../Feature';
import { articlePages, createIndexes } from './indexes';

interface Query {
  q?: string;
  /** Every group must match; within a list, any condition. */
  filter?: (string | string[])[];
  limit?: number;
  offset?: number;
}

function readCondition(condition: string, filterable: string[]) {
  const [, attribute = '', value] = /^(\w+) = '([^']*)'$/.exec(condition) ?? [];
  if (!filterable.includes(attribute))
    throw new HTTPException(400, { message: `Invalid filter: ${condition}` });
  return { attribute, value };
}

function search(
  operator: Operator,
  indexUid: string,
  { q = '', filter = [], limit = 20, offset = 0 }: Query,
) {
  const index = operator.remember(createIndexes).get(indexUid);
  if (!index) throw new HTTPException(404, { message: `Index ${indexUid} not found` });
  const groups = filter.map((group) => [group].flat().map((one) => readCondition(one, index.filterable)));
  const found = index
    .find(q)
    .filter((hit) => groups.every((group) => group.some(({ attribute, value }) => hit[attribute] === value)));
  return {
    hits: found.slice(offset, offset + limit),
    query: q,
    limit,
    offset,
    estimatedTotalHits: found.length,
  };
}

const searchServer = (operator: Operator) =>
  new Hono()
    .basePath('/search/query')
    .post('/multi-search', async (context) => {
      const { queries } = await context.req.json<{ queries: (Query & { indexUid: string })[] }>();
      const results = queries.map(({ indexUid, ...query }) => ({
        indexUid,
        ...search(operator, indexUid, query),
      }));
      return context.json({ results });
    })
    .post('/indexes/:uid/search', async (context) =>
      context.json(search(operator, context.req.param('uid'), await context.req.json<Query>())),
    );

function articleSite() {
  const site = new Hono();
  for (const { path, titre, paragraphs } of articlePages) {
    const content = paragraphs.map((paragraph) => html`<p>${paragraph}</p>`);
    site.get(path, (context) => context.html(page({ title: titre, content })));
  }
  return site;
}

export const help: Feature = {
  backends: { 'api.valmorin.example': [searchServer], 'help.valmorin.example': [articleSite] },
};
