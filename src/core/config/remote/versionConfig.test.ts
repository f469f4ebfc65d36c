import { device } from '@/platform/device';

import { fileVersion } from './fileVersion';
import { isUpdateRequired } from './versionConfig';

function run(appVersion: string, osVersion: string, os: 'android' | 'ios' = 'android') {
  jest.spyOn(device, 'appVersion').mockReturnValue(appVersion);
  jest.spyOn(device, 'osVersion').mockReturnValue(osVersion);
  jest.spyOn(device, 'os').mockReturnValue(os);
}

afterEach(() => jest.restoreAllMocks());

test.each([
  ['13.2.0', '30', true],
  ['13.2.1', '30', false],
  ['13.10.0', '30', false],
  ['13.2.0', '26', false],
  ['13.2.0', '9', false],
])('version %s on Android %s must be updated: %s', (appVersion, osVersion, isRequired) => {
  run(appVersion, osVersion);
  expect(isUpdateRequired({ minVersionAnd: 26, minVersionApp: '13.2.0' })).toBe(isRequired);
});

test('compares the versions of iOS by their parts', () => {
  run('13.2.0', '16.10', 'ios');
  expect(isUpdateRequired({ minVersionIOS: '16.9', minVersionApp: '13.2.0' })).toBe(true);
});

test('an incomplete document decides nothing, an unreadable version is an error', () => {
  run('13.2.0', '30');
  expect(isUpdateRequired({ minVersionAnd: 26 })).toBeUndefined();
  expect(isUpdateRequired({ minVersionIOS: 16, minVersionApp: '13.2.0' })).toBeUndefined();
  expect(() => isUpdateRequired({ minVersionAnd: 26, minVersionApp: '13.2' })).toThrow();
});

test.each([
  ['13.2.1', '13.2'],
  ['13', '13.0'],
  ['v24.5.0-beta', '24.5'],
  ['dev', 'dev'],
])('the files of %s are those of %s', (version, files) => {
  expect(fileVersion(version)).toBe(files);
});
