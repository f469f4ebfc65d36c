interface Campaign {
  name: string;
  icon: string;
  title: string;
  text: string;
  action: string;
  page: string;
}

/** A card as the operator's editors write one. */
const card = ({ name, icon, title, text, action, page }: Campaign) => [
  'Box',
  {
    backgroundColor: 'INFO_FADE',
    flat: true,
    role: 'link',
    to: `https://www.valmorin.example/${page}`,
    analytics: { position: '_1', nom: name },
  },
  [
    'BoxContent',
    {},
    [
      'Columns',
      { gap: 16, verticalAlign: 'ALIGNED_CENTER' },
      [
        'Column',
        { narrow: true },
        ['Icon', { name: icon, size: 'medium', circled: true, color: 'WHITE', backgroundColor: 'INFO' }],
      ],
      [
        'Column',
        { style: { gap: 4 } },
        ['Title', { level: 'FOUR' }, title],
        ['Text', { level: 'TWO' }, text],
        ['Text', { level: 'TWO', typo: ['has-text-weight-semibold', 'has-text-info'] }, action],
      ],
    ],
  ],
];

/** What the vendor shows in a browser, by place, until `window.device.showContent` says otherwise. */
export const campaigns: Record<string, unknown> = {
  '/accueil/sous-conso': card({
    name: 'parrainage',
    icon: 'tsr-users-family',
    title: 'Parrainez un proche',
    text: '30\u00a0€ offerts à chacun de vous.',
    action: "J'en profite",
    page: 'parrainage',
  }),
  '/accueil/bas': card({
    name: 'reprise',
    icon: 'tsr-mobile-euro',
    title: 'Vendez votre ancien mobile',
    text: 'Il a encore de la valeur.',
    action: 'Estimer mon mobile',
    page: 'reprise-mobile',
  }),
  '/accueil/convergence': card({
    name: 'convergence',
    icon: 'tsr-sun-euro',
    title: 'Box et mobile, ensemble',
    text: 'Réunissez vos offres et payez moins chaque mois.',
    action: "Découvrir l'offre",
    page: 'box-et-mobile',
  }),
  '/boutique': card({
    name: 'nouveautes',
    icon: 'tsr-mobile',
    title: 'Les nouveautés sont là',
    text: 'Découvrez les téléphones de la saison.',
    action: 'Voir les téléphones',
    page: 'boutique/telephones',
  }),
  '/forfait/haut': card({
    name: 'voyage',
    icon: 'tsr-air-travel',
    title: 'Bientôt en voyage\u00a0?',
    text: 'Restez connecté dans plus de 100\u00a0pays.',
    action: 'Voir les pass voyage',
    page: 'pass-voyage',
  }),
};
