import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    invoices: {
      invoice: {
        actions: { download: 'Télécharger la facture' },
      },
      download: {
        title: 'Quel document voulez-vous télécharger\u00a0?',
        classic: 'Facture',
        certified: 'Facture certifiée',
        download: 'Télécharger',
        downloadError: {
          title: "Votre facture n'a pas pu être ouverte",
          subtitle: 'Vérifiez votre connexion, puis réessayez dans quelques instants.',
        },
      },
    },
  },
});
