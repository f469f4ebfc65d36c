const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// zod brings its messages in fifty languages, 400 kB that nobody would ever read here.
const isMessagesOfZod = (from, name) => /[\\/]zod[\\/]/.test(from) && name.includes('/locales/');

config.resolver.resolveRequest = (context, name, platform) =>
  isMessagesOfZod(context.originModulePath, name)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

module.exports = config;
