import { classicEditions, type Classic, type ClassicName } from '@/design/editions/all';

/**
 * For tests: runs the cases of a component in every edition of the older line, under the edition's name. Where
 * editions differ, the case asks for the name.
 */
export const inEveryEdition = (cases: (edition: Classic, name: ClassicName) => void) =>
  describe.each(Object.entries(classicEditions) as [ClassicName, Classic][])('%s', (name, edition) =>
    cases(edition, name),
  );
