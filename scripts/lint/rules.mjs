/** Our own lint rules, for what oxlint has none. */
const forbid = (selector, message) => ({
  create: (context) => ({ [selector]: (node) => context.report({ node, message }) }),
});

export default {
  meta: { name: 'ardex' },
  rules: {
    'no-default-export': forbid('ExportDefaultDeclaration', 'Name what a file exports.'),
    'no-react-effect-event': forbid(
      "ImportDeclaration[source.value='react'] ImportSpecifier[imported.name='useEffectEvent']",
      "Take the one of '@/core/utils/useEffectEvent', which follows observing components too.",
    ),
    'no-platform-os': forbid(
      "MemberExpression[object.name='Platform'][property.name='OS']",
      "Ask '@/platform/device', which also knows the device that a browser plays.",
    ),
  },
};
