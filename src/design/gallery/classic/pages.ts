import { classicEditions, type Classic } from '../../editions/all';
import type { Page, Specimen } from '../Chapter';
import { buttons } from './Buttons';

/** One row for each group of components; every edition of the older line shows all of them. */
const groups: [name: string, specimens: (edition: Classic) => Specimen[]][] = [['Boutons', buttons]];

export const classicPages: Page[] = Object.entries(classicEditions).flatMap(([edition, parts]) =>
  groups.map(([name, specimens]) => ({ edition, name, specimens: specimens(parts) })),
);
