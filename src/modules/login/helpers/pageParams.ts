/** The page that the clicks and web pages of the signed-out screens belong to. */
export const pageParams = {
  page: 'Authentification',
  parcours: 'Authentification',
  univers: 'Authentification',
} as const;
