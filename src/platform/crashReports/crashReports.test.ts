import { collect } from './collect';

test('a report passes the latest hook with the tags of its moment', () => {
  let crash: (error: unknown) => void = () => {};
  const sent = jest.fn();
  const reports = collect((report) => (crash = report), sent);
  const settings = { dsn: '', environment: 'production', isNativeScopeSynced: true };
  reports.start({ ...settings, beforeSend: (report) => report });
  reports.setTag('trackerId', 'a');
  reports.start({ ...settings, beforeSend: (report) => ({ ...report, message: `seen: ${report.message}` }) });
  crash(new Error('lost'));
  crash('only a text');
  expect(sent.mock.calls).toMatchObject([
    [{ message: 'seen: lost', tags: { trackerId: 'a' } }],
    [{ message: 'seen: only a text' }],
  ]);
});
