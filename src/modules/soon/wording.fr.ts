import { withTexts } from '@/core/wording/t';

/** What a screen that isn't there yet will be about. */
const subjects = {
  assistance: 'Aide',
  consumption: 'Ma consommation',
  credentials: 'Mes identifiants',
};

export type Subject = keyof typeof subjects;

export const t = withTexts({
  soon: {
    subjects,
    title: 'Cette rubrique ouvre bientôt',
    text: "Nous y travaillons. Vous la trouverez ici dans une prochaine version de l'application.",
    home: "Revenir à l'accueil",
  },
});
