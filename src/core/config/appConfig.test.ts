import {
  getAppConfig,
  getConfigAuth,
  getConfigParameter,
  getFeatureFlag,
  updateAppConfig,
} from './appConfig';
import { defaultAppConfig } from './defaultAppConfig';

test('a remote configuration is merged member by member, and lists position by position', () => {
  updateAppConfig({ notificationPrioritization: ['a', 'b', 'c'], box: { other: { '310': 'Ancien' } } });
  updateAppConfig({
    notificationPrioritization: ['z'],
    box: { other: { '999': 'Nouveau' } },
    parameters: { maximum_kubo_notifications: 0, persistedNotif: null, limit_counter_notif_CCF: undefined },
  });

  expect(getAppConfig().notificationPrioritization).toEqual([
    'z',
    'b',
    'c',
    ...defaultAppConfig.notificationPrioritization!.slice(3),
  ]);
  expect(getAppConfig().box?.other).toMatchObject({ '310': 'Ancien', '999': 'Nouveau' });
  expect(getConfigParameter('maximum_kubo_notifications')).toBe(0);
  expect(getConfigParameter('persistedNotif')).toBeNull();
  expect(getConfigParameter('limit_counter_notif_CCF')).toBe(5);
  expect(defaultAppConfig.parameters?.maximum_kubo_notifications).toBe(3);
});

test('null items of a remote list are none, at any depth', () => {
  updateAppConfig({
    gigaGiftAssociations: { annee: [null, { keyAnnee: 2026, 'liste-association': [null, { id: 'a' }] }] },
  });
  expect(getAppConfig().gigaGiftAssociations).toEqual({
    annee: [{ keyAnnee: 2026, 'liste-association': [{ id: 'a' }] }],
  });
});

test('a remote configuration reaches nothing but the configuration', () => {
  updateAppConfig(
    JSON.parse('{"__proto__": {"spoilt": true}, "constructor": {"prototype": {"spoilt": true}}}') as object,
  );
  expect('spoilt' in {}).toBe(false);
});

test('readers get by without a section', () => {
  const config = getAppConfig();
  delete config.authentication;
  delete config.feature_flags;
  delete config.parameters;

  expect(getConfigAuth()).toEqual({});
  expect(getFeatureFlag('mobileNetwork')).toBe(false);
  expect(getConfigParameter('main_scheme')).toBeNull();
});
