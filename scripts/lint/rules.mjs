/** Our own lint rules, for what oxlint has none. */
const forbid = (selector, message) => ({
  create: (context) => ({ [selector]: (node) => context.report({ node, message }) }),
});

const givesIterator =
  ':matches([callee.object.callee.property.name=/^(keys|values|entries)$/][callee.object.arguments.length=0],' +
  "[callee.object.callee.property.name='matchAll']):not([callee.object.callee.object.type='ThisExpression'])";
const iteratorHelpers = '/^(map|filter|flatMap|reduce|forEach|find|some|every|take|drop|toArray)$/';

export default {
  meta: { name: 'ardex' },
  rules: {
    'no-default-export': forbid('ExportDefaultDeclaration', 'Name what a file exports.'),
    'no-react-effect-event': forbid(
      "ImportDeclaration[source.value='react'] ImportSpecifier[imported.name='useEffectEvent']",
      "Take the one of '@/core/utils/useEffectEvent', which follows observing components too.",
    ),
    // It knows an iterator only where it is made. One that was kept in a variable fails on the simulated phone.
    'no-iterator-helpers': forbid(
      `CallExpression[callee.property.name=${iteratorHelpers}]${givesIterator}, MemberExpression[object.name='Iterator']`,
      'Hermes has no iterator helpers: spread the iterator into an array first.',
    ),
    'no-platform-os': forbid(
      "MemberExpression[object.name='Platform'][property.name='OS']",
      "Ask '@/platform/device', which also knows the device that a browser plays.",
    ),
  },
};
