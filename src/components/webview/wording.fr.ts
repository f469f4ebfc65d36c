import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  components: {
    webview: {
      failedTitle: "La page ne s'affiche pas",
      failedText: 'Vérifiez votre connexion à Internet, puis réessayez.',
      failedFormText: 'Vérifiez votre connexion à Internet, puis revenez en arrière pour recommencer.',
      overdueTitle: 'La page se fait attendre',
      overdueFormText: 'Patientez encore un peu, ou revenez en arrière.',
      unknownTitle: "Votre connexion à votre compte n'a pas encore abouti",
      unknownText:
        'Sans elle, cette page ne vous reconnaît pas. Vérifiez votre connexion à Internet, puis réessayez.',
      goOn: 'Continuer quand même',
      downloadBegun: 'Votre document se télécharge.',
      downloadRefused: "Le document n'a pas pu être téléchargé.",
      pdfFailed: "Le document n'a pas pu être ouvert. Réessayez dans quelques instants.",
    },
  },
});
