import { removeAccentDiacritic } from '@/core/utils/texts';

/** A button's text as tags name the click: "Accéder à l'espace" is "Acceder_a_l_espace". */
export const clickName = (label: string): string => removeAccentDiacritic(label).replace(/[ ']/g, '_');
