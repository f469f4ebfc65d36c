import { createHmac } from 'node:crypto';

import { Hono } from 'hono';

import { buildSettings } from '@/core/config/buildSettings';

import type { Operator } from '../../operator';
import type { Customer } from '../../people/Customer';
import { customersOf } from '../../people/customers';

export const audiences = {
  mobileOnly: '5101',
  boxOnly: '5102',
  boxAndMobile: '5103',
  fibreAvailable: '5104',
  company: '5105',
};

function segmentsOf({ person, isFibreAvailable }: Customer): string[] {
  const has = (type: string) => person.contratsSignes?.items?.some(({ typeLigne }) => typeLigne === type);
  return [
    has('MOBILE') && (has('FIXE') ? audiences.boxAndMobile : audiences.mobileOnly),
    has('FIXE') && !has('MOBILE') && audiences.boxOnly,
    isFibreAvailable && audiences.fibreAvailable,
    !!person.raisonSociale && audiences.company,
  ].filter((id) => typeof id === 'string');
}

const sign = (...lines: string[]) =>
  createHmac('sha256', buildSettings.MEDIARITHMICS_SECRET_KEY).update(lines.join('\n')).digest('base64');

/** The audience platform. It answers only what is signed over its path, its key's id and its time. */
export const segments = (operator: Operator, host: string) =>
  new Hono().get('/v1/datamarts/:datamart/user_points/:point/user_segments', (context) => {
    const { req } = context;
    const keyId = req.header('X-Mics-Key-Id') ?? '';
    const expected = sign(req.path.replace(`/@${host}`, ''), keyId, req.header('X-Mics-Ts') ?? '');
    if (keyId !== buildSettings.SEGMENTS_KEY_ID || req.header('X-Mics-Mac') !== expected) {
      return context.json({ error: 'Signature refusée' }, 401);
    }
    const id = /user_account_id=(\w+)/.exec(req.param('point'))?.[1];
    const customer = customersOf(operator).find(({ idPersonne }) => idPersonne === id);
    return context.json({
      data: (customer ? segmentsOf(customer) : []).map((segment_id) => ({ segment_id })),
    });
  });
