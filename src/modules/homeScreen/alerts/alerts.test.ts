import type { NotificationItem } from '@/core/types/notification';

import { getAlertProps } from './getAlertProps';
import type { LineFacts } from './getAlertProps';
import { getAlertConfig, getAllAlertConfigs, hasUnpayedNotificationForContract } from './rules';

const notice = (keyWording: string, contractId = '1'): NotificationItem => ({
  id: 'a',
  keyWording,
  contractId,
});
const unpaid = (value: unknown): NotificationItem => ({
  ...notice('alerte_impayes_detail'),
  metaInfos: [{ key: 'contractIds', value: value as string }],
});

test('alerts come in the numeric order of their positions; unknown and absent ones are left out', () => {
  const order = { '010': 'c', '09': 'b', '01': 'constructor', '02': 'absent', '03': 'a' };
  const alerts = { a: 'A', b: 'B', c: 'C', absent: undefined, unlisted: 'U' };
  expect(getAllAlertConfigs(order, alerts)).toEqual(['A', 'B', 'C']);
  expect([getAlertConfig(order, alerts), getAlertConfig(undefined, alerts)]).toEqual(['A', null]);
});

test.each([
  ['1', '1', true],
  [['1'], '1', true],
  [['1', '2'], '1', false],
  [[], '1', false],
  ['2', '1', false],
  ['', '', false],
])('an unpaid invoice of %j marks the line "%s": %s', (named, contractId, isMarked) => {
  expect(hasUnpayedNotificationForContract([unpaid(named)], contractId)).toBe(isMarked);
});

const used = (montantTotalHorsForfaitTTC: number) => ({
  typeLigne: 'MOBILE',
  suiviConsoMobile: { horsForfait: { montantTotalHorsForfaitTTC } },
});
const sim = (support: string, etatPlateforme: string) => ({
  simList: [{ contractId: '1', iccid: '89', support, etatPlateforme }],
});
const mobileLine: LineFacts = {
  contractId: '1',
  selectedContract: { id: '1', typeLigne: 'MOBILE' },
  consumptionContract: used(0),
  notifications: [],
  simList: [],
  isSimListLoading: false,
  isEsimV2Enabled: true,
  handleEsimNavigation() {},
};
const incident = notice('alerte_incident_global');
const [most, all] = [notice('alerte_depassement_forfait_80'), notice('alerte_depassement_forfait_100')];

test.each<[string, Partial<LineFacts>, string | undefined]>([
  ['nothing special', {}, undefined],
  ['a cent beyond the plan', { consumptionContract: used(0.01), notifications: [all] }, 'outPackage'],
  ['most data used', { notifications: [most] }, 'dataExhausted'],
  ['all data used', { notifications: [most, all] }, 'dataConsumed'],
  ["another line's notice", { notifications: [notice(most.keyWording, '2')] }, undefined],
  ['an incident on a mobile line', { notifications: [incident] }, undefined],
  [
    'an incident on any other',
    { consumptionContract: null, notifications: [all, incident] },
    'incidentBeingResolved',
  ],
  ['an unpaid invoice', { notifications: [all, unpaid('1')] }, 'unpayedInvoices'],
  ['SIM cards that are awaited', { notifications: [unpaid('1')], isSimListLoading: true }, undefined],
  ['an eSIM to install', sim('ESIM_DIGITALE', 'PUBLIE'), 'esimAlertError'],
  ['a voucher that was deleted', sim('ESIM_VOUCHER_PHYSIQUE', 'SUPPRIME'), 'esimAlertError'],
  ['an eSIM in use', sim('ESIM_DIGITALE', 'ACTIF'), undefined],
  ['a plastic card', sim('SIM_PHYSIQUE', 'PUBLIE'), undefined],
  ['eSIMs switched off', { ...sim('ESIM_DIGITALE', 'PUBLIE'), isEsimV2Enabled: false }, undefined],
])("a card's alert with %s", (_, facts, text) => {
  expect(
    getAlertProps({ ...mobileLine, ...facts })
      ?.text.split('.')
      .at(-1),
  ).toBe(text);
});
