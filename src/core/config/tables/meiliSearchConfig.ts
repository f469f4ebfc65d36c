import { buildSettings } from '../buildSettings';

/** The server that searches the help pages. */
export const meiliSearchConfig = {
  host: `${buildSettings.API_URL}/search/query`,
  indices: {
    assistanceArticle: 'assistance_articles',
    assistanceTools: 'assistance_outils',
    assistanceLinks: 'assistance_liens_utiles',
    assistanceForumPopulaire: 'assistance_query_suggestions',
  },
  /** How each help page is called in page tags. */
  variantPage: {
    noBloc: { label: 'pasDeBloc', value: 'pasDeBloc' },
    mobileAssistant: { label: 'AssistantMobile ', value: 'Mon Assistant Mobile' },
    kuboAssistant: { label: 'AssistantKubo', value: 'Mon Assistant Kubo' },
    internationalRates: { label: 'TarifsInternationaux', value: "Tarifs à l'international" },
    mobileNetworkWeather: { label: 'MeteoReseauMobile', value: 'Qualité de réseau mobile' },
    assistanceForum: { label: 'Forum', value: 'Forum' },
    assistanceArticle: { label: 'Faq', value: 'Faq' },
    assistanceTools: { label: 'Guide_pratique', value: 'Guide_pratique' },
    assistanceLinks: { label: 'Liens_utiles', value: 'Liens_utiles' },
  },
};
