/** Texts that several features share. A feature keeps its own ones in its folder. */
export const frenchDictionary = {
  common: {
    appName: 'Ardex',
    welcome: 'Bienvenue dans votre espace client',
    versionSmall: 'Version {appVersion}',
    boxMail: 'Mes e-mails',
    isForYou: 'Rien que pour vous',
    languages: { fr: 'Français', en: 'Anglais' },
  },
};
