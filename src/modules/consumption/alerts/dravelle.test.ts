import { loadAlertDravelle } from './dravelle';
import { DravelleCode as Code } from './enums';
import { t } from './wording.fr';
import { inProgress, reached, reachedForGood } from './zoneCases';
import type { ZoneCase, ZoneCases } from './zoneCases';

const yes = { statut: 'ELIGIBLE' };
const no = { statut: '' };

interface Facts {
  zones?: unknown;
  isUsedUp?: boolean;
  behaviour?: string;
  end?: unknown;
  unblocked?: number;
  isLast?: boolean;
}

function notice(code: string, facts: Facts = {}) {
  const values = {
    'zones-geo-compteur-principal': facts.zones ?? ['FR', 'EUR'],
    'seuil-compteur-principal-atteint': facts.isUsedUp ?? true,
    'comportement-fin-enveloppe': facts.behaviour ?? 'data-hf-fr-eur-bloquee',
    'type-fin-enveloppe-compteur-principal': facts.end,
    'nombre-decaping-fr-eur-effectues': facts.unblocked,
    'seuil-premier-caping-fr': { volume: 200, uniteVolume: 'Mo' },
    'seuil-prochain-caping-fr': { volume: 1, uniteVolume: 'Go' },
  };
  return {
    code,
    messages: facts.isLast ? [{ code: 'MAX_DECAPING' }] : [],
    parametres: Object.entries(values).map(([name, value]) => ({
      code: name,
      valeur: JSON.stringify(value),
    })),
  };
}

const alertOf = (items: ReturnType<typeof notice>[], right = yes) =>
  loadAlertDravelle('7', { items }, right, right, { items: [right] });

test.each<[Facts, string | undefined]>([
  [{}, 'Offre_mixte_data_principal_epuise_en_cours'],
  [{ isUsedUp: false }, 'Offre_mixte_data_principal_non_epuise_en_cours'],
  [{ zones: ['FR'] }, 'Offre_sans_roaming_en_cours'],
  [{ zones: ['FR'], end: ['HORS_FORFAIT', 'ILLIMITE'] }, 'Offre_vardel_en_cours'],
  [{ zones: ['FR'], end: 'DATA_ILLIMITE' }, 'Offre_vardel_en_cours'],
  [{ zones: ['FR'], end: 'HORS_FORFAIT' }, undefined],
  [{ zones: ['FR'], isUsedUp: false }, undefined],
  [{ zones: ['EUR'] }, undefined],
  [{ zones: 'FR' }, undefined],
  [{ behaviour: 'other' }, undefined],
])('the offer %j has the alert %s', (facts, variant) => {
  expect(alertOf([notice(Code.DATA_OVERRUN_FR_EUR_IN_PROGRESS, facts)])?.pageVariantParam).toBe(variant);
});

test.each<[Facts, RegExp]>([
  [{ unblocked: 0 }, /200 Mo.*reste bloqué/],
  [{ unblocked: 2, behaviour: 'data-hf-fr-eur-bridee' }, /1 Go.*reste réduit/],
  [{}, /1 Go/],
  [{ isLast: true }, /nombre maximal/],
])('a threshold that is reached with %j is described', (facts, description) => {
  expect(alertOf([notice(Code.LIMIT_DATA_OVERRUN_FR_EUR_REACHED, facts)])?.description).toMatch(description);
});

test.each<[Code, Facts, string | null, string | undefined]>([
  [Code.DATA_OVERRUN_FR_EUR_IN_PROGRESS, {}, 'Gérer mon Internet', 'dravelleHandleConsu'],
  [Code.LIMIT_DATA_OVERRUN_FR_EUR_REACHED, {}, 'Débloquer Internet', 'dravelleFr'],
  [Code.LIMIT_DATA_OVERRUN_FR_EUR_REACHED, { zones: ['FR'] }, 'Gérer mon Internet', 'dravelleFr'],
  [Code.LIMIT_DATA_OVERRUN_FR_EUR_REACHED, { isLast: true }, null, 'dravelleFr'],
  [Code.DATA_OVERRUN_OTHER_WORLD_IN_PROGRESS, {}, null, undefined],
  [Code.LIMIT_DATA_OTHER_WORLD_REACHED, {}, 'Débloquer Internet', 'dravelleRestWorld'],
])('%s with %j has the button %s to %s, and none without the right', (code, facts, titleCta, uriKey) => {
  const useWebviewParams = uriKey ? { uriKey, uriParams: { currentContractId: '7' } } : null;
  const items = [notice(code, facts)];
  expect(alertOf(items)).toMatchObject({ titleCta, useWebviewParams, isCtaToLoad: !!uriKey });
  expect(alertOf(items, no)).toMatchObject({ titleCta: null, useWebviewParams: null, isCtaToLoad: false });
});

test('the last known notice decides, once both rights are known', () => {
  const telling = notice(Code.DATA_OVERRUN_OTHER_WORLD_IN_PROGRESS);
  expect(alertOf([telling, notice(Code.UNKNOWN)])).not.toBeNull();
  expect(alertOf([telling, notice(Code.DATA_OVERRUN_FR_EUR_IN_PROGRESS, { zones: [] })])).toBeNull();
  expect(loadAlertDravelle('7', { items: [telling] }, yes, undefined, undefined)).toBeNull();
});

test('a parameter that is no JSON counts as absent', () => {
  const parametres = [{ code: 'zones-geo-compteur-principal', valeur: '[FR' }];
  expect(alertOf([{ ...notice(Code.DATA_OVERRUN_FR_EUR_IN_PROGRESS), parametres }])).toBeNull();
});

test('every case has its texts', () => {
  const names = [inProgress, reached, reachedForGood]
    .flatMap((cases: Record<keyof ZoneCases, ZoneCase>) => Object.values(cases))
    .flatMap(({ blocked, throttled }) => [...blocked, ...throttled]);
  expect(names.filter((name) => !t(`modules.consumption.dravelle.dravelle${name}`))).toEqual([]);
});
