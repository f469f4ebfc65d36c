import { withTexts } from '@/core/wording/t';

/** What the components say by themselves, mostly to those who do not see them. */
export const t = withTexts({
  design: {
    field: {
      showPassword: 'Afficher le mot de passe',
      hidePassword: 'Masquer le mot de passe',
      clear: 'Effacer',
      help: 'Aide',
    },
    pagination: {
      label: 'Pages',
      page: 'Page {page}',
      current: 'Page {page}, page actuelle',
      previous: 'Page précédente',
      next: 'Page suivante',
    },
    range: { low: 'Minimum', high: 'Maximum' },
    breadcrumb: "Fil d'Ariane",
    suggestions: 'Suggestions',
    password: {
      between: 'Entre {min} et {max} caractères',
      minimum: 'Minimum {min} caractères',
      maximum: 'Maximum {max} caractères',
      specialChars: 'Caractères spéciaux',
      number: 'Chiffre',
      uppercase: 'Majuscule',
      lowercase: 'Minuscule',
      met: 'Respecté',
      missing: 'Manquant',
    },
    price: { former: 'Ancien prix : {price}' },
    notification: { unread: 'Non lue', remove: 'Supprimer {title}' },
    chat: { menu: 'Menu', message: 'Votre message', send: 'Envoyer' },
    step: { active: 'En cours', done: 'Terminé', undone: 'À venir' },
    remove: 'Retirer {label}',
    loading: 'Chargement en cours',
  },
});
