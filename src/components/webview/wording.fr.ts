import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  components: {
    webview: {
      failedTitle: "La page ne s'affiche pas",
      failedText: 'Vérifiez votre connexion à Internet, puis réessayez.',
      pdfFailed: "Le document n'a pas pu être ouvert. Réessayez dans quelques instants.",
    },
  },
});
