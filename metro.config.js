const { getDefaultConfig } = require('expo/metro-config');

const { withCacheByInputs } = require('./scripts/metro/cacheByInputs');

const config = withCacheByInputs(getDefaultConfig(__dirname));

// zod brings its messages in fifty languages, 400 kB that nobody would ever read here.
const isMessagesOfZod = (from, name) => /[\\/]zod[\\/]/.test(from) && name.includes('/locales/');

// Whoever asks a gateway writes and reads documents. Schemas, and what checks and answers by them, are its own.
const usedParts = { graphql: 'graphql/language' };

config.resolver.resolveRequest = (context, name, platform) =>
  isMessagesOfZod(context.originModulePath, name)
    ? { type: 'empty' }
    : context.resolveRequest(context, usedParts[name] ?? name, platform);

config.transformer.asyncRequireModulePath = './scripts/metro/lateImport.js';

module.exports = config;
