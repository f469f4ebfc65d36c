import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  common: {
    password: {
      length: '8 à 20 caractères',
      specialChar: '1 caractère spécial',
      digit: '1 chiffre',
      upperCase: '1 majuscule',
      lowerCase: '1 minuscule',
      seeSpecialChars: 'Voir les caractères spéciaux',
      specialCharsTitle: 'Voici la liste des caractères spéciaux :',
    },
  },
});
