/*
 * Holds the French texts of the search and gives back the `t` that looks them up by dotted path.
 * Some paths are put together from parts, as `notEmptyState.` and `tools` are on the result
 * screen, so a search for the full path won't find every use of a key.
 */
import { withTexts } from '@/core/wording/t';

/**
 * Names in braces, `{nb}` and `{value}`, are places for values. The no-break spaces keep the
 * quotation marks on the same line as the word.
 */
export const t = withTexts({
  modules: {
    meiliSearch: {
      assistanceFormSearch: { placeholderSearch: "Chercher de l'aide" },
      cancel: 'Annuler',
      showMore: 'Voir plus',
      noResult: "Aucun résultat. Vérifiez l'orthographe, ou essayez d'autres mots.",
      noFilteredResult: "Aucun résultat avec ces filtres. Essayez sans eux, ou avec d'autres mots.",
      searchFailed: 'Les résultats sont indisponibles',
      moreFailed: 'Les résultats suivants sont indisponibles',
      emptyState: { recentSearches: 'Recherches récentes', popularSearches: 'Recherches fréquentes' },
      notEmptyState: { tools: 'Outils', links: 'Liens utiles', faq: 'Questions fréquentes' },
      resultPage: {
        title: 'Résultats',
        oneResultFound: '1 résultat',
        nbResultFound: '{nb} résultats',
        resultFoundfor: 'pour «\u00a0{value}\u00a0»',
      },
      filter: {
        FilterAssistance: 'Filtrer les résultats',
        filter: 'Filtrer',
        reset: 'Réinitialiser',
        pageType: 'Type de page',
        links: 'Liens utiles',
        faq: 'Questions fréquentes',
        categories: 'Catégories',
        myMobile: 'Mon mobile',
        myBox: 'Ma box et ma télévision',
        myInvoices: 'Mes offres et mes factures',
        '4G': 'Ma clé 4G',
      },
    },
  },
});
