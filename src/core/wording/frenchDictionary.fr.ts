/** Texts that several features share. A feature keeps its own ones in its folder. */
export const frenchDictionary = {
  common: {
    appName: 'Ardex',
    welcome: 'Bienvenue dans votre espace client',
    versionSmall: 'Version {appVersion}',
    languages: { fr: 'Français', en: 'Anglais' },
  },
};
