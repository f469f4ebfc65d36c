import { currentLocale, Locales, setLocale } from '@/core/wording/t';

import { useRedraw } from '../screen/useRedraw';

/** The language of the texts. Only the calling screen is drawn again at once. */
export function useLocale() {
  const redraw = useRedraw();
  return {
    Locales,
    currentLocale: currentLocale(),
    setLocale(locale: string) {
      setLocale(locale);
      redraw();
    },
  };
}
