import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    tagCommanderPrivacy: {
      /** The title of the privacy centre. */
      title: 'Votre vie privée',
      GDPRPopin: {
        title: 'Vos données, votre choix',
        // Written in HTML. One address opens the list of the partners.
        content: `
          <p>Avec votre accord, nous utilisons vos données avec <a href="zuvep://partenaires">nos partenaires</a>
          pour\u00a0:</p>
          <ul>
            <li>savoir quelle publicité vous a fait connaître l'application\u00a0;</li>
            <li>vous proposer des offres qui vous ressemblent\u00a0;</li>
            <li>mesurer la qualité du réseau mobile là où vous êtes.</li>
          </ul>
          <p>L'application fonctionne aussi bien si vous refusez, et vous pourrez changer d'avis à tout moment dans
          ses paramètres. <a href="{privacyPolicy}">En savoir plus</a></p>`,
        accept: 'Tout accepter',
        choose: 'Choisir',
        close: 'Revenir à mes choix',
        decline: 'Continuer sans accepter',
      },
    },
  },
});
