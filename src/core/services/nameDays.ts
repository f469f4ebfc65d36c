import { removeAccentDiacritic } from '@/core/utils/texts';

/** The first names of each day, month by month, by the French calendar. A dash stands for a day without any. */
const calendar = [
  `-, Basile, Geneviève, Odilon, Édouard, Mélaine Tiphaine, Raymond Cédric Virginie, Lucien, Alix, Guillaume,
  Paulin, Tatiana, Yvette Hilaire, Nina, Rémi Rachel, Marcel, Roseline, Prisca, Marius, Sébastien Fabien,
  Agnès, Vincent, Barnard, -, -, Paule Timothée Mélanie, Angèle, -, Gildas, Martine, Marcelle`,
  `Ella, Théophane, Blaise Oscar, Véronique, Agathe, Gaston Dorothée, Eugénie, Jacqueline, Apolline, Arnaud,
  Héloïse, Félix, Béatrice, Valentin, Claude Jordan, Julienne Lucile, Alexis, Bernadette, Gabin, Aimée,
  -, Isabelle, Lazare, Modeste, Roméo, Nestor, Honorine, Romain, Auguste`,
  `Aubin Jonathan, -, Guénolé, Casimir, Olive Olivia, Colette, Félicité, -, Françoise, Vivien,
  Rosine, Justine, Rodrigue, Mathilde, Louise, Bénédicte, Patrice Patrick, Cyrille, Joseph, Herbert,
  Clémence Axelle, Léa, Victorien Rébecca, Karine, Humbert, Larissa, Habib, Gontran, Gwladys Gladys, Amédée,
  Benjamin`,
  `Hugues Valéry, Sandrine, Richard, Isidore, Irène, Marcellin, -, Julie, Gautier, Fulbert,
  Stanislas, Jules, Ida, Maxime Ludivine, Paterne César, Benoît-Joseph, Anicet, Parfait, Emma, Odette,
  Anselme, Alexandre, Georges, Fidèle, Marc, Alida, Zita, Valérie, -, Robert`,
  `Jérémie, Boris Zoé, Philippe, Sylvain Florian, Judith, Prudence, Gisèle, Désiré, Pacôme, Solange,
  Estelle, Achille, Rolande Maël, Matthias, Denise, Honoré, Pascal, Éric, Yves Erwan, Bernardin,
  Constantin, Émile Rita, Didier, Donatien, Sophie, Bérenger, -, Germain, Aymar Géraldine, Ferdinand Jeanne,
  Pétronille`,
  `Justin Ronan, Blandine, Kévin, Clotilde, Igor, Norbert, Gilbert, Médard, Diane, Landry,
  Barnabé, Guy, Antoine, Élisée, Germaine, Régis, Hervé, Léonce, Romuald, Silvère,
  Rodolphe, Alban, Audrey, Jean-Baptiste, Prosper Aliénor Éléonore, Anthelme, Fernand, Irénée, Pierre Paul,
  Martial`,
  `Thierry, Martinien, Thomas, Florent, -, Mariette, Raoul, Thibault, Amandine, Ulrich,
  Benoît Olga, Olivier, Henri Joël, Camille, Donald, Elvire, Charlotte, Frédéric, Arsène, Marina,
  Victor, Madeleine Marie-Madeleine, Brigitte, Christine Ségolène, Jacques, Anne Joachim, Nathalie, Samson,
  Marthe, Juliette, Ignace`,
  `Alphonse, Julien, Lydie, Jean-Marie Vianney, Abel, -, Gaétan, Dominique, Amour, Laurent,
  Claire Suzanne, Clarisse, Hippolyte, Évrard, Marie, Armel Roch, Hyacinthe, Hélène Laetitia, Eudes,
  Bernard Samuel, Christophe, Fabrice, Rose, Barthélemy, Louis, Natacha, Monique, Augustin, Sabine, Fiacre,
  Aristide`,
  `Gilles, Ingrid, Grégoire, Rosalie Iris Moïse, Raïssa, Bertrand Éva, Reine, Adrien, Alain, Inès,
  Adelphe, Apollinaire, Aimé, -, Roland Dolorès, Édith, Renaud, Nadège, Émilie, Davy,
  Matthieu, Maurice, Constant, Thècle, Hermann, Côme Damien, -, Venceslas, Michel Gabriel Raphaël, Jérôme`,
  `Thérèse Muriel, Léger, Gérard, François, Fleur Capucine, Bruno, Serge Gustave, Pélagie, Denis, Ghislain,
  Firmin, Wilfried, Géraud, Juste Gwendoline, -, Edwige, Baudouin Solène, Luc, René, Adeline Aline,
  Céline, Élodie Salomé, -, Florentin, Crépin, Dimitri, Émeline, Simon Jude, Narcisse, Bienvenue, Quentin`,
  `-, -, Hubert Gwenaël, Charles, Sylvie, Bertille Léonard, Carine, Geoffroy, Théodore, Léon Noé,
  Martin, Christian, Brice, Sidoine, Albert Arthur, Marguerite, Élisabeth Élise, Aude, Tanguy, Edmond,
  -, Cécile, Clément, Flora, Catherine, Delphine, Séverin, -, Saturnin, André`,
  `Florence, Viviane, Xavier François-Xavier, Barbara, Gérald, Nicolas, Ambroise, -, -, Romaric,
  Daniel, Chantal, Lucie Jocelyn, Odile, Ninon, Alice, Gaël, Gatien, Urbain, Théophile,
  -, Françoise-Xavière, Armand, Adèle, Noël Emmanuel, Étienne, Jean, Gaspard, David, Roger, Sylvestre`,
].map((month) => month.split(',').map((day) => day.trim().split(' ').map(plain)));

function plain(firstName: string): string {
  return removeAccentDiacritic(firstName).toLowerCase();
}

/** Whether a first name is celebrated on a day; people write theirs with or without accents. */
export const isNameDay = (firstName: string, day: Date): boolean =>
  calendar[day.getMonth()]?.[day.getDate() - 1]?.includes(plain(firstName)) ?? false;
