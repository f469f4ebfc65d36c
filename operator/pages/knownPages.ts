import { html } from 'hono/html';

import { links } from './links';
import type { PageContent } from './page';

type KnownPage = Pick<PageContent, 'title' | 'content'>;

const legalNotice: KnownPage = {
  title: 'Mentions légales',
  content: html`
    <h2>Éditeur</h2>
    <p>
      L'application Ardex est éditée par Valmorin Telecom, société par actions simplifiée, 1 place des Essais,
      75000 Paris.
    </p>
    <h2>Propriété</h2>
    <p>Les textes, les images et les marques de l'application appartiennent à Valmorin Telecom.</p>
    <h2>Vos données</h2>
    <p>Vous pouvez demander à tout moment ce que nous savons de vous, le corriger ou le faire effacer.</p>
    ${links([
      ['Données personnelles', '/donnees-personnelles'],
      ["Conditions d'utilisation (PDF)", '/mentions-legales/conditions-d-utilisation.pdf'],
    ])}
  `,
};

/** Makes the document in the page's own memory, as the operator's site does. */
const contracts: KnownPage = {
  title: 'Mes contrats',
  content: html`
    <p>Votre contrat est préparé au moment où vous le demandez.</p>
    <button type="button" id="prepare">Préparer mon contrat</button>
    <a id="contract" class="button" hidden>Ouvrir mon contrat</a>
    <script>
      document.getElementById('prepare').onclick = async ({ target }) => {
        const answer = await fetch(location.pathname + '/mon-contrat.pdf');
        const link = document.getElementById('contract');
        link.href = URL.createObjectURL(await answer.blob());
        link.hidden = false;
        target.hidden = true;
      };
    </script>
  `,
};

/** Pages with a content of their own, by host and path. Any other page names itself. */
export const knownPages: Record<string, KnownPage> = {
  'www.valmorin.example/': {
    title: 'Bienvenue chez Valmorin',
    content: links([
      ['Boutique', '/boutique'],
      ['Nos boutiques', '/magasins'],
      ['Espace client', '/mon-compte'],
      ['Aide et contact', 'https://help.valmorin.example/'],
    ]),
  },
  'www.valmorin.example/boutique': {
    title: 'Boutique',
    content: html`
      <p>Commandez en ligne, recevez votre colis sous 48 heures.</p>
      ${links([
        ['Téléphones, dès 99 €', '/boutique/telephones'],
        ['Accessoires, dès 9,99 €', '/boutique/accessoires'],
        ['Forfaits, dès 4,99 €/mois', '/boutique/forfaits'],
      ])}
    `,
  },
  'www.valmorin.example/suivi-commande': {
    title: 'Suivre ma commande',
    content: html`
      <p>
        Votre commande apparaît ici dès qu'elle est enregistrée. Son numéro figure dans l'e-mail qui la
        confirme.
      </p>
      ${links([
        ['Boutique', '/boutique'],
        ['Aide et contact', 'https://help.valmorin.example/'],
      ])}
    `,
  },
  'www.valmorin.example/mentions-legales/application-android': legalNotice,
  'www.valmorin.example/mentions-legales/application-ios': legalNotice,
  'www.valmorin.example/mon-compte/contrats': contracts,
  'www.valmorin.example/retour-application': {
    title: "C'est terminé",
    content: html`<p>Vous pouvez fermer cette page.</p>`,
  },
  'help.valmorin.example/': {
    title: 'Comment pouvons-nous vous aider ?',
    content: links([
      ['Mobile', '/mobile/depannage'],
      ['Box et Wi-Fi', '/box/depannage'],
      ['Télévision', '/television/chaines'],
      ['Pannes du réseau', '/pannes-reseau'],
    ]),
  },
};
