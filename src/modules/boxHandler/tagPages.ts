import type { TagFields } from '@/core/tags/pageVariables';

export const setUpPage = (page: string): TagFields => ({
  page,
  pageCategorie: 'Information',
  parcours: 'Onboarding_fixe',
  univers: 'Onboarding',
});

/** The tag plan spells this journey with a capital K, unlike that of most page tags. */
export const managementPage = (page: string): TagFields => ({
  page,
  pageCategorie: 'Information',
  parcours: 'Gestion_Kubo',
  univers: 'Offre',
});
