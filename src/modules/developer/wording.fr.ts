import { addTexts } from '@/core/wording/dictionary';
import { withTexts } from '@/core/wording/t';

// The one screen that changes the language must stay readable, or there would be no way back.
addTexts(
  {
    common: { languages: { switch: 'Language:', fr: 'French', en: 'English' } },
    modules: { debug_panel: { connect: 'Sign in as:', env: 'Environment {env}, fronts {type}' } },
  },
  'en',
);

export const t = withTexts({
  common: { languages: { switch: 'Langue\u00a0:' } },
  modules: {
    debug_panel: { connect: 'Se connecter en tant que\u00a0:', env: 'Environnement {env}, fronts {type}' },
    developer: { screenTitle: 'Mode développeur', uberization: { title: 'Rendez-vous technicien' } },
  },
});
