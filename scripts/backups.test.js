const { execFileSync } = require('node:child_process');

test('Android may neither back the application up nor copy it to another phone', () => {
  const command = [require.resolve('expo/bin/cli'), 'config', '--type', 'introspect', '--json'];
  const config = JSON.parse(execFileSync(process.execPath, command, { encoding: 'utf8' }));
  const [application] = config._internal.modResults.android.manifest.manifest.application;
  expect(application.$).toMatchObject({
    'android:allowBackup': 'false',
    'android:dataExtractionRules': '@xml/data_extraction_rules',
  });
});
