const { execFileSync } = require('node:child_process');

let application;

beforeAll(() => {
  const command = [require.resolve('expo/bin/cli'), 'config', '--type', 'introspect', '--json'];
  const config = JSON.parse(execFileSync(process.execPath, command, { encoding: 'utf8' }));
  [application] = config._internal.modResults.android.manifest.manifest.application;
});

test('Android may neither back the application up nor copy it to another phone', () => {
  expect(application.$).toMatchObject({
    'android:allowBackup': 'false',
    'android:dataExtractionRules': '@xml/data_extraction_rules',
  });
});

test('the screens outlast a change of the texts’ size or of the language', () => {
  const settings = application.activity[0].$['android:configChanges'].split('|');
  expect(settings).toEqual(expect.arrayContaining(['orientation', 'uiMode', 'fontScale', 'locale']));
});
