const { getDefaultConfig } = require('expo/metro-config');

const { fingerprint } = require('./scripts/babel/importsByFile');
const withPlainExports = require('./scripts/metro/plainExports');

const config = withPlainExports(getDefaultConfig(__dirname));

// zod brings its messages in fifty languages, 400 kB that nobody would ever read here.
const isMessagesOfZod = (from, name) => /[\\/]zod[\\/]/.test(from) && name.includes('/locales/');

// Whoever asks a gateway writes and reads documents. Schemas, and what checks and answers by them, are its own.
const usedParts = { graphql: 'graphql/language' };

config.resolver.resolveRequest = (context, name, platform) =>
  isMessagesOfZod(context.originModulePath, name)
    ? { type: 'empty' }
    : context.resolveRequest(context, usedParts[name] ?? name, platform);

config.transformer.asyncRequireModulePath = './scripts/metro/lateImport.js';

// The settings of the build are written into the code, so code that was prepared with others is of no use.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = `${config.cacheVersion}${JSON.stringify(settings.sort())}${fingerprint()}`;

module.exports = config;
