import type * as DeviceHelpers from './device';
import type * as SurveyHelpers from './survey';

/** The helpers as they load on a device that the browser's stand-in plays. */
function helpersOn(os: 'android' | 'ios') {
  localStorage.setItem('device.played', JSON.stringify({ os, appVersion: '26.1.0' }));
  jest.resetModules();
  return {
    ...jest.requireActual<typeof DeviceHelpers>('./device'),
    ...jest.requireActual<typeof SurveyHelpers>('./survey'),
  };
}

test.each([
  [
    'android',
    { isAndroid: true, isIOS: false, getLegalNoticeUrlKey: 'legalNoticeAndroidProd' },
    [true, false],
  ],
  ['ios', { isAndroid: false, isIOS: true, getLegalNoticeUrlKey: 'legalNoticeIosProd' }, [false, true]],
] as const)('on %s', (os, values, versions) => {
  const helpers = helpersOn(os);
  expect(helpers).toMatchObject(values);
  expect([helpers.isAndroid13Plus(), helpers.isIOS14Plus()]).toEqual(versions);
  expect(helpers.isQtvAvalaible()).toBe(true);
});

test('services are told the device, the network and the version', async () => {
  const { getEloquantParams, getUserAgentTemplate } = helpersOn('ios');
  const network = {
    type: 'cellular',
    cellularGeneration: '4g',
    isConnected: true,
    isInternetReachable: true,
  };
  expect(await getEloquantParams('12', network as Parameters<typeof getEloquantParams>[1])).toEqual({
    device: 'iPhone18,1',
    idPersonne: '12',
    os: 'iOS19.2',
    plateforme: 'ios',
    reseau: '4g',
    version_appli: '26.1.0',
  });
  expect(await getUserAgentTemplate()).toMatch(/Ardex\/26\.1\.0 \{connexion\}$/);
});
