import { transformSync } from '@babel/core';

import importsByFile from './importsByFile';

it.each([
  [
    "import { Text, Button } from '@/design/editions/shopBanner';",
    ['@/design/components/Text', '@/design/editions/classic/SteadyButton'],
  ],
  ["import { Button } from '@/design/editions/chat';", ['@/design/editions/classic/Button']],
  ["import { Button } from '@/design/editions/blockedCalls';", ['@/design/components/Button']],
  ["import { bannerTags } from '@/design/editions/bannerTags';", ['@/design/editions/bannerTags']],
  ["import * as chat from '@/design/editions/chat';", ['@/design/editions/chat']],
])('%s takes what it names from its own file', (code, files) => {
  const { code: result } = transformSync(code, {
    configFile: false,
    babelrc: false,
    plugins: [importsByFile],
  });
  expect([...result.matchAll(/from ['"](.+)['"]/g)].map(([, file]) => file)).toEqual(files);
});

it.each([
  ['web', [/core\/lib\/module\/useRoute\.js$/, /routers\/lib\/module\/CommonActions\.js$/]],
  ['android', [/^@react-navigation\/native$/]],
])('a build for %s takes the navigation library from %s', (platform, files) => {
  const { code } = transformSync("import { useRoute, CommonActions } from '@react-navigation/native';", {
    configFile: false,
    babelrc: false,
    filename: 'src/screen.js',
    caller: { name: 'test', platform },
    plugins: [importsByFile],
  });
  expect([...code.matchAll(/from ['"](.+)['"]/g)].map(([, file]) => file)).toEqual(
    files.map((file) => expect.stringMatching(file)),
  );
});
