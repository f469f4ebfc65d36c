import hooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

const restrict = (selector, message) => ({ selector, message });

export default tseslint.config(
  { ignores: ['node_modules', 'dist', 'build', 'android', '.expo'] },
  ...tseslint.configs.recommendedTypeChecked.map((config) => ({ ...config, files: ['**/*.{ts,tsx}'] })),
  {
    files: ['**/*.{ts,tsx}'],
    languageOptions: { parserOptions: { projectService: true, tsconfigRootDir: import.meta.dirname } },
    plugins: { 'react-hooks': hooks },
    rules: {
      'react-hooks/rules-of-hooks': 'error',
      'react-hooks/exhaustive-deps': 'error',
      'max-lines': ['error', { max: 250, skipBlankLines: true, skipComments: true }],
      'no-console': 'error',
      eqeqeq: ['error', 'always', { null: 'ignore' }],
      '@typescript-eslint/consistent-type-imports': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_' }],
      '@typescript-eslint/no-floating-promises': 'error',
      '@typescript-eslint/no-misused-promises': ['error', { checksVoidReturn: false }],
      // Stores bind their methods, so that a screen can hand one on; a stand-in answers at once what a device
      // answers later.
      '@typescript-eslint/unbound-method': 'off',
      '@typescript-eslint/require-await': 'off',
      '@typescript-eslint/no-require-imports': ['error', { allow: ['\\.(png|jpg|webp|ttf|json)$'] }],
      'no-restricted-syntax': [
        'error',
        restrict('ExportDefaultDeclaration', 'Name what a file exports.'),
        restrict(
          "ImportDeclaration[source.value='react'] ImportSpecifier[imported.name='useEffectEvent']",
          "Take the one of '@/core/utils/useEffectEvent', which follows observing components too.",
        ),
        restrict(
          "MemberExpression[object.name='Platform'][property.name='OS']",
          "Ask '@/platform/device', which also knows the device that a browser plays.",
        ),
      ],
    },
  },
  // The types promise these everywhere, and every walk has them. A phone does not.
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: [
      '**/*.{web,test}.{ts,tsx}',
      'src/{testing,design/gallery,platform/standIn}/**',
      'src/platform/*/{BrowserWindow.ts,FramedPage.tsx,jar.ts}',
    ],
    rules: {
      'no-restricted-globals': [
        'error',
        ...'Buffer crypto document history localStorage location navigator sessionStorage window'
          .split(' ')
          .map((name) => ({ name, message: "A phone has none, or not the browser's: ask '@/platform'." })),
      ],
    },
  },
  // Settings files are read by tools that ask for a default export.
  { files: ['*.config.ts', 'e2e/*.config.ts'], rules: { 'no-restricted-syntax': 'off' } },
  // Tables of texts and settings are as long as what they list.
  { files: ['**/*.fr.ts', '**/tables/*.ts'], rules: { 'max-lines': 'off' } },
  { files: ['operator/**', 'scripts/**', 'e2e/**', 'bench/**'], rules: { 'no-console': 'off' } },
  // Playwright names a function "use" that is no hook.
  { files: ['e2e/**'], rules: { 'react-hooks/rules-of-hooks': 'off' } },
  {
    files: ['**/*.test.{ts,tsx}', 'src/testing/**'],
    rules: {
      '@typescript-eslint/no-unsafe-assignment': 'off',
    },
  },
);
