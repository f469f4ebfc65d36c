import { ContractType } from '@/core/enums';
import type { Contract } from '@/core/types/contract';

import {
  concatContract,
  getContractType,
  hasContratSignes,
  isAllContractsResigned,
  isCompatibleContractType,
  isProspect,
} from './contracts';

test('a contract that is both signed and used counts once, as signed', () => {
  const person = {
    contratsSignes: { items: [{ id: 'A' }, { id: 'B', numeroTel: 'signed' }, { id: '' }, {}] },
    contratsUtilises: { items: [{ id: 'B' }, { id: 'C' }] },
  };
  expect(concatContract(person)).toEqual([{ id: 'A' }, { id: 'B', numeroTel: 'signed' }, { id: 'C' }]);
});

test('a person without lists has no contracts', () => {
  const broken = { items: [null, { id: 'A' }] as Contract[] };
  expect(concatContract(null)).toEqual([]);
  expect(concatContract({ contratsSignes: { items: null } })).toEqual([]);
  expect(concatContract({ contratsUtilises: broken })).toEqual([{ id: 'A' }]);
});

test('an empty list of signed contracts still makes a holder', () => {
  const people = [{ contratsSignes: { items: [] } }, { contratsSignes: { items: null } }, {}, undefined];
  expect(people.map(hasContratSignes)).toEqual([true, false, false, false]);
});

const mobile = { typeLigne: 'MOBILE' };
const box = { typeLigne: 'FIXE' };
const withData = (offreData: string) => ({ typeLigne: 'FIXE', abonnement: { offreData } });

test.each<[string, Contract[] | undefined, ContractType | null]>([
  ['a box', [box], ContractType.BOX],
  ['a 5G box and a mobile line', [withData('5G'), mobile], ContractType.MOBILE],
  ['a 5G box and a plain box', [withData('5G'), box], ContractType.BOTH],
  ['another fixed line', [withData('SAT')], null],
  ['nothing', [], null],
  ['no list', undefined, null],
])('an account with %s', (_, contracts, type) => {
  expect(getContractType(contracts)).toBe(type);
});

test('shortcuts suit accounts of their own kind, or any kind', () => {
  const { BOX, MOBILE, BOTH } = ContractType;
  expect(isCompatibleContractType(BOX, MOBILE)).toBe(false);
  expect([isCompatibleContractType(BOX, BOX), isCompatibleContractType(BOTH, BOX)]).toEqual([true, true]);
});

test('former customers and prospects', () => {
  const left = { statut: 'RESILIE' };
  const lists = [[left], [left, { statut: 'ACTIF' }], [], undefined];
  expect(lists.map(isAllContractsResigned)).toEqual([true, false, false, false]);
  expect(['banalise', 'CLIENT', undefined].map(isProspect)).toEqual([true, false, false]);
});
