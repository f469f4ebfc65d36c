import { addTexts, updateI18n } from '@/core/wording/dictionary';
import type { Texts } from '@/core/wording/dictionary';
import { t } from '@/core/wording/t';
import type { Parameters } from '@/core/wording/t';

/** A package's own dictionary. It stands under the package's name, because packages use the same keys. */
export function createWording(name: string, frenchTexts: Texts) {
  const underName = (texts: string | Texts): Texts => ({ packages: { [name]: texts } });
  addTexts(underName(frenchTexts));
  return {
    /** "" for a key without a text. */
    t: (key: string, parameters?: Parameters): string => t(`packages.${name}.${key}`, parameters),
    /** Merges remote labels, given by locale: `{ fr: { … } }`. */
    updateI18n(labels: Texts): void {
      for (const [locale, texts] of Object.entries(labels)) updateI18n({ [locale]: underName(texts) });
    },
  };
}
