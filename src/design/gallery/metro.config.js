// The application's own settings, with the gallery in the place of its first module.
const config = require('../../../metro.config');

const { resolveRequest = (context, ...request) => context.resolveRequest(context, ...request) } =
  config.resolver;

config.resolver.resolveRequest = (context, name, platform) =>
  resolveRequest(context, name === './src/app/entry' ? './src/design/gallery/entry' : name, platform);

module.exports = config;
