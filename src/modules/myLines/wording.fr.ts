import { withTexts } from '@/core/wording/t';

/** The texts of the screens. The few that the stores need stand beside their models. */
export const t = withTexts({
  modules: {
    myLines: {
      manageAndSetup: {
        mobile: {
          simCard: {
            label: 'Ma carte SIM',
            content: 'Retrouvez son code PUK, bloquez-la ou commandez-en une nouvelle.',
            actionLabel: 'Gérer ma carte SIM',
            webviewTitle: 'Ma carte SIM',
          },
        },
      },
    },
  },
});
