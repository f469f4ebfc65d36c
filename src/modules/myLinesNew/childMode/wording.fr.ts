/*
 * Holds the French texts of the child mode and exports one lookup for them. The whole tree goes to
 * withTexts, and the lookup adds the common prefix, so callers give only the part of a key below
 * childMode. The modal reads the explanatoryModal branch, while the hooks for articles and options
 * read masteryOfUsage.
 */
import { withTexts } from '@/core/wording/t';

/**
 * Keys are plain strings, some put together at run time: the modal builds items.item1.title up to
 * item4. The compiler can't notice a renamed or missing entry, so change the callers along with
 * the tree.
 */
const t = withTexts({
  modules: {
    myLinesNew: {
      childMode: {
        explanatoryModal: {
          title: 'Le mode enfant',
          description: 'Accompagnez votre enfant avec son premier mobile.',
          configure: 'Configurer le mode enfant',
          close: 'Plus tard',
          items: {
            item1: {
              title: 'Suivez sa consommation',
              description: 'Internet, appels et SMS, au jour le jour.',
            },
            item2: {
              title: 'Évitez les mauvaises surprises',
              description: 'Bloquez ses achats et son hors-forfait.',
            },
            item3: {
              title: 'Protégez sa navigation',
              description: 'Choisissez les options adaptées à son âge.',
            },
            item4: {
              title: 'Parlez-en ensemble',
              description: 'Nos conseils vous aident à fixer des règles.',
            },
          },
        },
        masteryOfUsage: {
          title: 'Maîtriser ses usages',
          subTitle: 'Des options pour protéger votre enfant et votre budget',
          detailsCta: 'Voir le détail des options',
          options: {
            tagLabel: 'Activée',
            error: "Certaines options n'ont pas pu être chargées",
            item1: { label: 'Limiter sa consommation' },
            item2: { label: 'Gérer ses achats' },
          },
          dailySupport: {
            title: 'Nos conseils au quotidien',
            titleMag: 'Le magazine',
            seeAllArticles: 'Voir tous les articles',
            error: "Nos conseils n'ont pas pu être chargés",
          },
        },
        childLineOptions: {
          title: 'Options du mode enfant',
          subTitle: 'Choisissez ce qui convient à votre enfant',
          optionCard: { free: 'Gratuit', optionEnabled: 'Activée' },
        },
      },
    },
  },
});

/**
 * The prefix has to match the nesting above. For example, 'explanatoryModal.close' becomes
 * modules.myLinesNew.childMode.explanatoryModal.close, which is 'Plus tard'.
 */
export const childText = (name: string) => t(`modules.myLinesNew.childMode.${name}`);
