const { join } = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const { withCacheByInputs } = require('./scripts/metro/cacheByInputs');

const config = withCacheByInputs(getDefaultConfig(__dirname));

// zod brings its messages in fifty languages, 400 kB that nobody would ever read here.
const isMessagesOfZod = (from, name) => /[\\/]zod[\\/]/.test(from) && name.includes('/locales/');

// Whoever asks a gateway writes and reads documents. Schemas, and what checks and answers by them, are its own.
const usedParts = { graphql: 'graphql/language' };

const frenchDates = join(__dirname, 'scripts/metro/frenchDates.js');
const isEnglishOfDates = (from, name) =>
  /[\\/]date-fns[\\/]_lib[\\/]defaultLocale/.test(from) && name.includes('en-US');

config.resolver.resolveRequest = (context, name, platform) => {
  const { originModulePath } = context;
  if (isMessagesOfZod(originModulePath, name)) return { type: 'empty' };
  if (isEnglishOfDates(originModulePath, name)) return { type: 'sourceFile', filePath: frenchDates };
  return context.resolveRequest(context, usedParts[name] ?? name, platform);
};

config.transformer.asyncRequireModulePath = './scripts/metro/lateImport.js';

module.exports = config;
