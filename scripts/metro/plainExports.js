/**
 * Expo writes each export as a getter, which a browser must compile, and call at every use. Babel writes plain
 * members: less code, and a faster start. Android's bytecode is compiled beforehand, and stays as Expo makes it.
 */
module.exports = (config) => {
  const { getTransformOptions } = config.transformer;
  config.transformer.getTransformOptions = async (entries, target, dependenciesOf) => {
    const options = await getTransformOptions(entries, target, dependenciesOf);
    if (target.platform !== 'web') return options;
    return { ...options, transform: { ...options.transform, experimentalImportSupport: false } };
  };
  return config;
};
