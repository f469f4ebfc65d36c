interface WelcomeRule {
  activate: boolean;
  /** A text with `{name}` for the customer's first name. */
  wording: string;
}

export interface WelcomeMessages {
  special: Record<'firstLaunch' | 'birthday' | 'saintDay' | 'longAbsence', WelcomeRule>;
  /** Campaigns, tried in their order; both dates count. */
  withDate: Record<string, WelcomeRule & { dateStart: string; dateEnd: string }>;
  /** Everyday greetings, of which the first four take turns. */
  random: Record<string, { wording: string }>;
}

export const welcomMessage: WelcomeMessages = {
  special: {
    firstLaunch: { activate: true, wording: 'Bienvenue {name}\u00a0!' },
    birthday: { activate: true, wording: 'Joyeux anniversaire {name}\u00a0!' },
    saintDay: { activate: true, wording: 'Bonne fête {name}\u00a0!' },
    longAbsence: { activate: true, wording: 'Ravis de vous revoir {name}\u00a0!' },
  },
  withDate: {},
  random: {
    hello: { wording: 'Bonjour {name}' },
    niceDay: { wording: 'Belle journée {name}' },
    gladToSeeYou: { wording: 'Heureux de vous voir {name}' },
    welcome: { wording: 'Bienvenue {name}' },
  },
};
