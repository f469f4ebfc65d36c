import type { Maybe } from '@/core/types/Answered';

type Values = Record<string, Maybe<string | number | boolean>>;

const placeholder = /\{([A-Za-z0-9_.]+)\}/g;

const valueOf = (values: Values, name: string) =>
  String((Object.hasOwn(values, name) ? values[name] : null) ?? '');

/**
 * Fills a template. A placeholder without a value leaves nothing behind, but without any record of values
 * the template stays as it is.
 */
export const detemplatize = (template: string, values?: Maybe<Values>): string =>
  values ? template.replace(placeholder, (_, name: string) => valueOf(values, name)) : template;

/** Fills the placeholders named after the given values, and leaves the others for a later filling. */
export const addValueFromKeyInString = (template: string, values: Values): string =>
  template.replace(placeholder, (found, name: string) =>
    Object.hasOwn(values, name) ? valueOf(values, name) : found,
  );
