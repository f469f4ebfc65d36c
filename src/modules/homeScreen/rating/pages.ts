import type { RatingStatus } from './enums';

/** How tags name the question, its answers, and the page of its presses. */
export const questionPage = {
  page: 'Notation_application_formulaire',
  pageCategorie: 'Information',
  parcours: 'Notation_application',
  univers: 'Accueil',
};

export const answerPage = (status: RatingStatus) => ({
  ...questionPage,
  page: `Note_${status}`,
  pageCategorie: 'Confirmation',
});

export const clickPage = {
  page: 'Notation_application',
  pageCategorie: 'Information',
  parcours: 'Homepage',
  univers: 'Homepage',
};
