import { withTexts } from '@/core/wording/t';

export const t = withTexts({
  modules: {
    customizeMyLines: {
      renameAllLines: {
        titleScreen: 'Personnaliser mes lignes',
        titleSingular: 'Donnez un nom à votre ligne',
        titlePlurial: 'Choisissez la ligne à renommer',
        orderLines: {
          title: "Faites glisser vos lignes dans l'ordre de votre choix",
          cta1: "Modifier l'ordre des lignes",
          cta2: 'Enregistrer cet ordre',
          cta3: 'Annuler',
          move: 'Déplacer {name}',
          position: 'Position {position} sur {count}',
          error: {
            title: "Le nouvel ordre n'a pas été enregistré",
            description: 'Vos lignes gardent leur ordre. Vous pouvez réessayer.',
          },
          news: {
            accepted: "L'ordre de vos lignes est enregistré",
            refused: "Le nouvel ordre de vos lignes n'a pas été enregistré",
            unanswered: "Nous n'avons pas reçu la confirmation du nouvel ordre de vos lignes",
          },
        },
      },
      renameMyLine: {
        titleScreen: 'Renommer ma ligne',
        lostRecord: "Le nom de cette ligne n'a pas pu être chargé",
        cta1: 'Enregistrer',
        cta2: 'Annuler',
        input: {
          title: 'Nom de la ligne',
          placeholderBox: 'Par exemple\u00a0: Maison',
          placeHolderOthers: 'Par exemple\u00a0: Mobile de Camille',
        },
        child: {
          title: 'Un enfant utilise cette ligne\u00a0?',
          description: {
            desc1: 'Avec le mode enfant, vous pouvez\u00a0:',
            desc2: 'suivre et limiter sa consommation,',
            desc3: 'choisir les options qui le protègent,',
            desc4: 'lire nos conseils pour son premier mobile.',
            switchText: 'Activer le mode enfant',
          },
          alertDesc: "Le mode enfant est gratuit. Il n'active aucune option sans votre accord.",
        },
        renameStatus: {
          error: {
            title: "Vos changements n'ont pas été enregistrés",
            description: 'Un problème est survenu. Vous pouvez réessayer.',
          },
          news: {
            accepted: 'Votre ligne est personnalisée',
            refused: "Les changements de votre ligne n'ont pas été enregistrés",
            unanswered: "Nous n'avons pas reçu la confirmation des changements de votre ligne",
          },
          success: {
            title: "C'est enregistré\u00a0!",
            description: "Vos changements apparaissent partout dans l'application.",
            childCta1: 'Configurer le mode enfant',
            goBackLinesOrHome: { true: "Revenir à l'accueil", false: 'Revenir à mes lignes' },
          },
        },
      },
    },
  },
});
