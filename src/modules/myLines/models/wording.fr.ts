import { withTexts } from '@/core/wording/t';

/** The few texts that the stores need, apart from those of the screens: they load with the first screen. */
export const t = withTexts({
  modules: {
    myLines: {
      manageAndSetup: {
        mobile: {
          whoUseMyLine: {
            info: {
              holder: 'Titulaire',
              delegated: 'Utilisateur délégué',
              restricted: 'Utilisateur restreint',
            },
          },
        },
      },
    },
  },
});
