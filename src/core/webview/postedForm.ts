import type { Answered, Maybe } from '@/core/types/Answered';

/** A field of a partner's form as the back ends send it: not encoded. */
export type FormField = Answered<{ nom: string; valeur: string }>;

/** The first load of a web view that posts a form. */
export interface PostedForm {
  uri: string;
  method: 'POST';
  header: Record<string, string>;
  body: string;
}

/** The body of a form. Each name and value is encoded once, so that a "+" or "&" in a signature arrives intact. */
export const buildParams = (fields: Maybe<FormField[]>): string =>
  (fields ?? [])
    .flatMap(({ nom, valeur }) =>
      nom ? `${encodeURIComponent(nom)}=${encodeURIComponent(valeur ?? '')}` : [],
    )
    .join('&');

export const postedForm = (uri: string, fields: Maybe<FormField[]>): PostedForm => ({
  uri,
  method: 'POST',
  header: { 'Content-Type': 'application/x-www-form-urlencoded' },
  body: buildParams(fields),
});
