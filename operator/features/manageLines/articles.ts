import { Hono } from 'hono';

const site = 'https://content.valmorin.example';

const article = (name: string, title: string) => ({
  title,
  redirect_url: `${site}/magazine/${name}`,
  redirect_label: "Lire l'article",
  thumbnail: { public_url: `${site}/images/article-${name}.png` },
});

const items = [
  article('premier-mobile', 'Premier mobile\u00a0: cinq règles à fixer ensemble'),
  article('temps-d-ecran', "Temps d'écran\u00a0: trouver le bon équilibre"),
  article('reseaux-sociaux', 'Réseaux sociaux\u00a0: à quel âge commencer\u00a0?'),
];

/** The magazine's advice for the parents of a child with a phone. */
export const articles = () =>
  new Hono().get('/articles/premier-mobile', (context) => context.json({ articles: { items } }));
