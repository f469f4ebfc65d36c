/** Texts that several features share. A feature keeps its own ones in its folder. */
export const frenchDictionary = {
  common: {
    appName: 'Ardex',
    versionSmall: 'Version {appVersion}',
    languages: { fr: 'Français', en: 'Anglais' },
  },
};
