/** The towns that the geocoder knows. Whatever stands on a map stands near one of them. */
export const towns = {
  Annecy: { latitude: 45.8992, longitude: 6.1294 },
  Bordeaux: { latitude: 44.8378, longitude: -0.5792 },
  Lille: { latitude: 50.6292, longitude: 3.0573 },
  Lyon: { latitude: 45.7578, longitude: 4.8551 },
  Marseille: { latitude: 43.2965, longitude: 5.3698 },
  Nantes: { latitude: 47.2184, longitude: -1.5536 },
  Paris: { latitude: 48.8566, longitude: 2.3522 },
  Rennes: { latitude: 48.1113, longitude: -1.68 },
  Toulouse: { latitude: 43.6047, longitude: 1.4442 },
  Villeurbanne: { latitude: 45.7719, longitude: 4.8902 },
};
