const { getDefaultConfig } = require('expo/metro-config');

const withPlainExports = require('../../scripts/metro/plainExports');

module.exports = withPlainExports(getDefaultConfig(__dirname));
