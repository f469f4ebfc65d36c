/*
 * Decides what the assistant or the adviser says to a text. The small builders make messages in
 * the shapes that the chat displays, and a table pairs key words with ready-made replies. answer
 * normalises the text, handles the adviser and the sign-in first, and then takes the first
 * matching row. It keeps no state: whether the assistant is in charge comes in as an argument and
 * goes back in the result, for the conversation to store.
 */
import { removeAccentDiacritic } from '@/core/utils/texts';

/** One message of the assistant or of the adviser. */
export interface Line {
  /**
   * The type sets the shape of the content: a string or a list of pieces for text, an object for a
   * card, an array of cards for a carousel.
   */
  attachment: { type: string; content: unknown };
  /** Milliseconds after the customer's text. */
  after?: number;
  isDisabledInput?: boolean;
}

const site = 'https://www.valmorin.example';
const videos = 'https://video.valmorin.example';
const image = (name: string) => `https://content.valmorin.example/images/${name}.png`;

const line = (type: string, content: unknown): Line => ({ attachment: { type, content } });
/**
 * A plain string makes a simple text. A list mixes words, links and pictures within one message.
 */
const text = (content: string | object[]) => line('text', content);
const words = (value: string) => ({ type: 'text', value });
const linked = (value: string, address: string) => ({ type: 'link', value, link: address });
const event = (label: string) => text([words(`event.message ${label}`)]);
/**
 * The title is what the button shows, and the value is the text that it stands for. The value must
 * hold a key word that answer knows, as "menu" does behind "Autre chose".
 */
const reply = (title: string, value = title) => ({ title, value });
const link = (title: string, value: string) => ({ title, value, type: 'web_url' });
/**
 * The delay counts from the customer's text, not from the line before: two lines with 3000 fall
 * due together. The copy leaves the original untouched, which matters for shared lines such as
 * goOn.
 */
const later = (after: number, message: Line): Line => ({ ...message, after });
const locking = (message: Line): Line => ({ ...message, isDisabledInput: true });

const choices = (question: string, buttons: object[]) =>
  line('quickReplies', { title: [words(question)], questionId: question, buttons });

const topics = (question: string) =>
  choices(question, [
    reply('Ma facture'),
    reply('Ma box'),
    reply('Les téléphones'),
    reply('Les options'),
    reply('Tester ma ligne'),
    reply('Un conseiller', 'Je veux parler à un conseiller'),
  ]);

const somethingElse = reply('Autre chose', 'menu');
/**
 * Both replies find an answer: "menu" brings back the topics, and "Non merci" matches the row for
 * "merci".
 */
const goOn = choices('Puis-je vous aider pour autre chose\u00a0?', [somethingElse, reply('Non merci')]);

/**
 * The extra fields are spread last, so they replace the empty picture and the default button where
 * they are given. The card about the lights does both, while the video cards keep the default
 * button.
 */
const card = (title: string, subtitle: string, more: object) =>
  line('card', { title, subtitle, imageUrl: '', buttons: [somethingElse], ...more });

const phone = (title: string, subtitle: string, picture: string) => ({
  title,
  subtitle,
  imageUrl: image(picture),
  buttons: [link('Voir en boutique', `${site}/boutique/telephones`), somethingElse],
});

const option = (title: string, subtitle: string, description: string, imageUrl = '') => ({
  title,
  subtitle,
  description,
  imageUrl,
  status: 'disponible',
  buttons: [reply('En parler à un conseiller')],
});

/**
 * Only the attachments are kept, since the welcome goes out with the preferences and not as
 * messages with a time and an author.
 */
export const welcome = [
  text('Bonjour, je suis Tevrin, votre assistant virtuel.'),
  topics('Choisissez un sujet, ou écrivez-moi votre question.'),
].map(({ attachment }) => attachment);

/** The first key word that a text holds decides. The welcome's replies lead to every one of them. */
const answers: [keyWords: RegExp, lines: Line[]][] = [
  [/merci|au revoir/, [text('Avec plaisir. Écrivez «\u00a0menu\u00a0» pour revoir les sujets.')]],
  [/menu|bonjour/, [topics('Que puis-je faire pour vous\u00a0?')]],
  [
    /facture/,
    [
      text([
        words('<p>Votre facture paraît chaque mois.<br>Vous la retrouvez dans l&#39;application.</p>'),
        words('<p>Un montant vous étonne&nbsp;? Regardez vos options.</p>'),
        { type: 'picture', value: 'Une facture', link: image('bill-page') },
        linked('Comprendre ma facture', 'https://help.valmorin.example/factures'),
        linked('Voir mes factures', 'zuvep://mes-factures'),
      ]),
    ],
  ],
  [
    /joindre|contact/,
    [
      text([
        words(
          'Vous pouvez nous joindre\u00a0:\n- par téléphone, de 8\u00a0h à 20\u00a0h\n- par e-mail\n- en boutique',
        ),
        linked('Appeler le 39 00', 'tel:3900'),
        linked('Écrire un e-mail', 'mailto:aide@valmorin.example'),
      ]),
    ],
  ],
  [
    /voyant/,
    [
      card('Les voyants de la box', 'Blanc\u00a0: tout va bien.<br>Rouge\u00a0: elle cherche le réseau.', {
        imageUrl: image('box-voyants'),
        buttons: [reply('Voir une photo'), reply('Les voir en vidéo'), reply('Voir le tutoriel')],
      }),
    ],
  ],
  [/photo|image/, [text("Touchez la photo pour l'agrandir."), line('picture', image('box-face')), goOn]],
  [
    /video/,
    [card('Le démarrage', 'Le voyant clignote, puis reste blanc.', { videoUrl: `${videos}/demarrage.webm` })],
  ],
  [
    /tutoriel/,
    [
      card('Le tutoriel', 'Sur notre chaîne de vidéos.', {
        videoUrl: `${videos}/embed/demarrage`,
        format: 'youtube',
      }),
    ],
  ],
  [
    /redemarr/,
    [
      text('Débranchez votre box. Je vous dirai quand la rebrancher.'),
      line('timer', '30'),
      later(30_000, text('Vous pouvez rebrancher votre box.')),
    ],
  ],
  [
    /box|wi-?fi/,
    [
      line('buttons', {
        title: 'Que voulez-vous faire\u00a0?',
        buttons: [
          reply('Comprendre les voyants'),
          reply('La redémarrer'),
          link("Ouvrir l'aide", 'https://help.valmorin.example/box/depannage'),
        ],
      }),
    ],
  ],
  [
    /telephone/,
    [
      line('carousel', [
        phone('Les essentiels', 'Simples et endurants.', 'phone-essentiel'),
        phone('Les grands écrans', 'Pour les films et les jeux.', 'phone-grand'),
        phone('Les reconditionnés', 'Vérifiés et garantis.', 'phone-reconditionne'),
      ]),
    ],
  ],
  [
    /option/,
    [
      line('list', {
        title: 'Les options',
        subtitle: '',
        imageUrl: '',
        buttons: [],
        elements: [
          option('Voyages', 'Sans engagement', "Appelez et naviguez hors d'Europe.", image('option-voyage')),
          option('Assurance', 'Casse et vol', 'Votre téléphone est réparé ou remplacé.'),
        ],
      }),
    ],
  ],
  [
    /tester|attendre/,
    [
      locking(text('Un instant, je teste votre ligne.')),
      locking(line('loader', '')),
      later(3000, text('Le test est terminé\u00a0: votre ligne fonctionne.')),
      later(3000, goOn),
    ],
  ],
];

/** What the conversation comes to by one text of the customer. */
interface Turn {
  /**
   * Must be in ascending order of `after`. The conversation counts the lines that are due and
   * drops that many from the front: with delays 0, 0, 3000 and 3000, a poll after one second
   * delivers two and keeps the last two.
   */
  lines: Line[];
  /**
   * Who is in charge after this turn. The conversation stores it before it delivers the lines, so
   * the adviser's greeting is already signed by the adviser, and the goodbye by the assistant.
   */
  isBotEncour: boolean;
}

export function answer(said: string, isBotEncour: boolean, firstName?: string): Turn {
  // The patterns are written in lower case without accents, so "La redémarrer" becomes "la
  // redemarrer" and matches /redemarr/.
  const plain = removeAccentDiacritic(said).toLowerCase();
  // While the adviser is there the table is not consulted, so "facture" gets the adviser's
  // standard reply. Thanks or a goodbye hands the conversation back to the assistant.
  if (!isBotEncour) {
    return /merci|au revoir/.test(plain)
      ? { isBotEncour: true, lines: [event('Nora a quitté la conversation'), goOn] }
      : { isBotEncour, lines: [later(1500, text("C'est noté, je regarde cela pour vous."))] };
  }
  // Comes before the table so that asking for an adviser wins over other key words, as in "un
  // conseiller pour ma facture".
  if (plain.includes('conseiller')) {
    const greeting = `Bonjour${firstName ? ` ${firstName}` : ''}, je suis Nora. Que puis-je faire pour vous\u00a0?`;
    return { isBotEncour: false, lines: [event('Nora a rejoint la conversation'), text(greeting)] };
  }
  // Before a sign-in nobody knows whose line that would be.
  if (/tester/.test(plain) && !firstName) {
    return { isBotEncour, lines: [text('Connectez-vous, et je pourrai tester votre ligne.'), goOn] };
  }
  // Order decides where a text matches several rows. "Redémarrer ma box" must meet /redemarr/
  // before /box|wi-?fi/, so the narrower subjects stand above the broader ones.
  const found = answers.find(([keyWords]) => keyWords.test(plain));
  // These arrays are shared by all conversations. A caller must not change them; Conversation
  // wraps each line in a new object instead. A text without a key word gets the list of topics.
  return { isBotEncour, lines: found?.[1] ?? [topics("Je n'ai pas compris. Voici ce que je sais faire.")] };
}
