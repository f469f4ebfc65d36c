/** Texts that several features share. A feature keeps its own ones in its folder. */
export const frenchDictionary = {
  common: {
    appName: 'Ardex',
    welcome: 'Bienvenue dans votre espace client',
    versionSmall: 'Version {appVersion}',
    boxMail: 'Mes e-mails',
    isForYou: 'Rien que pour vous',
    genericError: { title: 'Un problème est survenu', subtitle: 'Réessayez dans quelques instants.' },
    languages: { fr: 'Français', en: 'Anglais' },
  },
};
