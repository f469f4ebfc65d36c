import { withTexts } from '@/core/wording/t';

/** The few texts that the stores need, apart from those of the screens: they load with the first screen. */
export const t = withTexts({
  modules: {
    myLines: {
      manageAndSetup: {
        mobile: {
          whoUseMyLine: {
            info: {
              holder: 'Vous êtes titulaire de cette ligne\u00a0: vous pouvez tout gérer.',
              delegated: 'Vous êtes utilisateur délégué\u00a0: vous gérez cette ligne pour son titulaire.',
              restricted:
                'Vous êtes utilisateur restreint\u00a0: vous consultez cette ligne, son titulaire la gère.',
            },
          },
        },
      },
    },
  },
});
