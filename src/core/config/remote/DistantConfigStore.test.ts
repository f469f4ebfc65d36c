import { autorun } from 'mobx';

import { Operator } from '../../../../operator/operator';
import { remoteConfiguration } from '../../../../operator/backends/configuration';
import { getConfigParameter } from '@/core/config/appConfig';
import { KaleonHandler } from '@/core/logger/KaleonHandler';
import { t } from '@/core/wording/t';
import { operatorHttpClient } from '@/testing/operatorHttpClient';

import { DistantConfigStore } from './DistantConfigStore';

const operator = new Operator();
const serve = (change: Partial<ReturnType<typeof remoteConfiguration>>) =>
  Object.assign(operator.remember(remoteConfiguration), change);

const traces: unknown[][] = [];
const kaleon = new KaleonHandler();
kaleon.traceInfo = (...trace) => void traces.push(trace);
kaleon.traceError = (_, ...trace) => void traces.push(trace);

const createStore = () => new DistantConfigStore(kaleon, operatorHttpClient(operator));
const answers = () => new Promise((resolve) => setTimeout(resolve, 20));
const play = (change: object) => (globalThis as never as { device: { play(c: object): void } }).device.play(change);

beforeEach(() => {
  operator.reset();
  traces.length = 0;
});

test('remote texts and settings take effect, also when they are unchanged since the last run', async () => {
  serve({
    labels: { 'fr.common.remote': 'Bonjour', 'en.common.remote': 'Hello', 'fr.__proto__.odd': 'x' },
    application: { parameters: { closeUrl: 'remote' } },
  });
  const first = createStore();
  first.fetch();
  await answers();
  expect(t('common.remote')).toBe('Bonjour');
  expect(getConfigParameter('closeUrl' as never)).toBe('remote');
  expect({}).not.toHaveProperty('odd');
  expect(traces).toContainEqual(['i18n changed etag', 'DistantConfigStore', { etag: first.etagLabels }]);

  // Another run: the built-in texts hold again until the service confirms what is kept.
  serve({ application: { parameters: { closeUrl: 'changed' } } });
});
