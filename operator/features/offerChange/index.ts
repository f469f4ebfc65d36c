import { Hono } from 'hono';

import { joinFields } from '../../gateway/joinFields';
import type { Feature } from '../Feature';
import { cartFields } from './carts';
import { impactFields } from './impacts';
import { optionFields } from './options';
import { orderFields } from './orders';

/** The package's remote wording, which replaces none of its own texts. */
const wording = () => new Hono().get('/i18n/vantoril/mobile-migration.json', (context) => context.json({}));

export const offerChange: Feature = {
  fields: joinFields(impactFields, optionFields, cartFields, orderFields),
  backends: { 'www.valmorin.example': [wording] },
};
