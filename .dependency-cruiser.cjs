// Which layer may import which, and that no circle closes. Layers are listed from the ground up.
const above = (...layers) => `^src/(${layers.join('|')})/`;

const forbid = (name, from, to) => ({ name, severity: 'error', from, to });

module.exports = {
  forbidden: [
    forbid('no-circles', {}, { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } }),
    forbid('platform-stands-alone', { path: '^src/platform/' }, { path: '^src/', pathNot: '^src/platform/' }),
    forbid(
      'core-and-design-are-ground',
      { path: '^src/(core|design)/', pathNot: ['\\.test\\.', '^src/design/gallery/'] },
      {
        path: above(
          'app',
          'modules',
          'packages',
          'screens',
          'screenHelpers',
          'components',
          'navigation',
          'auth',
        ),
      },
    ),
    forbid(
      'shared-layers-know-no-feature',
      { path: above('screens', 'screenHelpers', 'components', 'navigation', 'auth'), pathNot: '\\.test\\.' },
      { path: above('app', 'modules', 'packages') },
    ),
    forbid(
      'a-package-knows-no-store-or-feature-of-the-application',
      { path: '^src/packages/', pathNot: '\\.test\\.' },
      {
        path: [
          above('modules', 'auth', 'screens', 'screenHelpers/(customer|identity|lineSelector|session)'),
          '^src/core/(stores|.*Store)\\.ts$',
        ],
      },
    ),
    forbid('nothing-imports-app', { path: '^src/(?!app/|testing/)' }, { path: '^src/app/' }),
    forbid(
      'a-feature-has-one-door',
      // The developers' tools show what features keep to themselves. Listed in an index, customers would load it too.
      { path: '^src/modules/([^/]+)/', pathNot: ['\\.test\\.', '^src/modules/developer/'] },
      {
        path: '^src/(modules|packages)/([^/]+)/',
        pathNot: ['^src/modules/$1/', '^src/(modules|packages)/[^/]+/index\\.tsx?$'],
      },
    ),
    forbid(
      'app-takes-index-routes-stores-and-loaders',
      { path: '^src/app/', pathNot: '\\.test\\.' },
      {
        path: '^src/(modules|packages)/',
        pathNot: ['^src/(modules|packages)/[^/]+/index\\.tsx?$', '/(routes|loaders|\\w+Store)\\.tsx?$'],
      },
    ),
    forbid(
      'the-product-without-tests',
      { path: '^src/', pathNot: ['\\.test\\.', '^src/testing/'] },
      { path: '^(src/testing|operator|e2e|phone)/' },
    ),
    forbid(
      'the-product-without-its-gallery',
      { pathNot: '^src/design/gallery/' },
      { path: '^src/design/gallery/' },
    ),
    forbid('no-unresolved', { path: '^(src|operator)/' }, { couldNotResolve: true }),
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
    enhancedResolveOptions: {
      exportsFields: ['exports'],
      conditionNames: ['react-native', 'import', 'require', 'node', 'default', 'types'],
      extensions: ['.ts', '.tsx', '.js', '.jsx', '.json', '.web.ts', '.web.tsx'],
    },
  },
};
