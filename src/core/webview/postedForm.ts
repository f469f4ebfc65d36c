import type { Answered, Maybe } from '@/core/types/Answered';

/** A field of a partner's form as the back ends send it: ready to stand in the form's text. */
export type FormField = Answered<{ nom: string; valeur: string }>;

/** The first load of a web view that posts a form. */
export interface PostedForm {
  uri: string;
  method: 'POST';
  header: Record<string, string>;
  body: string;
}

/** The text of a form. The back ends have encoded what needs it: done twice, a signature would no longer hold. */
export const buildParams = (fields: Maybe<FormField[]>): string =>
  (fields ?? []).flatMap(({ nom, valeur }) => (nom ? `${nom}=${valeur ?? ''}` : [])).join('&');

/** The fields that such a text stands for. A browser encodes them itself when it posts a form of its own. */
export const fieldsOf = (body: string): [name: string, value: string][] => [...new URLSearchParams(body)];

export const postedForm = (uri: string, fields: Maybe<FormField[]>): PostedForm => ({
  uri,
  method: 'POST',
  header: { 'Content-Type': 'application/x-www-form-urlencoded' },
  body: buildParams(fields),
});
