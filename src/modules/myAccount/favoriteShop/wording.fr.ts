/*
 * Holds the French texts of the favourite shop as one nested object and gives it to `withTexts`,
 * which returns the `t` that finds a text by its dotted path. `shopText` puts
 * `modules.myAccount.favoriteShop.` before the name it receives, so callers pass only the end of
 * the path. Names in braces are places for the parameters passed along with the key.
 */
import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    myAccount: {
      favoriteShop: {
        shop: 'Boutique {label}',
        address: '{num} {street}\n{cp}\u00a0{city}',
        interval: '{begin} - {end}',
        none: "Aucune boutique n'est ouverte pour le moment.",
        errors: {
          shops: "Les boutiques n'ont pas pu être chargées",
          hours: "Ces horaires n'ont pas pu être actualisés",
          position: "Nous n'avons pas pu vous situer",
        },
        favoriteShopBox: {
          hasStore: {
            yourShop: 'À cet endroit',
            distance: 'À {distance}\u00a0km',
            nearby: 'À moins de 1\u00a0km',
            open: 'Ouvert',
            close: 'Fermé',
            cta: 'Voir le détail',
          },
          noStore: {
            title: 'Ma boutique favorite',
            description: 'Gardez son adresse et ses horaires sous la main.',
            cta: 'Choisir ma boutique',
          },
        },
        detailModal: {
          appointment: 'Prendre rendez-vous',
          changeStore: 'Changer de boutique',
          selectStore: 'Choisir cette boutique',
        },
        geolocModal: {
          title: 'Les boutiques près de vous',
          content:
            'Autorisez Ardex à connaître votre position pour voir en premier les boutiques les plus proches.',
          activateGeo: 'Activer la localisation',
          close: 'Plus tard',
        },
        FavoriteShopSelectionScreen: {
          title: 'Choisir ma boutique',
          searchBar: 'Rechercher une ville',
          listTab: 'Liste',
          mapTab: 'Carte',
        },
        toast: { title: 'Boutique enregistrée', content: 'Retrouvez-la dans votre compte.' },
      },
    },
  },
});

/** A text of the favourite shop, by the end of its key. */
export const shopText: typeof t = (name, parameters) =>
  t(`modules.myAccount.favoriteShop.${name}`, parameters);
