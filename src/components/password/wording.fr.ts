import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  common: {
    password: {
      strength: 'Robustesse du mot de passe',
      length: '8 à 20 caractères',
      specialChar: '1 caractère spécial',
      digit: '1 chiffre',
      upperCase: '1 majuscule',
      lowerCase: '1 minuscule',
      met: 'Respecté',
      unmet: 'Non respecté',
      seeSpecialChars: 'Voir les caractères spéciaux',
      specialCharsTitle: 'Voici la liste des caractères spéciaux :',
      close: 'Fermer',
    },
  },
});
